namespace Playhouse.Games.Boats;

/// <summary>Place, rotation and size of something in its parent.</summary>
internal readonly record struct LocalPose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static LocalPose Of(Transform thing) => new(thing.LocalPosition, thing.LocalRotation, thing.Scale);

    public void ApplyTo(Transform thing) => (thing.LocalPosition, thing.LocalRotation, thing.Scale) = (Position, Rotation, Scale);
}
