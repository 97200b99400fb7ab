using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand taps the gate in the middle, and then the plane that has come out.</summary>
internal sealed class HangarHint : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal HangarRow _hangars = null!;

    public HangarHint() => _newcomerPause = 4;

    protected override Transform NextToTouch() => _hangars.Middle.Next;

    protected override void Show(Transform thing) => _hand.Tap(thing);

    protected override void Hide() => _hand.Hide();
}
