namespace Stage;

/// <summary>A mesh in the world. It has no depth of its own: its triangles are drawn in their order.</summary>
public sealed class MeshRenderer : Renderer
{
    /// <summary>Null shows nothing.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>Null for the materials' own pictures, or plain colour.</summary>
    public Texture? Texture { get; set; }

    /// <summary>One for each part; parts without one take <see cref="Renderer.Material"/>.</summary>
    public Material?[] Materials { get; set; } = [];

    public override Bounds WorldBounds => Transform.World.Box(Mesh?.Bounds ?? default);

    internal override int Queue => Materials is [{ } first, ..] ? first.Queue : base.Queue;

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Mesh != null && tint != default)
            painter.Mesh(Mesh, Materials, Material, Texture, Transform.World, tint);
    }
}
