namespace Stage;

/// <summary>One line of a text, in pixels.</summary>
/// <param name="First">Index of its first glyph.</param>
/// <param name="End">Behind its last visible glyph.</param>
/// <param name="Ascent">From the baseline up to its top.</param>
internal readonly record struct TextLine(int First, int End, float Width, float Ascent, float Descent)
{
    /// <summary>From the baseline of the line above down to its own.</summary>
    public float DistanceFrom(in TextLine above, float lineSpacing) => (above.Descent + Ascent) * lineSpacing;
}
