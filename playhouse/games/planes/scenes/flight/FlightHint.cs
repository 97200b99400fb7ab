using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>The hand shows a child who rests how to take off, how to steer and, once it has flown for a while, how to land.</summary>
internal sealed class FlightHint : Hints<Component>
{
    internal HintHand _hand = null!;

    // Seen while the hand's finger is down: it keeps pressing, and doesn't tap.
    internal SceneObject _pressAhead = null!;
    internal SceneObject _pressBelow = null!;

    /// <summary>Ahead of the plane and above it, where a finger shows best what it does.</summary>
    public static readonly Vector2 Ahead = (1480, 800);

    /// <summary>Ahead of it on the road.</summary>
    public static readonly Vector2 Below = (1480, 190);

    /// <summary>Seconds of flight, after which a child may want to land.</summary>
    private const float LongFlight = 60;

    /// <summary>Above the road, in which the plane comes down within a moment.</summary>
    private const float NearRoad = 12;

    private const float PressDuration = 2.6f;

    private static readonly HandTarget _middle = HandTarget.AtPixel((960, 640));

    private float _takenOff = float.PositiveInfinity;

    /// <summary>A child who has flown for a while has steered, or likes to look.</summary>
    protected override bool KnowsStep => Clock.Time > _takenOff + 10;

    protected override void OnStart() => PlaneTakeoffController.onTakeoffCompleteAction += NoteTakeoff;

    protected override void OnDestroy() => PlaneTakeoffController.onTakeoffCompleteAction -= NoteTakeoff;

    protected override Component? NextToTouch()
    {
        if (PlaneData.instance is not { currentPlaneBehaviour: { } plane } holder)
            return null;
        if (holder.currentPlaneTakeoffController is { Enabled: true } takeoff)
            return plane.Mode == PlaneMode.None ? takeoff : null;
        if (plane.Mode != PlaneMode.Autopilot)
            return null;
        var mayLand = Clock.Time > _takenOff + LongFlight && plane.Transform.Position.Y < plane.MinY + NearRoad;
        return mayLand ? holder.currentPlaneLandingController : holder.currentPlaneManualModeController;
    }

    protected override void Show(Component step)
    {
        if (step is PlaneTakeoffController)
            _hand.Tap(_middle);
        else if (step is PlaneLandingController)
            Press(Below, _pressBelow);
        else
            Press(Ahead, _pressAhead);
    }

    protected override void Hide()
    {
        _hand.Hide();
        _pressAhead.Active = _pressBelow.Active = false;
    }

    private void Press(Vector2 place, SceneObject rings) => _hand.Lead(HandTarget.AtPixel(place))
        .FadeIn().Down().Call(() => rings.Active = true)
        .Rest(PressDuration).Up().Call(() => rings.Active = false).FadeOut().Rest(1.2f).Repeat();

    private void NoteTakeoff() => _takenOff = Clock.Time;
}
