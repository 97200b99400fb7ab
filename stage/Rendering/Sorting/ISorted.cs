namespace Stage;

/// <summary>Something with its own place in the order of drawing: a renderer, a group, a canvas.</summary>
public interface ISorted
{
    /// <summary>Higher ones are drawn over lower ones.</summary>
    int Order { get; set; }

    /// <summary>Name of the sorting layer, which counts before <see cref="Order"/>.</summary>
    string SortingLayer { get; set; }

    /// <summary>The same layer as a number; see <see cref="SortingLayers"/>.</summary>
    int SortingLayerId { get; set; }
}
