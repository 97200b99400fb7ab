/*
 * Holds a brush picture as rows of pixels in one array, made from a sprite, as a disc, or by
 * turning or scaling another picture. The Take methods first resize this object and then write
 * each pixel within Width times Height, so an instance can be reused. Their source must be a
 * different object, because resizing and writing would spoil what is still to be read.
 */
namespace Playhouse.Painting;

/// <summary>The pixels of a brush, the lowest row first.</summary>
public sealed class PixelsData
{
    public PixelsData() : this([], 0, 0) { }

    public PixelsData(Color32[] pixels, int width, int height)
    {
        Pixels = pixels;
        Width = width;
        Height = height;
    }

    /// <summary>May be longer than the picture: what is turned and scaled again and again keeps its memory.</summary>
    public Color32[] Pixels { get; private set; }

    public int Width { get; private set; }
    public int Height { get; private set; }

    public ReadOnlySpan<Color32> Row(int y) => Pixels.AsSpan(y * Width, Width);

    internal static PixelsData Of(Sprite sprite)
    {
        // The pixels are copied, as the bitmap is disposed on return.
        using var picture = Bitmap.Of(sprite);
        return new PixelsData(picture.Pixels.ToArray(), picture.Width, picture.Height);
    }

    /// <summary>
    /// A radius of zero or less gives an empty picture. The comparison is strict: radius 1 makes 2
    /// by 2 pixels with only (1, 1) colored, radius 2 a block of 3 by 3 within 4 by 4.
    /// </summary>
    internal static PixelsData Disc(int radius, Color32 color)
    {
        var size = 2 * Math.Max(0, radius);
        var disc = new PixelsData(new Color32[size * size], size, size);
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
                if ((x - radius) * (x - radius) + (y - radius) * (y - radius) < radius * radius)
                    disc.Pixels[y * size + x] = color;
        return disc;
    }

    /// <summary>Becomes another picture, turned about its middle by an angle in radians.</summary>
    internal void TakeTurned(PixelsData source, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle);
        // Measured between the middles of the outer pixels: at angle 0, 11 by 5 becomes 10 by 4,
        // sampled from (0.5, 0.5) on.
        float halfWidth = (source.Width - 1) / 2f, halfHeight = (source.Height - 1) / 2f;
        Resize(
            LongerSpan(halfWidth * cos, halfHeight * sin),
            LongerSpan(halfHeight * cos, halfWidth * sin));

        // The source point for the new pixel (0, 0), chosen so that both middles coincide. Going
        // from each new pixel back to the source leaves no holes.
        var left = source.Width / 2f - Width / 2f * cos - Height / 2f * sin;
        var bottom = source.Height / 2f + Width / 2f * sin - Height / 2f * cos;
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                Pixels[y * Width + x] = source.Sample(left + x * cos + y * sin, bottom + y * cos - x * sin);
    }

    /// <summary>Becomes another picture, smaller by a factor.</summary>
    internal void TakeScaled(PixelsData source, float rate)
    {
        Resize((int)MathF.Ceiling(source.Width * rate), (int)MathF.Ceiling(source.Height * rate));
        for (var y = 0; y < Height; y++)
        {
            // At rate 0.5, five rows become three, taken from rows 0, 2 and 4. Rounding up can
            // pass the end, hence the limit: at rate 0.4, three rows become two, and the second
            // would ask for row 3.
            var row = source.Row(Math.Min((int)MathF.Ceiling(y / rate), source.Height - 1));
            for (var x = 0; x < Width; x++)
                Pixels[y * Width + x] = row[Math.Min((int)MathF.Ceiling(x / rate), source.Width - 1)];
        }
    }

    /// <summary>Between opposite corners, of which two pairs lie differently in a turned picture.</summary>
    private static int LongerSpan(float along, float across) =>
        (int)MathF.Ceiling(2 * MathF.Max(MathF.Abs(along + across), MathF.Abs(along - across)));

    private void Resize(int width, int height)
    {
        (Width, Height) = (width, height);
        // The array only grows, so its length says nothing about the picture's size.
        if (Pixels.Length < width * height)
            Pixels = new Color32[width * height];
    }

    /// <summary>Mixed from the four pixels around; clear outside.</summary>
    private Color32 Sample(float x, float y)
    {
        if (x < 0 || y < 0 || x >= Width || y >= Height)
            return default;
        // Truncating rounds down here, as negative values have already returned. At the last
        // column or row, the neighbor is the pixel itself.
        int left = (int)x, bottom = (int)y;
        int right = Math.Min(left + 1, Width - 1), top = Math.Min(bottom + 1, Height - 1);
        float toRight = x - left, toTop = y - bottom;
        Color32 a = Pixels[bottom * Width + left], b = Pixels[bottom * Width + right];
        Color32 c = Pixels[top * Width + left], d = Pixels[top * Width + right];
        return new Color32(Mix(a.R, b.R, c.R, d.R), Mix(a.G, b.G, c.G, d.G), Mix(a.B, b.B, c.B, d.B), Mix(a.A, b.A, c.A, d.A));

        byte Mix(byte a, byte b, byte c, byte d) =>
            (byte)((1 - toTop) * ((1 - toRight) * a + toRight * b) + toTop * ((1 - toRight) * c + toRight * d));
    }
}
