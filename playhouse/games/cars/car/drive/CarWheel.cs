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

    private CarSounds? _carSound;
    private RoadReturn _roadReturn = null!;
    private DriverReactions _reactions = null!;
    private GetOnRoad?[] _wheelsOnRoad = [];
    private WheelJoint? _headWheel;

    /// <summary>The number of the one that drives or carries it.</summary>
    private int _finger;

    private HeroAnimation? Driver => heroAnimation.Alive();

    protected override void OnWake()
    {
        Publish();
        rb2d = Get<Body>()!;
        _carSound = Get<CarSounds>();
        _roadReturn = new(rb2d);
        _reactions = new(rb2d, _carSound);
        _dragJoint = SceneObject.Add(new TargetJoint { Enabled = false, Frequency = 3, MaxForce = MaxPull });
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
        if (!isDragging && _showSmoke)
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

    protected override void OnDisable()
    {
        StopDragCar();
        RemoveSnowTracks();
    }

    /// <summary>Readies the drive, again whenever the car stands on another road.</summary>
    public void SetUp()
    {
        StopDragCar();
        _roadReturn.Begin();
        _reactions.ForgetBoredom();
        InitWheels();
        if (centerOfMass != null)
            rb2d.CenterOfMass = centerOfMass.LocalPosition;
    }

    public void SetUpForTrack()
    {
        canDragCar = isInteractive = true;
        _showSmoke = !IsInSnow;
        AddSnowTracks();
    }

    /// <returns>How high the road is right below the car; null where there is none.</returns>
    internal float? FindRoadBelow() => _roadReturn.FindRoadBelow();

    public bool CheckWheelOnRoad() => !isDragging && Array.Exists(_wheelsOnRoad, static wheel => wheel is { onRoad: true });

    private void UpdateCarRotation() => TippingGuard.KeepUpright(rb2d, CheckWheelOnRoad());

    private void ReturnToRoad()
    {
        if (!_roadReturn.HasFallen(CheckWheelOnRoad()))
            return;
        StopDragCar();
        _roadReturn.SetBack(wheels);
    }

    private void UpdateHeroAnimation() => _reactions.Ride(Driver, CheckWheelOnRoad());

    private void InitWheels()
    {
        _wheelsOnRoad = Array.ConvertAll(wheels, static wheel => wheel.Connected?.Get<GetOnRoad>());
        _headWheel = Array.FindLast(wheels, wheel => IsOnDrivenAxle(wheel.Connected));
    }

    private bool IsOnDrivenAxle(Component? part)
    {
        var axle = driveUnit == DriveUnit.FrontWheeDrive ? ConstantsCars.Front : ConstantsCars.Rear;
        return driveUnit != DriveUnit.AllWheelDrive && part != null && part.SceneObject.Name.Contains(axle, StringComparison.Ordinal);
    }
}
