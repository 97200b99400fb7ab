namespace Stage;

/// <summary>
/// Something visible, at its place in the one order of drawing: sorting layer, order, depth (farther first), then the tree.
/// Sprites, texts and interface elements are all renderers.
/// </summary>
public abstract class Renderer : Component
{
    /// <summary>Higher ones are drawn over lower ones.</summary>
    public int Order { get; set; }

    /// <summary>Name of the sorting layer, which counts before <see cref="Order"/>.</summary>
    public string SortingLayer { get; set; } = "Default";

    /// <summary>Null for the plain picture.</summary>
    public Material? Material { get; set; }

    /// <summary>What it covers in the world, for cameras to skip it and code to ask.</summary>
    public abstract Bounds WorldBounds { get; }

    /// <summary>Hands its quads or triangles to the painter; called for each camera that sees it.</summary>
    protected internal abstract void Paint(Painter painter);
}
