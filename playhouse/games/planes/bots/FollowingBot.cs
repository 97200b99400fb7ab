namespace Playhouse.Games.Planes;

/// <summary>Comes to the plane from where it waits, flies around it for a while, and goes back there.</summary>
public class FollowingBot : Component
{
    /// <summary>The place where it waits, set by its <see cref="BotSpawnArea"/>.</summary>
    internal Transform? botSpawnArea;

    // In seconds.
    internal float _initDelay = 0.2f;
    internal float _botLifetime = 14;
    internal float _despawnDelay = 5;
    internal float _offsetUpdateDelay = 2;

    /// <summary>Whether it is hidden while it waits, and comes from outside of the picture.</summary>
    internal bool _spawnOutside;
    internal float _spawnDistance = 16;

    // Around the plane, in radians: 0 is before it, a quarter of a round above it.
    internal float _minSpawnAngle;
    internal float _maxSpawnAngle = MathF.PI;
    internal float _minOffsetAngle = -1;
    internal float _maxOffsetAngle = 2.4f;
    internal float _despawnAngle = MathF.PI;

    /// <summary>How fast it goes round, in radians a second.</summary>
    internal float _offsetChangeMultiplier = 1.2f;

    // From the plane, to either side; above and below it is half as far.
    internal float _nearestDistance = 5.6f;
    internal float _despawnDistance = 20;
    internal float _speedMultiplier = 0.8f;

    /// <summary>How fast it follows its place beside the plane. On its way off it keeps at least half of that.</summary>
    internal float _flightAwayVelocity = 10;

    /// <summary>A plane that is lower has it only above itself: below is the ground.</summary>
    internal float _minPlaneHeight = 3;

    /// <summary>The angle by which it leaves a low plane more steeply upwards, in radians.</summary>
    private const float LowFlightTurn = MathF.PI / 4;
    private const float TurnSpeed = 4;

    private Wait _initDelayTime = null!;
    private Wait _deSpawnDelayTime = null!;
    private Wait _offsetUpdateDelayTime = null!;
    private Vector3 _waitingPlace;
    private float _elapsedTime;
    private bool _timeElapsed;
    private float _targetVelocity;
    private float _spawnAngle;
    private float _currentOffsetAngle;
    private float _desiredOffsetAngle;
    private Vector3 _currentOffset;

    public bool IsSpawningOutside => _spawnOutside;

    /// <summary>Whether it is with the plane, or on its way back.</summary>
    public bool IsInitalized { get; private set; }

    /// <summary>The plane that it follows. Null once it is sent off.</summary>
    private protected PlaneBehaviour? Target { get => field.Alive(); private set; }

    private protected Animator? _botAnimator { get; private set; }

    /// <summary>The side to which the plane faces: 1 for the right, -1 for the left.</summary>
    private int Side => Target?.GetPlaneDirection() ?? 1;

    private bool IsLow => Target?.Transform.Position.Y < _minPlaneHeight;

    /// <summary>The direction in which the plane flies, or flew when it let the bot go.</summary>
    private protected Vector2 _directionVector { get; private set; }

    /// <summary>The angle of <see cref="_directionVector"/>, in degrees.</summary>
    private protected float _lookAngle { get; private set; }

    /// <summary>The side to which the bot flies: 1 for the right, -1 for the left.</summary>
    private protected int FlightSide => _directionVector.X > 0 ? 1 : -1;

    private protected float _currentDistance { get; private set; }

    private protected float _desiredDistance { get; private set; }

    protected override void OnWake()
    {
        _botAnimator = Get<Animator>();
        _waitingPlace = Transform.LocalPosition;
        _initDelayTime = Wait.Seconds(_initDelay);
        _deSpawnDelayTime = Wait.Seconds(_despawnDelay);
        _offsetUpdateDelayTime = Wait.Seconds(_offsetUpdateDelay);
    }

    protected override void OnEnable() => ListenUntilDisabled(PlaneLandingController.onLanding, FlyAwayImmediately);

    protected override void OnFrame()
    {
        if (!IsInitalized)
            return;
        // Whatever hides the plane has no room for it.
        if (Target is { SceneObject.ActiveInTree: false })
            FlyAwayImmediately();
        _targetVelocity = _timeElapsed && Target is { } plane ? MathF.Max(plane.Velocity, _flightAwayVelocity / 2) : _flightAwayVelocity;
        UpdateDistance();
        UpdatePosition();
        if (!_timeElapsed)
            UpdateRotation();
        _elapsedTime += Clock.FrameTime;
    }

    protected override void OnDisable() => ResetBot();

    /// <summary>Sets out to join the plane that has come to it.</summary>
    public virtual void Init()
    {
        Target = PlaneData.instance?.currentPlaneBehaviour;
        StartCoroutine(DelayedInit());
    }

    /// <summary>It lets go of the plane, and flies on as the plane did.</summary>
    public virtual void FlyAwayImmediately()
    {
        if (Target == null || _timeElapsed)
            return;
        _elapsedTime = _botLifetime;
        Target = null;
    }

