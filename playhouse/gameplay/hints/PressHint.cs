namespace Playhouse.Gameplay;

/// <summary>The hand taps on a card whenever no finger has come for a while, each time on the next one.</summary>
public sealed class PressHint : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Transform[] _places = [];

    /// <summary>Only cards that pass are shown, as long as any does.</summary>
    internal Predicate<Transform> _prefers = static _ => true;

    private int _turn;

    /// <summary>First the child looks around among the cards, which are soon understood.</summary>
    public PressHint() => _newcomerPause = 3.5f;

    protected override Transform NextToTouch()
    {
        for (var passed = 0; passed < _places.Length && !_prefers(_places[_turn]); passed++)
            Advance();
        return _places[_turn];
    }

    protected override void Show(Transform place) => _hand.Tap(place);

    protected override void Hide()
    {
        _hand.Hide();
        Advance();
    }

    private void Advance() => _turn = (_turn + 1) % _places.Length;
}
