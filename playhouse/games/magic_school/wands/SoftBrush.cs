namespace Playhouse.Games.MagicSchool;

/// <summary>A round brush. Only its rim is soft, so that the line is smooth and full.</summary>
internal static class SoftBrush
{
    /// <summary>Pixels from clear to full.</summary>
    private const float Rim = 3;

    /// <param name="width">In pixels, as the line's.</param>
    public static Bitmap Make(int width = 64)
    {
        var brush = new Bitmap(width, width);
        var middle = new Vector2(width, width) / 2;
        for (var y = 0; y < width; y++)
            for (var x = 0; x < width; x++)
            {
                var toRim = width / 2f - Vector2.Distance((x + 0.5f, y + 0.5f), middle);
                brush[x, y] = Color.White.WithAlpha(Calc.Clamp01(toRim / Rim));
            }
        return brush;
    }
}
