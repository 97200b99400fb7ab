namespace Stage;

/// <summary>A picture, or a part of one in an atlas, with the point that it stands and turns on.</summary>
public sealed class Sprite : Asset
{
    public Sprite(Texture texture) : this(texture, new Rect(0, 0, texture.Width, texture.Height)) { }

    public Sprite(Texture texture, Rect source)
    {
        Texture = texture;
        Source = source;
        Pivot = source.Size / 2;
    }

    public Texture Texture { get; }

    /// <summary>Its place in the texture, in the texture's pixels, y counted from the texture's lower edge.</summary>
    public Rect Source { get; }

    /// <summary>The point that it stands and turns on, in pixels from the lower left of <see cref="Source"/>. It may lie outside.</summary>
    public Vector2 Pivot { get; init; }

    public float PixelsPerUnit { get; init; } = Screen.PixelsPerUnit;

    /// <summary>Widths of the sides that keep their size when the sprite is stretched: left, bottom, right, top, in pixels.</summary>
    public Vector4 Border { get; init; }

    /// <summary>
    /// Closed lines around what is opaque, in world units from the pivot; a line inside another is the edge of a hole. Drawings
    /// from packs have them.
    /// </summary>
    public Vector2[][] Outline { get; init; } = [];

    /// <summary>Parts of <see cref="Source"/> through which nothing shows, in the texture's pixels. Only drawings have them.</summary>
    internal Rect[] Solid { get; init; } = [];

    /// <summary>The drawn rectangle around the pivot, in world units.</summary>
    public Rect Shape =>
        new(-Pivot.X / PixelsPerUnit, -Pivot.Y / PixelsPerUnit, Source.Width / PixelsPerUnit, Source.Height / PixelsPerUnit);

    /// <summary>Its size in logical pixels, as interface images show it.</summary>
    public Vector2 Size => Source.Size * (Screen.PixelsPerUnit / PixelsPerUnit);

    /// <summary>A copy that shows another picture, as large and with the same outline. The texture may be finer than its own.</summary>
    public Sprite Repainted(Texture texture)
    {
        var finer = texture.Width / Source.Width;
        return new Sprite(texture)
        {
            Name = Name,
            Pivot = Pivot * finer,
            PixelsPerUnit = PixelsPerUnit * finer,
            Border = Border * finer,
            Outline = Outline,
        };
    }
}
