using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The hand shows a child who rests the next step of a flight, from the take-off to the button for another one.</summary>
internal sealed class FlightHint : Hints<Component>
{
    internal HintHand _hand = null!;

    /// <summary>Rings that are seen while the hand's finger is down: it keeps pressing, and doesn't tap.</summary>
    internal SceneObject _press = null!;
    internal Button _flyAgain = null!;

    private const float PressDuration = 2.4f;
    private const float Pause = 0.9f;

    /// <summary>So near to the ceiling there is no use in climbing.</summary>
    private const float NearCeiling = 4;

    /// <summary>Whoever steers for so many seconds needs no help.</summary>
    private const float SteeredTime = 1;

    /// <summary>From the plane's middle to its side, where the hand hides neither face.</summary>
    private static readonly Vector2 _side = (-50, -20);

    // For a plane that faces right, clear of its face and of the sun.
    private static readonly Vector2 _up = (1280, 880);
    private static readonly Vector2 _down = (1500, 190);

    private float _takenOff = float.PositiveInfinity;
    private float _steeredTime;

    /// <summary>A child who has flown for a while has steered, or likes to look.</summary>
    protected override bool KnowsStep => Clock.Time > _takenOff + 10;

    /// <summary>In the air it steers, or plays with what flies there.</summary>
    protected override bool IsFingerAtWork => PlaneData.instance?.currentPlaneBehaviour is { Mode: not PlaneMode.None };

    protected override void OnStart() => ListenUntilDestroyed(PlaneTakeoffController.onTakeoffCompleteAction, NoteTakeoff);

    protected override void OnLateFrame()
    {
        var isSteered = PlaneData.instance?.currentPlaneBehaviour is { Mode: PlaneMode.Manual };
        _steeredTime = isSteered ? _steeredTime + Clock.FrameTime : 0;
        if (_steeredTime > SteeredTime)
            ReportSuccess();
    }

    protected override Component? NextTarget()
    {
        if (PlaneData.instance is not { currentPlaneBehaviour: { } plane } holder)
            return null;
        if (holder.currentPlaneTakeoffController is { Enabled: true } takeoff)
            return plane.Mode == PlaneMode.None ? takeoff : null;
        if (plane.Mode == PlaneMode.Autopilot)
            return Clock.Time > _takenOff + FlightVoice.LongFlight
                ? holder.currentPlaneLandingController
                : holder.currentPlaneManualModeController;
        if (_flyAgain.SceneObject.ActiveInTree)
            return _flyAgain;
        return HeroPlanes.instance?.OfferedSticker;
    }

    protected override void Show(Component step)
    {
        switch (step)
        {
            case PlaneTakeoffController:
                _hand.Tap(((HandTarget)step.SceneObject).Shifted(_side));
                break;
            case PlaneLandingController:
            case PlaneManualModeController when step.Transform.Position.Y > PlaneBehaviour.Ceiling - NearCeiling:
                Press(_hand.BeginGesture(Ahead(_down)), _down).Repeat();
                break;
            case PlaneManualModeController:
                Press(Press(_hand.BeginGesture(Ahead(_up)), _up).MoveTo(Ahead(_down), 0), _down).MoveTo(Ahead(_up), 0).Repeat();
                break;
            default:
                _hand.Tap(step.SceneObject);
                break;
        }
    }

    protected override void Hide()
    {
        _hand.Hide();
        _press.Active = false;
    }

    /// <summary>A place in the picture, mirrored for a plane that faces left.</summary>
    private static HandTarget Ahead(Vector2 place) => HandTarget.AtPixel(OnSide(place));

    private static Vector2 OnSide(Vector2 place) =>
        PlaneData.instance!.currentPlaneBehaviour!.Orientation == PlaneOrientation.Right
            ? place
            : place with { X = Screen.Width - place.X };

    private HandGesture Press(HandGesture gesture, Vector2 place)
    {
        var pixel = OnSide(place);
        return gesture.FadeIn().Down().Call(() =>
            {
                PressRings.MoveTo(_press, pixel);
                _press.Active = true;
            })
            .Rest(PressDuration).Up().Call(() => _press.Active = false).FadeOut().Rest(Pause);
    }

    private void NoteTakeoff() => _takenOff = Clock.Time;
}
