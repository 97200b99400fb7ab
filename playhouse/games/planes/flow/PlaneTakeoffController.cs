using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Waits for the first tap, lets the plane run along the road and lifts it into the air.</summary>
public sealed class PlaneTakeoffController : Component
{
    internal PlaneBehaviour? _plane;
    internal PlaneManualModeController? _manualModeController;
    internal float _runDuration = 1;
    internal float _takeoffDuration = 1;

    /// <summary>The speed that the plane approaches on the road, in units a second.</summary>
    internal float _velocity = 24;

    /// <summary>The animator's layer that holds the plane still while it stands.</summary>
    internal const string StillLayer = "NoOscillation";

    private static readonly PerRun<SceneEvent> _onTakeoffComplete = new(static () => new());

    private float _ratio;
    private float _ratioVelocity;
    private TakeoffMode _mode;
    private Animator? _animator;
    private int _animatorLayerId = -1;

    /// <summary>Raised when the child can steer the plane.</summary>
    public static IEventSource<Action> onTakeoffCompleteAction => _onTakeoffComplete.Value;

    private enum TakeoffMode
    {
        Off = 0,
        Run = 1,
        Takeoff = 2,
    }

    private Vector2 Facing => (_plane!.GetPlaneDirection(), 0);

    /// <summary>Whether any finger has just come down. Another one may rest on the screen since the plane was in its hangar.</summary>
    private static bool IsTapped
    {
        get
        {
            foreach (ref readonly var touch in Touches.All)
                if (touch.Phase == TouchPhase.Began)
                    return true;
            return false;
        }
    }

    protected override void OnWake()
    {
        _animator = _plane?.animator ?? SceneObject.GetBelow<Animator>();
        if (_animator is { Enabled: true })
            _animatorLayerId = _animator.LayerIndex(StillLayer);
    }

    protected override void OnFrame()
    {
        if (_plane == null)
            return;
        if (_plane.Mode == PlaneMode.None && IsTapped)
            Takeoff();
        switch (_mode)
        {
            case TakeoffMode.Off:
                _plane.SetFlyingState(AirVehicleFlyingState.Idling);
                break;
            case TakeoffMode.Run:
                Run();
                break;
            case TakeoffMode.Takeoff:
                Climb();
                break;
        }
    }

    protected override void OnDisable() => _mode = TakeoffMode.Off;

    public void Takeoff()
    {
        if (_plane == null || _manualModeController == null)
            return;
        Begin(TakeoffMode.Run, _runDuration);
        _manualModeController.CanControl = false;
        _plane.SetMode(PlaneMode.Slave);
        _plane.VelocityTarget = _velocity;
        _plane.SetFlyingState(AirVehicleFlyingState.TakeOff);
    }

    public void DisableTakeOff() => Enabled = false;

    private void Run()
    {
        _plane!.DirectionTarget = Facing;
        if (!Goes())
            return;
        Begin(TakeoffMode.Takeoff, _takeoffDuration);
        _plane.FlightStatus = true;
        _plane.SetFlyingState(AirVehicleFlyingState.Climbing);
    }

    private void Climb()
    {
        var isUp = Goes();
        _plane!.DirectionTarget = Calc.Lerp(Vector2.Up, Facing, 0.5f);
        if (_animatorLayerId >= 0)
            _animator!.Layers[_animatorLayerId].Weight = Calc.Clamp01(1 - _ratio);
        if (!isUp)
            return;
        _mode = TakeoffMode.Off;
        _plane.SetMode(PlaneMode.Autopilot);
        _manualModeController!.CanControl = true;
        _onTakeoffComplete.Value.Raise();
        _plane.MinY += ConstantsPlanes.roadNewPositionY;
        Enabled = false;
    }

    private void Begin(TakeoffMode mode, float seconds)
    {
        _mode = mode;
        _ratio = 0;
        _ratioVelocity = 1 / seconds;
    }

    private bool Goes()
    {
        _ratio += _ratioVelocity * Clock.FrameTime;
        return _ratio > 1;
    }
}
