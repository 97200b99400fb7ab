namespace Stage;

/// <summary>Whether a new size asks for a new layout.</summary>
internal enum LayoutMark
{
    Needed,

    /// <summary>The layout itself sets the size.</summary>
    None,
}
