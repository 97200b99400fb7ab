namespace Stage;

// Where it is. In the physics steps its object stands where the solver has it; in between it is drawn on its way from one
// step to the next. Whatever code does to the object meanwhile counts.
public sealed partial class Body
{
    // As far as the solver moves anything in a step; what goes farther was put there.
    private const float LongestWay = 2;

    // Moves by less are the rounding of what was placed before.
    private const float Rounding = 1e-4f;

    private readonly Placement _placement;
    private FlatPose _pose;
    private FlatPose _before;

    // Of a kinematic body: what code moved it by in this step, and the speed that it has besides.
    private FlatPose _way;
    private (Vector2 Velocity, float Spin) _speed;

    private Nearest<Body> _carrier;
    private int _putCount;
    private int? _carrierPutCount;

    public Body()
    {
        _placement = new Placement(this);
        _ride = new Ride(this);
    }

    /// <summary>Where it really is; its object may still be drawn on the way there.</summary>
    [NotCopied]
    public Vector2 Position
    {
        get => Present.Position;
        set
        {
            var seen = AsSeen(new FlatPose(value, 0)).Position;
            Transform.PositionAtRest = new Vector3(seen.X, seen.Y, Transform.PositionAtRest.Z);
        }
    }

    /// <summary>In degrees, -180 to 180, positive to the left.</summary>
    [NotCopied]
    public float Angle
    {
        get => FlatPose.Way(0, Present.Angle) * Calc.ToDegrees;
        set
        {
            var seen = AsSeen(new FlatPose(default, value * Calc.ToRadians)).Angle;
            Transform.Rotation = Quaternion.AboutZ((seen - FlatPose.Of(Transform).Angle) * Calc.ToDegrees) * Transform.Rotation;
        }
    }

    /// <summary>Where its object stands.</summary>
    internal FlatPose SeenPose => IsRunning ? _placement.Pose : FlatPose.Of(Transform);

    private FlatPose SolverPose => new(_solver.Position.ToStage(), _solver.Rotation);

    private FlatPose Present
    {
        get
        {
            if (!IsRunning)
                return FlatPose.Of(Transform);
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
        var isPut = _placement.IsPut;
        if (!isPut && !_placement.IsCarried)
            return;
        // Put somewhere as a whole, a car and its wheels are both there at once; what only scrolls along stays on its way.
        isPut |= carrier?._putCount != _carrierPutCount;
        var last = _placement.Pose;
        var seen = _placement.Find();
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
            _ride.BeginStep();
            FollowObject();
        }
        else
        {
            Place(_pose);
            _ride.Reset();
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
            Place(_before == _pose ? _pose : FlatPose.Blend(_before, _pose, share));
            return;
        }
        _ride.Show(share);
        FindObject();
    }

    /// <summary>What code left alone stays as the solver has it, not as it was drawn.</summary>
    private static FlatPose Merge(in FlatPose own, in FlatPose last, in FlatPose seen)
    {
        return new FlatPose(
            (Pick(own.Position.X, last.Position.X, seen.Position.X), Pick(own.Position.Y, last.Position.Y, seen.Position.Y)),
            Pick(own.Angle, last.Angle, seen.Angle));

        static float Pick(float own, float last, float seen) => MathF.Abs(seen - last) < Rounding ? own : seen;
    }

    private void Begin()
    {
        _before = _pose = FindObject();
        _ride.Reset();
        MoveSolver();
        Wake();
    }

    private void MoveTo(bool isPut, in FlatPose last, in FlatPose seen)
    {
        var pose = Vehicle is { } vehicle ? seen.CarriedBy(vehicle.SeenPose, vehicle._pose)
            : isPut ? Merge(_pose, last, seen)
            : _pose.CarriedBy(last, seen);
        var isOnTheWay = SceneObject.Host.Bodies.IsInStep && (pose.Position - _before.Position).LengthSquared < LongestWay * LongestWay;
        if (!isOnTheWay)
            _before = isPut ? Merge(_before, last, seen) : _before.CarriedBy(last, seen);
        if (!isOnTheWay && SceneObject.Host.Bodies.IsInStep)
            _ride.Reset();
        var way = new FlatPose(_way.Position + pose.Position - _pose.Position, _way.Angle + pose.Angle - _pose.Angle);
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

    private void Place(in FlatPose pose)
    {
        _placement.Put(pose);
        NoteCarrier();
    }

    private void NoteCarrier() => _carrierPutCount = RunningAbove?._putCount;
}
