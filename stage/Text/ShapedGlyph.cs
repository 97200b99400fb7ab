namespace Stage;

/// <summary>A glyph of a text, before the text has a size. Its measures are shares of the font size.</summary>
internal struct ShapedGlyph
{
    public ushort Id;

    /// <summary>Index of the <see cref="TextSpan"/> that tells its color and size.</summary>
    public ushort Span;

    public GlyphKind Kind;

    /// <summary>Odd where the text runs to the left, see <see cref="BidiText"/>.</summary>
    public byte Level;

    /// <summary>The character that it stands for, or the first of several.</summary>
    public char Character;

    /// <summary>Index of that character in the text.</summary>
    public int Start;

    /// <summary>How far it is from its own start to that of the next glyph.</summary>
    public float Advance;

    /// <summary>Moves it away from the pen, as accents need.</summary>
    public float X;
    public float Y;
}
