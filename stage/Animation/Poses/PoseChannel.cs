namespace Stage;

/// <summary>The numbers that a clip can change of a part, in the order in which a <see cref="Pose"/> keeps them.</summary>
internal enum PoseChannel
{
    X,
    Y,
    Turn,
    ScaleX,
    ScaleY,
    Red,
    Green,
    Blue,
    Alpha,
}
