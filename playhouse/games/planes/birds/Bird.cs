namespace Playhouse.Games.Planes;

/// <summary>A bird that flies about with its flock, and for a while after the plane.</summary>
// After whatever moves the plane and the camera.
[HookOrder(1)]
public sealed class Bird : Component
{
    internal FlyingEntity _flyingEntity = null!;

    /// <summary>Its speed within the flock, in units a second.</summary>
    internal float _flyVelocity = 4;

    /// <summary>Seconds for which it follows the plane at most.</summary>
    internal float _followDuration = 10;

    /// <summary>How much faster it follows for each unit of distance to its target, in units a second.</summary>
    internal float _followFactor = 7;
    internal float _followMaxVelocity = 28;

    /// <summary>Seconds by which it sets out later than the bird before it.</summary>
    internal float _targetFollowDelayCoeff = 0.3f;
    internal readonly SceneEvent _onAway = new();

    // While it follows it gets ahead and falls behind a little: by so many units a second, and so fast.
    private const float MaxMotionMagnitude = 3;
    private const float MinMotionFrequency = 1;
    private const float MaxMotionFrequency = 3;

    private readonly Func<bool> _follow;
    private readonly Func<bool> _moveToPoint;
    private Func<bool>? _action;

    /// <summary>The share of the present action that is over.</summary>
    private float _progress;
    private float _pointSpeed;
    private Vector2 _point;
    private float _followsAt;
    private SceneObject? _cameraGo;
    private bool _isAway = true;
    private float _awayDistance;
    private float _rndMotionMagnitude;
    private float _rndMotionFrequency;
    private PlaneBehaviour? _planeBehaviour;

    public Bird() => (_follow, _moveToPoint) = (FollowToTarget, MoveToPoint);

    public BirdFlock? Flock { get; set; }

    /// <summary>The place on the plane after which it flies; none while it is with its flock.</summary>
    public Transform? Target
    {
        get => field.Alive();
        set
        {
            if (field == value)
                return;
            field = value;
            _followsAt = Clock.Time + _targetFollowDelayCoeff * birdIndexInFlock;
            StopAction();
        }
    }

    /// <summary>Its place in the flock, from 0 on: the higher, the later it sets out after the plane.</summary>
    public int birdIndexInFlock { get; set; }

    /// <summary>Whether it has come back to its flock after it followed the plane.</summary>
    public bool atHome { get; set; } = true;

    /// <summary>Called when the camera has left it behind.</summary>
    public Action<BirdFlock>? OnAway { get; set; }

    protected override void OnEnable() => Transform.LocalPosition = (0, Transform.LocalPosition.Y);

    protected override void OnFrame()
    {
        if (_action != null && !_action())
            _action = null;
        if (IsActionRun())
            return;
        if (Target != null)
            StartFollowToTargetAction();
        else if (Flock != null)
            StartMoveToPointAction(Flock.GetPosition());
    }

    protected override void OnLateFrame()
    {
        if (_isAway || _cameraGo.Alive() is not { } camera)
            return;
        var distance = Vector3.Distance(camera.Transform.Position, Transform.Position);
        if (_planeBehaviour.Alive() is { } plane)
            StayWith(plane);
        if (distance >= _awayDistance)
            FlyAway();
    }

    protected override void OnDisable()
    {
        StopAction();
        Flock = null;
        Target = null;
    }

    /// <param name="awayDistance">From the camera, at which it is out of play.</param>
    public void Init(SceneObject camera, float awayDistance)
    {
        _isAway = false;
        _cameraGo = camera;
        _awayDistance = awayDistance;
        _rndMotionMagnitude = Chance.Range(0, MaxMotionMagnitude);
        _rndMotionFrequency = Chance.Range(MinMotionFrequency, MaxMotionFrequency);
        _planeBehaviour = PlaneData.instance?.currentPlaneBehaviour;
    }

    public bool IsInSkyRange() => Flock?.IsInRange(Transform.Position) ?? true;

    /// <summary>Lets go of the plane and goes back to its flock.</summary>
    public void FlyAwayImmediately() => Target = null;

    /// <summary>Begins an action, unless another one still runs.</summary>
    /// <param name="action">A step, called in every frame until it returns false.</param>
    public bool StartAction(Func<bool> action)
    {
        if (!IsRunning || IsActionRun())
            return false;
        _action = action;
        _progress = 0;
        _flyingEntity.SetMode(BirdMode.Fly);
        return true;
    }

    public void StopAction() => _action = null;

    public bool IsActionRun() => _action != null;

    private void StartFollowToTargetAction()
    {
        if (Clock.Time >= _followsAt)
            StartAction(_follow);
    }

    private void StartMoveToPointAction(Vector3 point)
    {
        if (!StartAction(_moveToPoint))
            return;
        _point = (Vector2)point;
        _pointSpeed = _flyVelocity / MathF.Max(WayTo(_point).Length, 0.1f);
        _flyingEntity.VelocityTarget = _flyVelocity;
    }

    private bool FollowToTarget()
    {
        _progress += Clock.FrameTime / _followDuration;
        if (Target is not { } target || _progress >= 1)
        {
            Target = null;
            return false;
        }
        var way = WayTo((Vector2)target.Position);
        _flyingEntity.DirectionTarget = way;
        _flyingEntity.Velocity = MathF.Min(_followMaxVelocity, way.Length * _followFactor);
        return true;
    }

    private bool MoveToPoint()
    {
        _progress += Clock.FrameTime * _pointSpeed;
        _flyingEntity.DirectionTarget = WayTo(_point);
        if (_progress < 1)
            return true;
        if (!atHome)
        {
            atHome = true;
            Flock?.BirdStateChanged();
        }
        return false;
    }

    private Vector2 WayTo(Vector2 point) => point - (Vector2)Transform.Position;

    private void StayWith(PlaneBehaviour plane)
    {
        if (plane.Mode is PlaneMode.Slave or PlaneMode.Turbo || !IsInSkyRange())
            Flock?.FlyAwayImmediately();
        if (Target != null && plane.Mode != PlaneMode.Autopilot)
            Transform.Position += Transform.Right * (MathF.Cos(Clock.Time * _rndMotionFrequency) * _rndMotionMagnitude * Clock.FrameTime);
    }

    private void FlyAway()
    {
        _isAway = true;
        if (Flock is { } flock)
            OnAway?.Invoke(flock);
        _onAway.Raise();
    }
}
