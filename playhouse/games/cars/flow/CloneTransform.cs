namespace Playhouse.Games.Cars;

/// <summary>Where an object stood, how it was turned and how large it was.</summary>
public sealed class CloneTransform(Transform original)
{
    public Vector3 Position { get; } = original.Position;

    public Quaternion Rotation { get; } = original.Rotation;

    public Vector3 LocalScale { get; } = original.Scale;

    public void Reset(Transform target)
    {
        target.Position = Position;
        target.Rotation = Rotation;
        target.Scale = LocalScale;
    }
}
