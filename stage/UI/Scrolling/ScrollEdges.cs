namespace Stage;

/// <summary>How a scroll view holds its content at the ends.</summary>
public enum ScrollEdges
{
    /// <summary>Not at all.</summary>
    Free,

    /// <summary>It gives way and springs back.</summary>
    Elastic,

    Clamped,
}
