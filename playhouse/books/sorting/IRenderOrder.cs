namespace Playhouse.Books;

/// <summary>Takes part in the one order from back to front in which a book is drawn.</summary>
public interface IRenderOrder
{
    /// <summary>What it asks for.</summary>
    int VirtualRenderOrder { get; }

    /// <summary>What it asked for last.</summary>
    int SortingOrder { get; set; }

    /// <summary>What it got: higher ones lie on top.</summary>
    int RendererSortingOrder { get; set; }
}
