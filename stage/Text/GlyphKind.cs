namespace Stage;

internal enum GlyphKind : byte
{
    Letter,

    /// <summary>A line may end behind it, and then doesn't count it.</summary>
    Space,

    /// <summary>A line may end behind it.</summary>
    Hyphen,

    /// <summary>A line does end here; nothing is drawn.</summary>
    NewLine,
}
