namespace Stage;

// A body that nothing can push rides on the body above it. Its object goes along as every child does, and the solver follows that.
public sealed partial class Body
{
    private readonly LocalInterpolation _localInterpolation;
    private bool _hadVehicle;

    /// <summary>The body that it rides on; none for a dynamic one, which only joints and contacts take along.</summary>
    private Body? Vehicle => IsDynamic ? null : RunningAbove;

    private Body? RunningAbove => _carrier.From(SceneObject.Parent) is { } above ? above.IsRunning ? above : above.RunningAbove : null;

    /// <summary>It rides on the other, or on what the other is jointed to: pushing its own car or wheel, it would drive itself.</summary>
    internal bool IsCarriedBy(Body other)
    {
        for (var vehicle = Vehicle; vehicle != null; vehicle = vehicle.Vehicle)
            if (vehicle == other || vehicle._solver.IsJoinedTo(other._solver))
                return true;
        return false;
    }

    /// <summary>How fast a point is taken along by it and by all that it rides on, without what code moves them by.</summary>
    private (Vector2 Velocity, float Spin) SpeedAt(Vector2 point)
    {
        var (velocity, spin) = Kind == BodyKind.Kinematic ? _speed : (Velocity, _solver.AngularVelocity);
        var arm = point - (IsDynamic ? _solver.WorldCenter.ToStage() : _pose.Position);
        var carried = Vehicle?.SpeedAt(point) ?? default;
        return (velocity + new Vector2(-arm.Y, arm.X) * spin + carried.Velocity, spin + carried.Spin);
    }

    /// <summary>A vehicle that is switched off stays where it is drawn, short of its last step: so must what rode on it.</summary>
    private void NoticeEndOfRide()
    {
        var hasVehicle = Vehicle != null;
        if (_hadVehicle && !hasVehicle && !IsDynamic)
        {
            _before = _pose = _transformSync.Pose;
            MoveSolver();
        }
        _hadVehicle = hasVehicle;
    }

    /// <summary>The solver could only foresee the vehicle's way. Now that this is placed, it goes on by its own speed from there.</summary>
    private void EndRidingStep()
    {
        if (Kind == BodyKind.Kinematic && _speed != default)
        {
            var (position, angle) = _transformSync.Find();
            _transformSync.Put(new Pose2D(position + _speed.Velocity * HostClock.StepTime, angle + _speed.Spin * HostClock.StepTime));
        }
        _localInterpolation.EndStep();
        FollowObject();
    }

    private void FollowObject()
    {
        _pose = FindObject();
        if (_pose.IsNear(SolverPose, Rounding))
            return;
        MoveSolver();
        Wake();
    }

    private Pose2D FindObject()
    {
        NoteCarrier();
        return _transformSync.Find();
    }

    /// <summary>Where a place of the last step is drawn: between two steps, the vehicle is still on its way there.</summary>
    private Pose2D AsSeen(in Pose2D pose) =>
        IsRunning && Vehicle is { } vehicle ? pose.CarriedBy(vehicle.Present, vehicle.SeenPose) : pose;
}
