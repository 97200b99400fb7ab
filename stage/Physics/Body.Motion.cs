namespace Stage;

// Where it is. In the physics steps its object stands where the solver has it; in between it is drawn on its way from one
// step to the next. Whatever code does to the object meanwhile counts.
public sealed partial class Body
{
    // As far as the solver moves anything in a step; what goes farther was put there.
    private const float LongestWay = 2;

    // Moves by less are the rounding of what was placed before.
    private const float Rounding = 1e-4f;

    private readonly TransformSync _transformSync;
    private Pose2D _pose;
    private Pose2D _before;

    // Of a kinematic body: what code moved it by in this step, and the speed that it has besides.
    private Pose2D _way;
    private (Vector2 Velocity, float Spin) _speed;

    private NearestAncestor<Body> _carrier;
    private int _putCount;
    private int? _carrierPutCount;

    public Body()
    {
        _transformSync = new TransformSync(this);
        _localInterpolation = new LocalInterpolation(this);
    }

    /// <summary>Where it really is; its object may still be drawn on the way there.</summary>
    [NotCopied]
    public Vector2 Position
    {
        get => Present.Position;
        set
        {
            var seen = AsSeen(new Pose2D(value, 0)).Position;
            Transform.PositionAtRest = new Vector3(seen.X, seen.Y, Transform.PositionAtRest.Z);
        }
    }

    /// <summary>In degrees, -180 to 180, positive to the left.</summary>
    [NotCopied]
    public float Angle
    {
        get => Pose2D.Way(0, Present.Angle) * Calc.ToDegrees;
        set
        {
            var seen = AsSeen(new Pose2D(default, value * Calc.ToRadians)).Angle;
            Transform.Rotation = Quaternion.AboutZ((seen - Pose2D.Of(Transform).Angle) * Calc.ToDegrees) * Transform.Rotation;
        }
    }

    /// <summary>Where its object stands.</summary>
    internal Pose2D SeenPose => IsRunning ? _transformSync.Pose : Pose2D.Of(Transform);

    private Pose2D SolverPose => new(_solver.Position.ToStage(), _solver.Rotation);

    private Pose2D Present
    {
        get
        {
            if (!IsRunning)
                return Pose2D.Of(Transform);
            Adopt();
            return _pose;
        }
    }

    /// <summary>Takes over what code has done to the object, or to what carries it, since it was last placed.</summary>
    internal void Adopt()
    {
        var carrier = RunningAbove;
        carrier?.Adopt();
        NoticeEndOfRide();
        var isPut = _transformSync.IsPut;
        if (!isPut && !_transformSync.IsCarried)
            return;
        // Put somewhere as a whole, a car and its wheels are both there at once; what only scrolls along stays on its way.
        isPut |= carrier?._putCount != _carrierPutCount;
        var last = _transformSync.Pose;
        var seen = _transformSync.Find();
        // What carries it may only have swayed.
        if (!seen.IsNear(last, Rounding))
            MoveTo(isPut, last, seen);
        _putCount += isPut ? 1 : 0;
        _carrierPutCount = carrier?._putCount;
    }

    /// <summary>A physics step begins: its object stands where the solver has it.</summary>
    internal void BeginStep()
    {
        if (Vehicle != null)
        {
            _localInterpolation.BeginStep();
            FollowObject();
        }
        else
        {
            Place(_pose);
            _localInterpolation.Reset();
        }
        _before = _pose;
    }

    internal void BeforeSolving()
    {
        if (!_isWeighed)
            Weigh();
        if (Kind == BodyKind.Kinematic)
        {
            _speed = (Velocity, _solver.AngularVelocity);
            var carried = Vehicle?.SpeedAt(_pose.Position) ?? default;
            Velocity += _way.Position / HostClock.StepTime + carried.Velocity;
            _solver.AngularVelocity += _way.Angle / HostClock.StepTime + carried.Spin;
            _way = default;
        }
        if (IsDynamic && _solver.Awake && GravityFactor is not (0 or 1) && !Freezes(BodyAxes.Y))
            _solver.ApplyForce(new(0, Gravity * GravityFactor * Mass), _solver.WorldCenter);
    }

    internal void AfterSolving()
    {
        if (Kind == BodyKind.Kinematic)
            (Velocity, _solver.AngularVelocity) = _speed;
        else if (IsDynamic && (Frozen & (BodyAxes.X | BodyAxes.Y)) != 0)
            HoldFrozen();
        if (Vehicle != null)
            EndRidingStep();
        else if (Kind != BodyKind.Static)
            Place(_pose = SolverPose);
    }

    /// <summary>Between two steps.</summary>
    /// <param name="share">Of the way from the last but one to the last.</param>
    internal void Show(float share)
    {
        if (Vehicle == null)
        {
            Place(_before == _pose ? _pose : Pose2D.Blend(_before, _pose, share));
            return;
        }
        _localInterpolation.Show(share);
        FindObject();
    }

    /// <summary>What code left alone stays as the solver has it, not as it was drawn.</summary>
    private static Pose2D Merge(in Pose2D own, in Pose2D last, in Pose2D seen)
    {
        return new Pose2D(
            (Pick(own.Position.X, last.Position.X, seen.Position.X), Pick(own.Position.Y, last.Position.Y, seen.Position.Y)),
            Pick(own.Angle, last.Angle, seen.Angle));

        static float Pick(float own, float last, float seen) => MathF.Abs(seen - last) < Rounding ? own : seen;
    }

    private void Begin()
    {
        _before = _pose = FindObject();
        _localInterpolation.Reset();
        MoveSolver();
        Wake();
    }

    private void MoveTo(bool isPut, in Pose2D last, in Pose2D seen)
    {
        var pose = Vehicle is { } vehicle ? seen.CarriedBy(vehicle.SeenPose, vehicle._pose)
            : isPut ? Merge(_pose, last, seen)
            : _pose.CarriedBy(last, seen);
        var isOnTheWay = SceneObject.Host.Physics.IsInStep && (pose.Position - _before.Position).LengthSquared < LongestWay * LongestWay;
        if (!isOnTheWay)
            _before = isPut ? Merge(_before, last, seen) : _before.CarriedBy(last, seen);
        if (!isOnTheWay && SceneObject.Host.Physics.IsInStep)
            _localInterpolation.Reset();
        var way = new Pose2D(_way.Position + pose.Position - _pose.Position, _way.Angle + pose.Angle - _pose.Angle);
        _pose = pose;
        // Moved from step to step it pushes what it meets, and carries what stands on it.
        if (isOnTheWay && Kind == BodyKind.Kinematic)
            _way = way;
        else
            MoveSolver();
        Wake();
    }

    private void MoveSolver()
    {
        _way = default;
        _solver.SetTransform(_pose.Position.ToSolver(), _pose.Angle);
    }

    private void HoldFrozen()
    {
        var (position, velocity) = (_solver.Position, _solver.LinearVelocity);
        if (Freezes(BodyAxes.X))
            (position.X, velocity.X) = (_pose.Position.X, 0);
        if (Freezes(BodyAxes.Y))
            (position.Y, velocity.Y) = (_pose.Position.Y, 0);
        _solver.SetTransformIgnoreContacts(ref position, _solver.Rotation);
        _solver.LinearVelocity = velocity;
    }

    private void Place(in Pose2D pose)
    {
        _transformSync.Put(pose);
        NoteCarrier();
    }

    private void NoteCarrier() => _carrierPutCount = RunningAbove?._putCount;
}
