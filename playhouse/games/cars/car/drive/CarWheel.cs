using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>
/// Drives the car by the first finger: ahead of the picture's middle it goes forward, behind it back, or brakes while the car is
/// fast. A finger on the car carries it.
/// </summary>
public sealed partial class CarWheel : SoleComponent<CarWheel>
{
    internal DriveUnit driveUnit;

    /// <summary>The joints of its wheels, from front to rear.</summary>
    internal WheelJoint[] wheels = [];
    internal float maxSpeed = 2000;
    internal float motorTorque = 500;
    internal float breakTorque = 250;

    /// <summary>How much faster the motor becomes in each physics step.</summary>
    internal float speedUp = 10;
    internal Transform? centerOfMass;

    /// <summary>The dust under each wheel, in the order of the wheels.</summary>
    internal ParticleEmitter[] smokeParticles = [];
    internal HeroAnimation? heroAnimation;
    internal bool canDragCar = true;

    /// <summary>Off while the finger has something else to carry.</summary>
    internal bool isInteractive = true;
    internal bool isSkiing;

    /// <summary>Raised when all that clings to the car must let go.</summary>
    internal readonly SceneEvent onCarInLoop = new();

    /// <summary>The motor's speed, with its sign.</summary>
    internal float curSpeed;

    /// <summary>How far the finger is from the picture's middle: 1 at its edge, 0 without one.</summary>
    internal float currentTouchPosition;
    internal bool accelerate;
    internal bool breaks;

    /// <summary>The present press drives or carries the car.</summary>
    internal bool isPressedInCamera;
    internal Body rb2d = null!;
    internal CameraTrack? cameraTrack;

    // From here on brakes raise dust, and the motor doesn't any more.
    private const float Quick = 15;

    private CarSounds? _carSound;
    private DragSpring _dragSpring = null!;
    private CarTouchArea _touchArea = null!;
    private RoadReturn _roadReturn = null!;
    private DriverReactions _reactions = null!;

    // A car that has never driven doesn't know its wheels yet.
    private Chassis _chassis = new([], [], DriveUnit.AllWheelDrive);

    /// <summary>The car hangs on the finger.</summary>
    public bool isDragging => _dragSpring.IsHolding;

    private HeroAnimation? Driver => heroAnimation.Alive();

    /// <summary>There its wheels leave tracks instead of dust.</summary>
    private static bool IsInSnow => ScenesManager.instance is { IsChristmasScene: true };

    protected override void OnWake()
    {
        Publish();
        rb2d = Get<Body>()!;
        _carSound = Get<CarSounds>();
        _dragSpring = new(rb2d);
        _touchArea = new(this);
        _roadReturn = new(rb2d);
        _reactions = new(rb2d, _carSound);
        heroAnimation ??= SceneObject.GetBelow<HeroAnimation>(Search.All);
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, SetUpForTrack);
        ListenUntilDisabled(Gestures.SimpleTap, AnswerTap);
        AddSnowTracks();
    }

    protected override void OnStart() => SetUp();

    protected override void OnStep()
    {
        UpdateCarRotation();
        if (wheels[0].Alive() == null || wheels[1].Alive() == null)
            return;
        ReturnToRoad();
        if (!isDragging && !IsInSnow)
            ShowSmoke();
        currentTouchPosition = 0;
        ChangeFinger();
        if (isInteractive && Touches.IsDown && _carSound is { _startedEngine: true } && !breaks)
        {
            isPressedInCamera = true;
            _pushedTime = float.NegativeInfinity;
            StartDragCar();
            if (DragCar())
                return;
            UpdateCurrentTouch(Touches.Position.X);
        }
        else if (IsPushed && !Touches.IsDown)
        {
            isPressedInCamera = true;
            UpdateCurrentTouch(RaceHint.Place.X);
        }
        UpdateMouseButtonUp();
        UpdateHeroAnimation();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            StopDragCar();
    }

    /// <summary>Whatever switches the drive off for a moment during a race in the snow leaves its tracks.</summary>
    protected override void OnDisable()
    {
        StopDragCar();
        if (!IsInSnow)
            Get<CarWheelSleighActivator>()?.RemoveSleighTracks();
    }

    /// <summary>Readies the drive, again whenever the car stands on another road.</summary>
    public void SetUp()
    {
        StopDragCar();
        _chassis = new(wheels, smokeParticles, driveUnit);
        _roadReturn.Begin();
        _reactions.ForgetBoredom();
        if (centerOfMass != null)
            rb2d.CenterOfMass = centerOfMass.LocalPosition;
    }

    public void SetUpForTrack()
    {
        canDragCar = isInteractive = true;
        AddSnowTracks();
    }

    public bool CheckWheelOnRoad() => !isDragging && _chassis.IsOnRoad;

    /// <returns>How high the road is right below the car; null where there is none.</returns>
    internal float? FindRoadBelow() => _roadReturn.FindRoadBelow();

    /// <summary>Dust under the wheels.</summary>
    /// <param name="rateOverTime">Puffs a second.</param>
    /// <param name="rateOverDistance">Puffs for each unit of the way.</param>
    /// <param name="unit">Which wheels raise it: the driven axle's, or all.</param>
    public void WheelParticleControl(float rateOverTime, float rateOverDistance, DriveUnit unit) =>
        _chassis.RaiseDust(rateOverTime, rateOverDistance, unit);

    private void AddSnowTracks()
    {
        if (IsInSnow)
            (Get<CarWheelSleighActivator>() ?? SceneObject.Add(new CarWheelSleighActivator())).AddSleighTracks();
    }

    private void UpdateCarRotation() => TippingGuard.KeepUpright(rb2d, CheckWheelOnRoad());

    private void ReturnToRoad()
    {
        if (!_roadReturn.WatchForFall(CheckWheelOnRoad()))
            return;
        StopDragCar();
        _roadReturn.SetBack(wheels);
    }

    private void ShowSmoke()
    {
        var speed = MathF.Abs(rb2d.Velocity.X);
        if (accelerate && speed < Quick && currentTouchPosition > 0.5f)
            WheelParticleControl(5, 10, driveUnit);
        else if (breaks && speed > Quick)
            WheelParticleControl(2, 10, DriveUnit.AllWheelDrive);
        else
            WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
    }

    private void UpdateHeroAnimation() => _reactions.Ride(Driver, CheckWheelOnRoad());
}
