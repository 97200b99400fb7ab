using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>How the child's plane flies: where its nose turns, how fast it becomes, and to which side it faces.</summary>
public sealed partial class PlaneBehaviour : Component
{
    /// <summary>How fast the speed changes while the child steers, as a share a second.</summary>
    internal float _accelerationFactor = 2.5f;

    /// <summary>How fast the speed changes while the plane cruises, as a share a second.</summary>
    internal float _deaccelerationFactor = 1.5f;

    /// <summary>How fast the nose turns, as a share a second.</summary>
    internal float _angularVelocityFactor = 4;

    // Units a second.
    internal float _normalVelocity = 4;
    internal float _manualModeVelocity = 12;
    internal float _turboModeVelocity = 24;
    internal float _turnVelocity = 15;

    /// <summary>Half of the sector behind the plane in which it flies upside down, in degrees.</summary>
    internal float _thresholdDirectionAngle = 63;

    /// <summary>Seconds in that sector until it rolls upright.</summary>
    internal float _changeDirectionDelay = 1.25f;

    internal float _minY = -3;
    internal float _maxY = Ceiling;

    /// <summary>The height of the bands above the ground and below the ceiling in which it levels out, in units.</summary>
    internal float _thresholdDeltaY = 5;

    /// <summary>By default the one on its own object.</summary>
    internal Animator? animator;
    internal readonly SceneEvent _flightStatusChanged = new();
    internal readonly SceneEvent _chassisStateChanged = new();

    /// <summary>The greatest height of a plane, and of what it can meet.</summary>
    internal const float Ceiling = 104;

    private static readonly NameId MoveLeft = "MoveLeft";
    private static readonly NameId MoveRight = "MoveRight";
    private static readonly NameId FlipLeft = "FlipLeft";
    private static readonly NameId FlipRight = "FlipRight";
    private static readonly NameId Chassis = "Chassis";
    private static readonly NameId Status = "FlightStatus";

    private Vector2 _direction;
    private float _velocity;
    private PlaneController? _planeController;
    private TrailController? _trailController;
    private bool _canFlip = true;
    private bool _canSetNoneState;
    private AirVehicleFlyingState _previousFlyingState;

    /// <summary>The direction in which the nose points. Setting it turns the nose at once.</summary>
    public Vector2 Direction
    {
        get => _direction;
        set
        {
            SetDirection(value);
            DirectionTarget = value;
        }
    }

    /// <summary>The direction to which the nose turns.</summary>
    public Vector2 DirectionTarget { get; set; }

    public PlaneMode Mode { get; private set; }

    public PlaneOrientation Orientation { get; private set; }

    /// <summary>Its speed. Setting it changes the speed at once, and keeps it.</summary>
    public float Velocity
    {
        get => _velocity;
        set => _velocity = VelocityTarget = value;
    }

    /// <summary>The speed that it approaches.</summary>
    public float VelocityTarget { get; set; }

    public float TurboVelocity { get => _turboModeVelocity; set => _turboModeVelocity = value; }

    /// <summary>Whether the landing gear is out.</summary>
    public bool ChassisState { get; private set; }

    /// <summary>Whether the plane is in the air.</summary>
    public bool FlightStatus
    {
        get => animator?.GetBool(Status) ?? false;
        set
        {
            if (animator == null || value == FlightStatus)
                return;
            animator.Set(Status, value);
            _flightStatusChanged.Raise();
        }
    }

    /// <summary>The value of <see cref="MinY"/> before any take-off.</summary>
    public float StartMinY { get; set; }

    public float MaxY => _maxY;

    public float MinY { get => _minY; set => _minY = value; }

    public bool IsInMinY => MathF.Abs(Transform.Position.Y - _minY) <= 0.01f;

    public SceneEvent FlightStatusChanged => _flightStatusChanged;

    protected override void OnWake()
    {
        _planeController = Get<PlaneController>();
        _trailController = Get<TrailController>();
        animator ??= Get<Animator>();
        StartMinY = _minY;
    }

    protected override void OnDestroy() => _flightStatusChanged.Clear();

    /// <summary>Turns the nose at once; where it turns next stays.</summary>
    public void SetDirection(Vector2 direction)
    {
        Transform.Rotation = RotationOf(direction);
        ReadDirection();
    }

    public PlaneMode GetMode() => Mode;

    public void SetMode(PlaneMode mode)
    {
        if (mode == Mode)
            return;
        var before = Mode;
        Mode = mode;
        ReactToMode(before);
    }

    /// <summary>Sets the side to which it faces, without showing a movement.</summary>
    /// <param name="sign">Below 1 is left.</param>
    public void SetOrientation(float sign) => Orientation = sign < 1 ? PlaneOrientation.Left : PlaneOrientation.Right;

