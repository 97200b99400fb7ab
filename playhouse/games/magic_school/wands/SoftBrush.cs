namespace Playhouse.Games.MagicSchool;

/// <summary>A round brush. Only its rim is soft, so that the line is smooth and full.</summary>
internal static class SoftBrush
{
    /// <summary>The width of the line, in pixels.</summary>
    private const int Width = 64;

    /// <summary>Pixels from clear to full.</summary>
    private const float Rim = 3;

    public static Bitmap Make()
    {
        var brush = new Bitmap(Width, Width);
        var middle = new Vector2(Width, Width) / 2;
        for (var y = 0; y < Width; y++)
            for (var x = 0; x < Width; x++)
            {
                var toRim = Width / 2f - Vector2.Distance((x + 0.5f, y + 0.5f), middle);
                brush[x, y] = Color.White.WithAlpha(Calc.Clamp01(toRim / Rim));
            }
        return brush;
    }
}
