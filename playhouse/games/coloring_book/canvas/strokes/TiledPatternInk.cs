namespace Playhouse.Games.ColoringBook;

/// <summary>A pattern that lies all over the page. Where it is clear, it leaves what is there.</summary>
internal sealed class TiledPatternInk(Bitmap tile) : Ink(default)
{
    private readonly bool _isOpaque = IsOpaque(tile);

    public override void Soak(int x, int y, Span<int> pressure)
    {
        if (_isOpaque)
            return;
        for (var i = 0; i < pressure.Length; i++)
            pressure[i] = pressure[i] * ColorAt(x + i, y).A / 255;
    }

    public override Color32 ColorAt(int x, int y) => tile.Pixels[y % tile.Height * tile.Width + x % tile.Width];

    /// <summary>Whether all pixels are opaque. A picture from an atlas may be so and not say it.</summary>
    private static bool IsOpaque(Bitmap tile)
    {
        foreach (var pixel in tile.Pixels)
            if (pixel.A < 255)
                return false;
        return true;
    }
}
