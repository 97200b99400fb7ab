using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The hand taps on its object, whenever no finger has come for a while.</summary>
internal sealed class PressHint : Hints<Transform>
{
    internal HintHand _hand = null!;

    protected override Transform NextToTouch() => Transform;

    protected override void Show(Transform place) => _hand.Tap(place);

    protected override void Hide() => _hand.Hide();
}
