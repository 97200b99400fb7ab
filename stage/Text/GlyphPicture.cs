namespace Stage;

/// <summary>A drawn glyph.</summary>
/// <param name="Texture">Null for glyphs without a shape.</param>
/// <param name="Source">In the texture's pixels, y up from its lower edge.</param>
/// <param name="Left">From the pen to its left side, in whole pixels.</param>
/// <param name="Bottom">From the baseline up to its lower side; mostly 0 or below.</param>
internal readonly record struct GlyphPicture(Texture? Texture, Rect Source, int Left, int Bottom);