    /// <summary>1 to the right, -1 to the left.</summary>
    public int GetPlaneDirection() => Orientation == PlaneOrientation.Left ? -1 : 1;

    /// <param name="sign">Below 1 is left.</param>
    public void PlayDirectionAnimation(float sign) => animator?.Play(sign < 1 ? MoveLeft : MoveRight);

    /// <summary>Gives the plane back to the child.</summary>
    public void EnablePlane(PlaneMode planeMode, float velocity, Vector2 direction, bool flightStatusOn)
    {
        SetDirection(direction);
        EnablePlane(planeMode, velocity, flightStatusOn);
    }

    /// <inheritdoc cref="EnablePlane(PlaneMode, float, Vector2, bool)"/>
    public void EnablePlane(PlaneMode planeMode, float velocity, bool flightStatusOn)
    {
        EnablePlane(planeMode, flightStatusOn);
        Velocity = velocity;
    }

    /// <inheritdoc cref="EnablePlane(PlaneMode, float, Vector2, bool)"/>
    public void EnablePlane(PlaneMode planeMode, bool flightStatusOn)
    {
        SetMode(planeMode);
        // It may have flown by itself before, with a speed of its holder's.
        if (planeMode == PlaneMode.Autopilot)
            VelocityTarget = _normalVelocity;
        Free();
        if (flightStatusOn)
            FlightStatus = true;
    }

    /// <summary>Flings it away, always with the same speed, and lets it go on in another mode.</summary>
    /// <param name="velocity">Has no effect.</param>
    /// <param name="delayToSetMode">Seconds until then; 0 for never.</param>
    public void EnablePlane(PlaneMode startPlaneMode, float velocity, PlaneMode afterPlaneMode, float delayToSetMode)
    {
        const float Fling = 25;
        SetMode(startPlaneMode);
        Velocity = Fling;
        if (delayToSetMode > 0)
            Delay(() => ChangeMode(startPlaneMode, afterPlaneMode), delayToSetMode);
        Free();
    }

    /// <summary>Flings it ahead for some seconds, unless it is boosted already, or something holds it.</summary>
    /// <param name="velocity">Units a second.</param>
    public void Boost(float velocity, float seconds)
    {
        if (Mode == PlaneMode.Turbo)
            Log.Info("Plane in turbo mode already");
        if (!IsFree || Mode is not (PlaneMode.Manual or PlaneMode.Autopilot))
            return;
        TurboVelocity = velocity;
        SetMode(PlaneMode.Turbo);
        CancelDelays(EndBoost);
        Delay(EndBoost, seconds);
    }

    /// <summary>Takes the plane from the child.</summary>
    public void DisablePlane(PlaneMode planeMode, float velocity)
    {
        DisablePlane(planeMode);
        Velocity = velocity;
    }

    /// <inheritdoc cref="DisablePlane(PlaneMode, float)"/>
    public void DisablePlane(PlaneMode planeMode)
    {
        _canFlip = false;
        Get<PlaneManualModeController>()?.Enabled = false;
        SetMode(planeMode);
    }

    public void ShowChassis() => animator?.Set(Chassis, true);

    public void HideChassis() => animator?.Set(Chassis, false);

    public void ChangeChassisState(bool state)
    {
        if (state == ChassisState)
            return;
        ChassisState = state;
        _chassisStateChanged.Raise();
    }

    /// <summary>Tells how it flies, unless that was told last.</summary>
    public void SetFlyingState(AirVehicleFlyingState state)
    {
        if (state == _previousFlyingState || state == AirVehicleFlyingState.None && _previousFlyingState == AirVehicleFlyingState.TakeOff)
            return;
        _previousFlyingState = state;
        Signals.Get<AirVehicleFlyingStateSignal>().Dispatch(state);
    }

    /// <summary>Forgets the last state, so that the next one is told in any case.</summary>
    internal void ForgetFlyingState()
    {
        _previousFlyingState = AirVehicleFlyingState.None;
        _canSetNoneState = false;
    }

    /// <summary>The direction of a nose at this angle.</summary>
    internal static Vector2 DirectionOf(float degrees) => (Vector2)(Quaternion.AboutZ(degrees) * Vector3.Right);

    private void EndBoost() => ChangeMode(PlaneMode.Turbo, PlaneMode.Autopilot);

    /// <summary>Changes the mode, unless something has changed it meanwhile.</summary>
    private void ChangeMode(PlaneMode from, PlaneMode to)
    {
        if (Mode == from)
            SetMode(to);
    }

    private void Free()
    {
        _canFlip = true;
        Get<PlaneManualModeController>()?.Enabled = true;
    }
}
