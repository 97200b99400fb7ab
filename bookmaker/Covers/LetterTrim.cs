namespace Bookmaker;

/// <summary>What adorns the letters of a title.</summary>
public enum LetterTrim
{
    None,

    /// <summary>Lies on top of each letter.</summary>
    Snow,

    /// <summary>A seam along the edge, as if the letters were of cloth.</summary>
    Stitches,
}
