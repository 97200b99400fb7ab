using Playhouse.Games.Vehicles;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Planes;

/// <summary>Lands the plane when the finger lets go of it low over the road, and lets the pilot jump out.</summary>
public sealed class PlaneLandingController : Component, ITriggerEnter, ITriggerExit
{
    internal PlaneBehaviour? _plane;
    internal PlaneManualModeController? _manualModeController;

    /// <summary>Its speed along the road, in units a second.</summary>
    internal float _velocity = 4;

    /// <summary>Its speed down to the road, in units a second.</summary>
    internal float _descentRate = 1;
    internal string _vehicleSortingLayer = "Vehicle";

    /// <summary>The way from where it touches down to where it stands, in units.</summary>
    internal const float BrakingLength = 50;

    private const float BrakingSeconds = 4;

    /// <summary>Seconds from touching down until the hangar's gate opens, as the plane comes near.</summary>
    private const float GateOpensAfter = 2.6f;
    private const float PilotJumpsAfter = 1;
    private const int PilotOrder = 10;

    /// <summary>The way from the pilot's seat to where he lands, in units.</summary>
    internal const float JumpLength = 4.4f;

    /// <summary>The share of the way from the plane to the pilot at which the camera looks, so that a photo has room for both.</summary>
    internal const float PilotsShare = 0.45f;
    private const float CameraSeconds = 2;
    private const float CameraView = 44;
    private const float PhotoDelay = 2;
    private const float PhotoHold = 4;

    private static readonly NameId _isWalking = "IsWalking";
    private static readonly NameId _jump = "Jump";
    private static readonly NameId _stayFront = "StayFront";
    private static readonly PerRun<SceneEvent> _onLanding = new(static () => new());

    private LandingMode _mode;
    private int _touchedRoads;
    private Sequence? _heroJumpSequence;

    /// <summary>Raised when a plane begins to land.</summary>
    public static IEventSource<Action> onLanding => _onLanding.Value;

    private enum LandingMode
    {
        Off = 0,
        WaitLanding = 1,
        Landing = 2,
        Braking = 3,
    }

    private static PlanesGarageNew? Hangar => PlaneGameSession.instance?.GetCurrentHangar()?.GetBelow<PlanesGarageNew>(Search.All);

    private int Side => _plane!.Direction.X < 0 ? -1 : 1;

    protected override void OnFrame()
    {
        if (_plane == null)
            return;
        if (_mode == LandingMode.WaitLanding)
            LandWhenFree();
        else if (_mode == LandingMode.Braking)
            Brake();
    }

