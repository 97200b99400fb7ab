namespace Stage;

/// <summary>
/// A mesh on a rectangle, in its pixels, counted from the pivot. Who builds it to the rectangle's size listens to
/// <see cref="LayoutRect.Resized"/>.
/// </summary>
public class MeshImage : UiElement
{
    /// <summary>Null shows nothing.</summary>
    public Mesh? Mesh { get; set; }

    /// <summary>Null for the materials' own pictures, or plain color.</summary>
    public Texture? Texture { get; set; }

    /// <summary>One for each part; parts without one take <see cref="Renderer.Material"/>.</summary>
    public Material?[] Materials { get; set; } = [];

    /// <summary>Around the mesh, which may be larger than the rectangle.</summary>
    public override Bounds WorldBounds => Mesh == null ? base.WorldBounds : PixelSpace.Box(Mesh.Bounds);

    internal override int Queue => Materials is [{ } first, ..] ? first.Queue : base.Queue;

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Mesh != null && tint != default)
            painter.Mesh(Mesh, Materials, Material, Texture, PixelSpace, tint);
    }
}
