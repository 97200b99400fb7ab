namespace Stage;

// Where it is. In the physics steps its object stands where the solver has it; in between it is drawn on its way from one
// step to the next. Whatever code does to the object meanwhile counts.
public sealed partial class Body
{
    // As far as the solver moves anything in a step; what goes farther was put there.
    private const float LongestWay = 2;

    // Moves by less are the rounding of what was written before.
    private const float Rounding = 1e-4f;

    private FlatPose _before;
    private FlatPose _pose;
    private FlatPose _shown;
    private Vector3 _writtenPosition;
    private Quaternion _writtenRotation;
    private Quaternion _tilt;
    private int _parentVersion;
    private FlatPose _ownWay;
    private bool _wasPut;
    private Nearest<Body> _carrier;
    private int _putCount;
    private int? _carrierPutCount;

    /// <summary>Where it really is; its object may still be drawn on the way there.</summary>
    [NotCopied]
    public Vector2 Position
    {
        get => Present.Position;
        set => Transform.Position = new Vector3(value.X, value.Y, Transform.Position.Z);
    }

    /// <summary>In degrees, -180 to 180, positive to the left.</summary>
    [NotCopied]
    public float Angle
    {
        get => FlatPose.Way(0, Present.Angle) * Calc.ToDegrees;
        set => Transform.Rotation = Quaternion.AboutZ(value - FlatPose.Of(Transform).Angle * Calc.ToDegrees) * Transform.Rotation;
    }

    /// <summary>Contacts may move it. What floats, and gets about only because code puts it from place to place, keeps to that.</summary>
    internal bool CanBePushed => IsDynamic && !(_wasPut && GravityFactor == 0 && Velocity == Vector2.Zero);

    /// <summary>Where its object stands.</summary>
    internal FlatPose SeenPose => IsRunning ? _shown : FlatPose.Of(Transform);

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
        var carrier = _carrier.From(SceneObject.Parent);
        carrier?.Adopt();
        var isPut = Transform.LocalPosition != _writtenPosition || Transform.LocalRotation != _writtenRotation;
        if (!isPut && ParentVersion == _parentVersion)
            return;
        // Put somewhere as a whole, a car and its wheels are both there at once; what only scrolls along stays on its way.
        isPut |= carrier?._putCount != _carrierPutCount;
        var seen = FlatPose.Of(Transform);
        seen = seen with { Angle = _shown.Angle + FlatPose.Way(_shown.Angle, seen.Angle) };
        if (isPut)
            MoveTo(Merge(_pose, seen), Merge(_before, seen));
        else
            MoveTo(_pose.CarriedBy(_shown, seen), _before.CarriedBy(_shown, seen));
        _wasPut |= isPut;
        _putCount += isPut ? 1 : 0;
        Note(seen);
    }

    /// <summary>A physics step begins: its object stands where the solver has it.</summary>
    internal void BeginStep()
    {
        _before = _pose;
        Place(_pose);
    }

    internal void BeforeSolving()
    {
        if (!_isWeighed)
            Weigh();
        if (Kind == BodyKind.Static)
            return;
        if (_ownWay != default)
        {
            _solver.LinearVelocity += (_ownWay.Position / HostClock.StepTime).ToSolver();
            _solver.AngularVelocity += _ownWay.Angle / HostClock.StepTime;
        }
        if (IsDynamic && _solver is { IgnoreGravity: true, Awake: true } && !Frozen.HasFlag(BodyAxes.Y) && GravityFactor != 0)
            _solver.ApplyForce(new(0, BodyWorld.Gravity * GravityFactor * Mass));
    }

    internal void AfterSolving()
    {
        _wasPut = false;
        if (Kind == BodyKind.Static)
            return;
        if (_ownWay != default)
        {
            _solver.LinearVelocity -= (_ownWay.Position / HostClock.StepTime).ToSolver();
            _solver.AngularVelocity -= _ownWay.Angle / HostClock.StepTime;
            _ownWay = default;
        }
        if (IsDynamic && (Frozen & (BodyAxes.X | BodyAxes.Y)) != 0)
            HoldFrozen();
        _pose = new FlatPose(_solver.Position.ToStage(), _solver.Rotation);
        Place(_pose);
    }

    /// <summary>Between two steps.</summary>
    /// <param name="share">Of the way from the last but one to the last.</param>
    internal void Show(float share) => Place(_before == _pose ? _pose : FlatPose.Blend(_before, _pose, share));

    private int ParentVersion => Transform.Parent?.Version ?? 0;

    private void BeginAt(in FlatPose pose)
    {
        _before = _pose = pose;
        Note(pose);
        MoveSolver();
    }

    /// <summary>What code left alone stays as the solver has it, not as it was drawn.</summary>
    private FlatPose Merge(in FlatPose own, in FlatPose seen)
    {
        return new FlatPose(
            (Pick(own.Position.X, _shown.Position.X, seen.Position.X), Pick(own.Position.Y, _shown.Position.Y, seen.Position.Y)),
            Pick(own.Angle, _shown.Angle, seen.Angle));

        static float Pick(float own, float shown, float seen) => MathF.Abs(seen - shown) < Rounding ? own : seen;
    }

    private void MoveTo(in FlatPose pose, in FlatPose before)
    {
        if (pose == _pose)
            return;
        var way = new FlatPose(pose.Position - _pose.Position, pose.Angle - _pose.Angle);
        var isStep = SceneObject.Host.Bodies.IsInStep && (pose.Position - _before.Position).LengthSquared < LongestWay * LongestWay;
        if (!isStep)
            _before = before;
        _pose = pose;
        // Moved from step to step it pushes what it meets, and carries what stands on it.
        if (isStep && Kind == BodyKind.Kinematic)
        {
            _ownWay = new FlatPose(_ownWay.Position + way.Position, _ownWay.Angle + way.Angle);
            _solver.Awake = true;
        }
        else
        {
            MoveSolver();
        }
    }

    private void MoveSolver()
    {
        _ownWay = default;
        _solver.SetTransform(_pose.Position.ToSolver(), _pose.Angle);
        _solver.Stir();
    }

    private void HoldFrozen()
    {
        var (position, velocity) = (_solver.Position, _solver.LinearVelocity);
        if (Frozen.HasFlag(BodyAxes.X))
            (position.X, velocity.X) = (_pose.Position.X, 0);
        if (Frozen.HasFlag(BodyAxes.Y))
            (position.Y, velocity.Y) = (_pose.Position.Y, 0);
        _solver.SetTransformIgnoreContacts(ref position, _solver.Rotation);
        _solver.LinearVelocity = velocity;
    }

    private void Place(in FlatPose pose)
    {
        if (pose == _shown && ParentVersion == _parentVersion)
            return;
        Transform.Position = new Vector3(pose.Position.X, pose.Position.Y, Transform.Position.Z);
        Transform.Rotation = Quaternion.AboutZ(pose.Angle * Calc.ToDegrees) * _tilt;
        Remember(pose);
    }

    /// <summary>Code has put the object there.</summary>
    private void Note(in FlatPose pose)
    {
        var rotation = Transform.Rotation;
        _tilt = rotation is { X: 0, Y: 0 } ? Quaternion.Identity : Quaternion.AboutZ(-pose.Angle * Calc.ToDegrees) * rotation;
        Remember(pose);
    }

    private void Remember(in FlatPose pose)
    {
        _shown = pose;
        (_writtenPosition, _writtenRotation) = (Transform.LocalPosition, Transform.LocalRotation);
        _parentVersion = ParentVersion;
        _carrierPutCount = _carrier.From(SceneObject.Parent)?._putCount;
    }
}
