namespace Stage;

/// <summary>A corner of a mesh.</summary>
/// <param name="position">In the mesh's own space.</param>
/// <param name="uv">Share of the texture, (0, 0) being its lower left.</param>
public struct MeshVertex(Vector3 position, Vector2 uv = default)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;

    /// <summary>A second place in a texture, which shaders know as <c>share</c>.</summary>
    public Vector2 SecondUv;

    /// <summary>Multiplied with the picture, alpha included.</summary>
    public Color32 Color = new(255, 255, 255);

    /// <summary>The way straight out of the surface; see <see cref="Mesh.FindNormals"/>.</summary>
    public Vector3 Normal;

    /// <summary>Its color under a premultiplied tint, premultiplied too.</summary>
    internal readonly Color32 Under(Color32 tint)
    {
        if (Color == new Color32(255, 255, 255))
            return tint;
        const int Whole = 255 * 255;
        return new Color32(
            (byte)(Color.R * Color.A * tint.R / Whole),
            (byte)(Color.G * Color.A * tint.G / Whole),
            (byte)(Color.B * Color.A * tint.B / Whole),
            (byte)(Color.A * tint.A / 255));
    }
}
