namespace Stage;

/// <summary>Moves a body's object to where the body is drawn, and notices when code has moved that object or one above it.</summary>
internal sealed class TransformSync(Body body)
{
    private Vector3 _position;
    private Quaternion _rotation;
    private Quaternion _tilt;
    private int _parentVersion;

    /// <summary>As it was last put or found.</summary>
    public Pose2D Pose { get; private set; }

    /// <summary>True when the object itself was moved since it was last put or found.</summary>
    public bool IsPut => Transform.LocalPosition != _position || Transform.LocalRotation != _rotation;

    /// <summary>True when something above the object was moved since it was last put or found.</summary>
    public bool IsCarried => ParentVersion != _parentVersion;

    private Transform Transform => body.Transform;

    private int ParentVersion => Transform.Parent?.Version ?? 0;

    public void Put(in Pose2D pose)
    {
        if (pose == Pose && !IsCarried)
            return;
        Transform.PositionAtRest = new Vector3(pose.Position.X, pose.Position.Y, Transform.PositionAtRest.Z);
        Transform.Rotation = Quaternion.AboutZ(pose.Angle * Calc.ToDegrees) * _tilt;
        Remember(pose);
    }

    /// <summary>Takes note of where it stands now, turned by less than half a turn since the last time.</summary>
    public Pose2D Find()
    {
        var pose = Pose2D.Of(Transform);
        pose = pose with { Angle = Pose.Angle + Pose2D.Way(Pose.Angle, pose.Angle) };
        var rotation = Transform.Rotation;
        _tilt = rotation is { X: 0, Y: 0 } ? Quaternion.Identity : Quaternion.AboutZ(-pose.Angle * Calc.ToDegrees) * rotation;
        Remember(pose);
        return pose;
    }

    private void Remember(in Pose2D pose)
    {
        Pose = pose;
        _position = Transform.LocalPosition;
        _rotation = Transform.LocalRotation;
        _parentVersion = ParentVersion;
    }
}
