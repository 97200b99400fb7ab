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
        {
            picture[i] = paint[i] with { A = 255 };
            // The alpha of the paint tells how much of it lies under the lines.
            if (i < lines.Length && lines[i] is { A: > 0 } line)
                Ink.Lay(ref picture[i], line, line.A * paint[i].A / 255);
        }
    }
}
