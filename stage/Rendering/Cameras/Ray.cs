namespace Stage;

/// <summary>A straight line from a point on.</summary>
/// <param name="Direction">Of length 1.</param>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Where it reaches this z; its origin when it never does.</summary>
    public Vector3 AtDepth(float z) => Direction.Z == 0 ? Origin : At((z - Origin.Z) / Direction.Z);
}
