namespace Stage;

/// <summary>Falls evenly on a mesh, whose vertices tell by their normals how much of it they get.</summary>
/// <param name="Direction">Where it goes, in the world.</param>
/// <param name="Shade">How much darker a surface is that turns away from it, from 0 to 1.</param>
public sealed record Light(Vector3 Direction, float Shade)
{
    private readonly Vector3 _source = -Direction.Normalized;

    /// <summary>The tint in this light.</summary>
    internal Color32 On(Color32 tint, Vector3 normal)
    {
        var share = 1 - Shade * (1 - MathF.Max(Vector3.Dot(normal.Normalized, _source), 0));
        return tint with { R = (byte)(tint.R * share), G = (byte)(tint.G * share), B = (byte)(tint.B * share) };
    }
}
