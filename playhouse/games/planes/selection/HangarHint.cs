using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand taps the gate in the middle, and once that is open the plane before it.</summary>
internal sealed class HangarHint : Hints<AirfieldHangar>
{
    internal HintHand _hand = null!;
    internal HangarRow _hangars = null!;

    /// <summary>From the middle of a hangar's place to that of its gate, in pixels.</summary>
    private static readonly Vector2 _gate = (0, -110);

    public HangarHint() => _newcomerPause = 4;

    protected override AirfieldHangar NextTarget() => _hangars.Middle;

    protected override void Show(AirfieldHangar hangar) => _hand.Tap(((HandTarget)hangar.Transform).Shifted(_gate));

    protected override void Hide() => _hand.Hide();
}
