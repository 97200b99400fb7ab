namespace Playhouse.Gameplay;

/// <summary>The hand taps on a card whenever no finger has come for a while, each time on the next one.</summary>
public sealed class PressHint : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Transform[] _places = [];

    /// <summary>Only cards that pass are shown, as long as any does.</summary>
    internal Predicate<Transform> _prefers = static _ => true;

    private int _turn;

    /// <summary>The place that the child pressed last, where the places are buttons.</summary>
    public Transform? Chosen { get; private set; }

    /// <summary>First the child looks around among the cards, which are soon understood.</summary>
    public PressHint() => _newcomerPause = 3.5f;

    protected override void OnStart()
    {
        foreach (var place in _places)
            place.SceneObject.Get<Button>()?.Clicked.Add(() => Chosen = place);
    }

    protected override Transform NextTarget()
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
