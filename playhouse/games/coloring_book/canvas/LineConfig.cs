namespace Playhouse.Games.ColoringBook;

/// <summary>
/// What the next strokes are made with. Tools and the items of their strips write it; strokes under way keep what they began with.
/// </summary>
internal sealed class LineConfig
{
    public CanvasBrush Brush { get; set; } = new PaintBrush();

    public Color Color { get; set; } = Color.White;

    /// <summary>The size of the brush, or of a sticker, as a factor.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>The chosen pattern or sticker.</summary>
    public Sprite? Texture { get; set; }
}
