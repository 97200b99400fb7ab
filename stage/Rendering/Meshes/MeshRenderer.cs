namespace Stage;

/// <summary>
/// A mesh in the world. Its triangles are drawn in their order, unless the camera <see cref="Camera.HasDepth"/> and its materials write it.
/// </summary>
public sealed class MeshRenderer : Renderer
{
    /// <summary>Null shows nothing.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>Null for the materials' own pictures, or plain color.</summary>
    public Texture? Texture { get; set; }

    /// <summary>One for each part; parts without one take <see cref="Renderer.Material"/>.</summary>
    public Material?[] Materials { get; set; } = [];

    /// <summary>Null shows it evenly bright. The mesh needs normals, see <see cref="Mesh.FindNormals"/>.</summary>
    public Light? Light { get; set; }

    public override Bounds WorldBounds => Transform.World.Box(Mesh?.Bounds ?? default);

    internal override int Queue => Materials is [{ } first, ..] ? first.Queue : base.Queue;

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Mesh != null && tint != default)
            painter.Mesh(Mesh, Materials, Material, Texture, Transform.World, tint, Light);
    }
}
