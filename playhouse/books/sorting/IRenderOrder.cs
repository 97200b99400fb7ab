namespace Playhouse.Books;

/// <summary>Takes part in the one order from back to front in which a book is drawn.</summary>
public interface IRenderOrder
{
    /// <summary>The order that it asks for.</summary>
    int VirtualRenderOrder { get; }

    /// <summary>The order that it asked for last.</summary>
    int SortingOrder { get; set; }

    /// <summary>The order that it was given. Higher ones lie on top.</summary>
    int RendererSortingOrder { get; set; }
}
