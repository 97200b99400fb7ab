namespace Playhouse.Games.ColoringBook;

/// <summary>Lays the lines of a page between its paint and its stickers. That takes less time than drawing and reading back.</summary>
internal static class PagePicture
{
    /// <param name="lines">As large as the paint; null for none.</param>
    public static Bitmap Make(Bitmap paint, Bitmap? lines = null)
    {
        var picture = new Bitmap(paint.Width, paint.Height) { IsOpaque = true };
        Lay(lines == null ? default : lines.Pixels, paint.Pixels, picture.Edit());
        return picture;
    }

    private static void Lay(ReadOnlySpan<Color32> lines, ReadOnlySpan<Color32> paint, Span<Color32> picture)
    {
        for (var i = 0; i < picture.Length; i++)
            picture[i] = i < lines.Length && lines[i] is { A: > 0 } line ? Cover(paint[i], line) : paint[i] with { A = 255 };
    }

    private static Color32 Cover(Color32 paint, Color32 line)
    {
        // The alpha of the paint tells how much of it lies under the lines.
        var alpha = line.A * paint.A / 255;
        return new Color32(Mix(paint.R, line.R, alpha), Mix(paint.G, line.G, alpha), Mix(paint.B, line.B, alpha));
    }

    private static byte Mix(int below, int above, int alpha) => (byte)(below + (above - below) * alpha / 255);
}
