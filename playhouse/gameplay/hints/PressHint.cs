namespace Playhouse.Gameplay;

/// <summary>The hand taps on a card whenever no finger has come for a while, each time on the next one.</summary>
public sealed class PressHint : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Transform[] _places = [];

    private int _turn;

    protected override Transform NextToTouch() => _places[_turn];

    protected override void Show(Transform place) => _hand.Tap(place);

    protected override void Hide()
    {
        _hand.Hide();
        _turn = (_turn + 1) % _places.Length;
    }
}
