namespace Stage;

/// <summary>A glyph at its place.</summary>
internal struct TextQuad
{
    public Texture Texture;
    public Rect Source;

    /// <summary>Where it is drawn, in the label's pixels.</summary>
    public Rect Shape;

    /// <summary>Null for the label's color.</summary>
    public Color? Color;

    /// <summary>Index of its <see cref="TextLetter"/>.</summary>
    public int Letter;
}