    protected override void OnDisable()
    {
        ResetLanding();
        // Hidden, as at a building site, it leaves the road without a word.
        if (!SceneObject.ActiveInTree)
            _touchedRoads = 0;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsPlanes.roadTag || _touchedRoads++ > 0 || _plane == null)
            return;
        _plane.ShowChassis();
        _plane.ChangeChassisState(true);
        if (_mode == LandingMode.Off && _plane.Mode != PlaneMode.None)
            _mode = LandingMode.WaitLanding;
    }

    /// <summary>
    /// The last piece of the road that it touched: over the joints of two the landing goes on. A parked plane keeps its wheels out, also
    /// when its scene goes, and the road with it.
    /// </summary>
    public void OnTriggerExit(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsPlanes.roadTag || --_touchedRoads > 0 || _plane == null
            || !Enabled || _mode is LandingMode.Landing or LandingMode.Braking)
            return;
        _plane.HideChassis();
        _plane.ChangeChassisState(false);
    }

    /// <summary>Stops a landing at any point. A pilot who is about to jump stays in his seat.</summary>
    public void ResetLanding()
    {
        CancelDelays(HeroJump);
        if (_plane.Alive() is { } plane)
            Tweens.Kill(plane.Transform);
        _heroJumpSequence?.Kill();
        _mode = LandingMode.Off;
    }

    /// <summary>Draws the hangar's gate behind the plane that rolls past it.</summary>
    public void SetDoorSotring()
    {
        if (Hangar is { DoorSorting: { } door } && _plane!.Get<SortingGroup>() is { } plane)
            (door.SortingLayerId, door.Order) = (plane.SortingLayerId, plane.Order - 1);
    }

    public void HeroJump()
    {
        if (HeroPlanes.instance is not { } pilot)
        {
            CompleteLanding();
            return;
        }
        var side = _plane!.GetPlaneDirection();
        var place = new Vector3(pilot.Transform.Position.X + side * JumpLength, pilot.finishJumpEndHeight);
        LeadCameraTo(Calc.Lerp(_plane.Transform.Position, place, PilotsShare));
        _heroJumpSequence?.Kill();
        _heroJumpSequence = new Sequence()
            .Call(() => Prepare(pilot.heroAnimator))
            .Interval(0.75f)
            .Call(() => LeavePlane(pilot, side))
            .Append(pilot.Transform.JumpTo(place, height: 3, count: 1, seconds: 1).Ease(Ease.OutSine))
            .Join(pilot.Transform.ScaleTo((side, 1, 1), 1).Ease(Ease.InOutSine))
            .Call(() => pilot.heroAnimator.Set(_isWalking, false))
            .Call(() => pilot.heroAnimator.Set(_stayFront, true))
            .Call(CompleteLanding);
    }

    /// <summary>Shows the stars, a sticker if one is due, and the photo.</summary>
    public void ShowPrize()
    {
        var pilot = HeroPlanes.instance;
        pilot?.ShowFinishStars();
        // The sticker shows the photo itself, once the child has it.
        if (pilot != null && PlaneGameSession.instance is { } session && session.CanGiveFreeSticker())
            pilot.ShowSticker();
        else
            ReloadScene();
    }

    public static void ReloadScene() => Vehicles.Photograph.instance?.ShowPhoto(PhotoDelay, PhotoHold);

    private static void Prepare(Animator pilot)
    {
        pilot.Set(_isWalking, false);
        pilot.Set(_jump);
    }

    private void LeavePlane(HeroPlanes pilot, int side)
    {
        Content.Sound("planes/pilot-jumps").PlayOnce();
        if (pilot.Get<SortingGroup>() is { } group)
            (group.SortingLayer, group.Order) = (_vehicleSortingLayer, PilotOrder);
        pilot.LeaveSeat(side);
    }

    private void LandWhenFree()
    {
        if (_touchedRoads == 0)
            _mode = LandingMode.Off;
        else if (_plane!.IsFree && _plane.Mode == PlaneMode.Autopilot && _plane.ChassisState)
            Land();
    }

    private void Land()
    {
        _onLanding.Value.Raise();
        _mode = LandingMode.Landing;
        _manualModeController?.Enabled = false;
        var plane = _plane!;
        plane.ShowChassis();
        plane.SetMode(PlaneMode.Slave);
        plane.Velocity = 0;
        // Let go upside down, it has no time left to roll over by itself.
        plane.LevelOut(Side);
        var place = plane.Transform.Position;
        var seconds = (place.Y - plane.MinY) / _descentRate;
        plane.Transform.MoveTo((place.X + Side * _velocity * seconds, plane.MinY, place.Z), seconds).Ease(Ease.Linear).OnDone(TouchDown);
    }

    private void TouchDown()
    {
        _mode = LandingMode.Braking;
        _plane!.Direction = (Side, 0);
        _plane.Velocity = _velocity;
        _plane.FlightStatus = false;
    }

    private static void WelcomeHome() => Hangar?.OpenGate();

    private void Brake()
    {
        SetDoorSotring();
        Delay(WelcomeHome, GateOpensAfter);
        _mode = LandingMode.Off;
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(AirVehicleFlyingState.Landing);
        _plane!.SetMode(PlaneMode.None);
        _plane.Enabled = false;
        _plane.Transform.MoveXTo(_plane.Transform.Position.X + Side * BrakingLength, BrakingSeconds)
            .Ease(Ease.Linear).OnDone(() => Delay(HeroJump, PilotJumpsAfter));
    }

    private void LeadCameraTo(Vector3 place)
    {
        if (PlaneCamera.instance is not { } camera)
            return;
        var target = Scenes.Active.Root.Add("CameraTarget", at: _plane!.Transform.Position).Transform;
        camera.FinishTransition(target, CameraView, CameraSeconds);
        target.MoveTo(place, CameraSeconds);
    }

    private void CompleteLanding()
    {
        _plane!.Enabled = false;
        UserPreferences.Instance.TrackCounter++;
        HeroPlanes.instance?.PlayHappyAnimation();
        ShowPrize();
    }
}
