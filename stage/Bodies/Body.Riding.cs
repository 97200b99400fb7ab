namespace Stage;

// A body that nothing can push rides on the body above it. Its object goes along as every child does, and the solver follows that.
public sealed partial class Body
{
    private readonly Ride _ride;
    private bool _hadVehicle;

    /// <summary>The body that it rides on; none for a dynamic one, which only joints and contacts take along.</summary>
    private Body? Vehicle => IsDynamic ? null : RunningAbove;

    private Body? RunningAbove => _carrier.From(SceneObject.Parent) is { } above ? above.IsRunning ? above : above.RunningAbove : null;

    /// <summary>It rides on the other, or on what the other is jointed to: pushing its own car or wheel, it would drive itself.</summary>
    internal bool RidesOn(Body other)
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
            _before = _pose = _placement.Pose;
            MoveSolver();
        }
        _hadVehicle = hasVehicle;
    }

    /// <summary>The solver could only foresee the vehicle's way. Now that this is placed, it goes on by its own speed from there.</summary>
    private void EndRidingStep()
    {
        if (Kind == BodyKind.Kinematic && _speed != default)
        {
            var (position, angle) = _placement.Find();
            _placement.Put(new FlatPose(position + _speed.Velocity * HostClock.StepTime, angle + _speed.Spin * HostClock.StepTime));
        }
        _ride.EndStep();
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

    private FlatPose FindObject()
    {
        NoteCarrier();
        return _placement.Find();
    }

    /// <summary>Where a place of the last step is drawn: between two steps, the vehicle is still on its way there.</summary>
    private FlatPose AsSeen(in FlatPose pose) =>
        IsRunning && Vehicle is { } vehicle ? pose.CarriedBy(vehicle.Present, vehicle.SeenPose) : pose;
}
