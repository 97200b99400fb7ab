namespace Playhouse.Games.ColoringBook;

/// <summary>Lays the lines of a page over its paint. That takes less time than drawing both and reading them back.</summary>
internal static class PagePicture
{
    /// <param name="lines">As large as the paint; null for a blank page.</param>
    public static Bitmap Make(Bitmap paint, Bitmap? lines)
    {
        var picture = Bitmap.Of(paint);
        if (lines != null)
            Cover(picture.Edit(), lines.Pixels);
        return picture;
    }

    private static void Cover(Span<Color32> paint, ReadOnlySpan<Color32> lines)
    {
        for (var i = 0; i < lines.Length; i++)
            if (lines[i] is { A: > 0 } line)
                paint[i] = new Color32(Mix(paint[i].R, line.R, line.A), Mix(paint[i].G, line.G, line.A), Mix(paint[i].B, line.B, line.A));
    }

    private static byte Mix(int below, int above, int alpha) => (byte)(below + (above - below) * alpha / 255);
}