    public virtual void FlyAway()
    {
        _timeElapsed = true;
        _desiredDistance = _despawnDistance;
        SetFinalOffset();
    }

    /// <summary>Puts it back to where it waits, or destroys it if that place is gone.</summary>
    public virtual void ResetBot()
    {
        if (IsInitalized)
            LeavePlane();
        IsInitalized = _timeElapsed = false;
        _elapsedTime = 0;
        Target = null;
        _botAnimator?.Reset();
        SceneObject.Active = false;
        if (botSpawnArea.Alive() is { } area)
        {
            Transform.SetParent(area);
            (Transform.LocalPosition, Transform.LocalRotation) = (_waitingPlace, Quaternion.Identity);
        }
        else
        {
            SceneObject.Destroy();
        }
    }

    protected virtual IEnumerator<Wait> DelayedInit()
    {
        yield return _initDelayTime;
        if (Target is not { } plane || PlaneData.instance?.currentPlaneController is not { } places)
        {
            ResetBot();
            yield break;
        }
        JoinPlane(places);
        LookAhead();
        _spawnAngle = Chance.Range(_minSpawnAngle, _maxSpawnAngle);
        if (_spawnOutside)
        {
            _currentDistance = _spawnDistance;
            SetSpawnPos();
        }
        else
        {
            var way = Transform.Position - plane.Transform.Position;
            // Nearer, the plane would hide it.
            _currentDistance = MathF.Max(way.Length, _nearestDistance);
            _currentOffsetAngle = _desiredOffsetAngle = MathF.Atan2(way.Y, way.X * Side);
        }
        _desiredDistance = _nearestDistance;
        _currentOffset = OffsetAt(_currentOffsetAngle);
        IsInitalized = true;
        StartCoroutine(SecondaryCycle());
    }

    protected virtual IEnumerator<Wait> SecondaryCycle()
    {
        while (_elapsedTime < _botLifetime)
        {
            yield return _offsetUpdateDelayTime;
            GenerateOffset();
        }
        FlyAway();
        yield return _deSpawnDelayTime;
        ResetBot();
    }

    protected virtual void SetSpawnPos()
    {
        var (sin, cos) = MathF.SinCos(_spawnAngle);
        Transform.Position = (Target!.Transform.Position + new Vector3(cos * Side, sin) * _spawnDistance) with { Z = 0 };
        _currentOffsetAngle = _spawnAngle;
    }

    protected virtual void UpdateDistance() => _currentDistance = Calc.Lerp(_currentDistance, _desiredDistance, Clock.FrameTime);

    protected virtual void UpdatePosition()
    {
        var goal = Target is { } plane ? plane.Transform.Position + _currentOffset : Transform.Position + (Vector3)_directionVector;
        Transform.Position = Calc.Lerp(Transform.Position, goal, Calc.Clamp01(Clock.FrameTime * _targetVelocity * _speedMultiplier));
        UpdateOffset();
    }

    protected virtual void UpdateOffset()
    {
        UpdateOffsetAngle();
        _currentOffset = OffsetAt(_currentOffsetAngle);
    }

    protected virtual void UpdateOffsetAngle() =>
        _currentOffsetAngle = Calc.MoveTowards(_currentOffsetAngle, _desiredOffsetAngle, Clock.FrameTime * _offsetChangeMultiplier);

    protected virtual void SetFinalOffset() => _desiredOffsetAngle = _despawnAngle + (IsLow ? LowFlightTurn : 0);

    protected virtual void GenerateOffset() => _desiredOffsetAngle = Chance.Range(_minOffsetAngle, _maxOffsetAngle);

    protected virtual void UpdateRotation()
    {
        LookAhead();
        TurnTo(_lookAngle, TurnSpeed);
    }

    /// <summary>Once it is sent off it keeps the plane's last direction.</summary>
    private protected void LookAhead()
    {
        if (Target is not { } plane)
            return;
        _directionVector = plane.Direction;
        _lookAngle = MathF.Atan2(_directionVector.Y, _directionVector.X) * Calc.ToDegrees;
    }

    /// <summary>Takes the place of another bot beside the plane, and keeps flocks away meanwhile.</summary>
    private void JoinPlane(PlaneController plane)
    {
        plane.currentFollowingBot?.FlyAwayImmediately();
        plane.currentFollowingBot = this;
        FollowingObjectsSpawner.instance?.isSpawnInterrupted = true;
    }

    private void LeavePlane()
    {
        if (PlaneData.instance?.currentPlaneController is not { } plane || plane.currentFollowingBot != this)
            return;
        plane.currentFollowingBot = null;
        FollowingObjectsSpawner.instance?.isSpawnInterrupted = false;
    }

    private Vector3 OffsetAt(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new Vector3(cos * Side, (IsLow ? MathF.Abs(sin) : sin) / 2) * _currentDistance;
    }

    /// <param name="speed">As a share a second.</param>
    private protected void TurnTo(float degrees, float speed) =>
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Quaternion.AboutZ(degrees), Calc.Clamp01(Clock.FrameTime * speed));
}
