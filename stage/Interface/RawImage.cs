namespace Stage;

/// <summary>A texture on a rectangle: a painted canvas, a camera's picture, a pattern that scrolls.</summary>
public class RawImage : InterfaceElement
{
    /// <summary>Null shows nothing.</summary>
    public Texture? Texture
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ContentChanged();
        }
    }

    /// <summary>In shares of the texture, from its lower left; beyond 0 to 1 a repeating texture goes on.</summary>
    public Rect Source { get; set; } = new(0, 0, 1, 1);

    public override Vector2? OwnSize =>
        Texture == null ? null : new Vector2(Texture.Width * Source.Width, Texture.Height * Source.Height);

    private Rect SourcePixels => Texture == null ? default :
        new(Source.X * Texture.Width, Source.Y * Texture.Height, Source.Width * Texture.Width, Source.Height * Texture.Height);

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Texture != null && tint != default)
            painter.Quad(Material, Texture, PixelSpace, Rect.Shape, SourcePixels, tint);
    }
}
