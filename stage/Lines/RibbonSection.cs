namespace Stage;

/// <summary>A cut across a ribbon.</summary>
/// <param name="Half">Half of its width.</param>
/// <param name="Left">The way to its left edge, in halves of its width.</param>
/// <param name="Right">The same to its right edge.</param>
internal readonly record struct RibbonSection(RibbonPoint Middle, float Half, Vector2 Left, Vector2 Right)
{
    /// <summary>How much of the picture's left half it shows; less than all in narrow corners.</summary>
    public float LeftShare { get; init; } = 1;

    public float RightShare { get; init; } = 1;
}
