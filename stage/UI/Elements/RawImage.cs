namespace Stage;

/// <summary>A texture on a rectangle: a painted canvas, a camera's picture, a pattern that scrolls.</summary>
public class RawImage : UiElement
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

    protected internal override void Paint(Painter painter)
    {
        var tint = Tint;
        if (Texture == null || tint == default)
            return;
        var (width, height) = (Texture.Width, Texture.Height);
        var pixels = new Rect(Source.X * width, Source.Y * height, Source.Width * width, Source.Height * height);
        painter.Quad(Material, Texture, PixelSpace, Rect.Shape, pixels, tint);
    }
}
