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
        using var dots = new Bitmap(width, height);
        var scale = path.Length == 0 ? 1 : picture.WorldScale.X;
        var count = Math.Max(1, (int)MathF.Round(path.Length / scale * Screen.PixelsPerUnit / Distance));
        for (var i = 0; i < count; i++)
        {
            var place = picture.ToLocal(path.At((float)i / count)) * Screen.PixelsPerUnit;
            AddDot(dots, (place.X + width / 2f, place.Y + height / 2f));
        }
        return new Texture(dots);
    }

    private static void AddDot(Bitmap dots, Vector2 middle)
    {
        var area = new PaintedArea(
            (int)(middle.X - Radius), (int)(middle.Y - Radius), (int)(middle.X + Radius) + 2, (int)(middle.Y + Radius) + 2).Within(dots.Width, dots.Height);
        for (var y = area.Bottom; y < area.Top; y++)
            for (var x = area.Left; x < area.Right; x++)
                if (Radius + 0.5f - Vector2.Distance((x + 0.5f, y + 0.5f), middle) is > 0 and var alpha)
                    dots[x, y] = Color.White.WithAlpha(Calc.Clamp01(alpha));
    }
}
