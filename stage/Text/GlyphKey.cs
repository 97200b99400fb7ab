namespace Stage;

/// <summary>A glyph as it is drawn.</summary>
/// <param name="Size">In quarters of a pixel.</param>
/// <param name="Shift">How far right of a whole pixel it begins, in quarters.</param>
/// <param name="Outline">0 for the glyph itself; otherwise the width of the outline around it, in quarters of a pixel.</param>
internal readonly record struct GlyphKey(FontFace Font, ushort Id, ushort Size, byte Shift, ushort Outline = 0);
