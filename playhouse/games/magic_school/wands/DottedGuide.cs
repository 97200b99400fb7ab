namespace Playhouse.Games.MagicSchool;

/// <summary>Draws a closed path as a ring of white dots, which a shader tints.</summary>
internal static class DottedGuide
{
    /// <summary>In pixels, from one dot to the next; a little more or less, so that the ring closes.</summary>
    private const float Distance = 46;
    private const float Radius = 12;

    /// <param name="picture">The object in whose middle the picture will lie, with 100 pixels a unit.</param>
    public static Texture Make(CurvedPath path, Transform picture, int width, int height)
    {
        // As textures want them: the top row first, and white premultiplied with its alpha is the alpha, four times.
        var pixels = new byte[width * height * 4];
        var length = path.Length / picture.WorldScale.X * Screen.PixelsPerUnit;
        var count = Math.Max(1, (int)MathF.Round(length / Distance));
        for (var i = 0; i < count; i++)
        {
            var place = picture.ToLocal(path.At((float)i / count)) * Screen.PixelsPerUnit;
            AddDot(pixels, width, height, (width / 2f + place.X, height / 2f - place.Y));
        }
        return new Texture(width, height, pixels);
    }

    private static void AddDot(byte[] pixels, int width, int height, Vector2 middle)
    {
        const int Size = 2 * (int)Radius + 2;
        var (left, top) = ((int)(middle.X - Radius), (int)(middle.Y - Radius));
        var area = new PixelArea(left, top, left + Size, top + Size).Intersect(new PixelArea(0, 0, width, height));
        for (var y = area.Bottom; y < area.Top; y++)
            for (var x = area.Left; x < area.Right; x++)
            {
                var alpha = Calc.Clamp01(Radius + 0.5f - Vector2.Distance((x + 0.5f, y + 0.5f), middle));
                if (alpha > 0)
                    pixels.AsSpan((y * width + x) * 4, 4).Fill((byte)(alpha * 255));
            }
    }
}
