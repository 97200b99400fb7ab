namespace Stage;

/// <summary>How a scroll view holds its content at the ends.</summary>
public enum ScrollEdges
{
    /// <summary>Content may leave the view.</summary>
    Free,

    /// <summary>It gives way and springs back.</summary>
    Elastic,

    Clamped,
}
