namespace Playhouse.Books;

/// <summary>Asks for a place in the order of drawing on behalf of something that isn't a thing of the book.</summary>
/// <param name="band">Compares with the "render_order" of nodes.</param>
/// <param name="callback">Gets each place that it is given.</param>
public sealed class RenderOrder(int band, Action<int> callback) : IRenderOrder
{
    /// <summary>More than all nodes of a scene.</summary>
    internal const int Band = 1_000_000;

    public int VirtualRenderOrder => band * Band;

    public int SortingOrder { get; set; } = band * Band;

    public int RendererSortingOrder
    {
        get;
        set
        {
            field = value;
            callback(value);
        }
    }
}
