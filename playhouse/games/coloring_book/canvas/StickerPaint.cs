namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Stickers lie over the lines of a page, all other paint under them. Paint is always opaque, so its alpha is free to tell how much of a
/// pixel lies under the lines: 255 for paint, 0 for a sticker, and what is between on soft edges. Steps back keep it by themselves.
/// </summary>
internal static class StickerPaint
{
    public const byte Under = 255;

    private static readonly (int Right, int Up)[] _sides = [(-1, 0), (1, 0), (0, -1), (0, 1)];

    /// <summary>How much lies under the lines where something fine is drawn: it decorates a sticker, and only white rubs it away.</summary>
    /// <param name="before">How much of the pixel did so far.</param>
    public static byte Decorate(Color32 paint, byte before) => paint == (Color32)Color.White ? Under : before;

    /// <summary>As a file: there the alpha only counts in a picture that isn't called opaque.</summary>
    public static Bitmap ToPicture(Bitmap paint) => HasStickers(paint) ? Copy(paint, isOpaque: false) : paint;

    /// <summary>To be painted and shown.</summary>
    public static Bitmap FromPicture(Bitmap picture) => picture.IsOpaque ? picture : Copy(picture, isOpaque: true);

    /// <summary>The stickers alone, to lie over the lines; null when there are none.</summary>
    public static Bitmap? PickStickers(Bitmap paint)
    {
        if (!HasStickers(paint))
            return null;
        var stickers = Copy(paint, isOpaque: false);
        foreach (ref var pixel in stickers.Edit())
            pixel.A = (byte)(Under - pixel.A);
        return stickers;
    }

    public static bool IsAt(Bitmap paint, int x, int y) => paint[x, y].A != Under;

    /// <summary>From a sticker straight to the nearest pixel beside it; the same pixel when there is none.</summary>
    public static (int X, int Y) StepOff(Bitmap paint, int x, int y)
    {
        for (var way = 0; way < Math.Max(paint.Width, paint.Height); way++)
            foreach (var (right, up) in _sides)
            {
                int column = x + right * way, row = y + up * way;
                if (column >= 0 && column < paint.Width && row >= 0 && row < paint.Height && !IsAt(paint, column, row))
                    return (column, row);
            }
        return (x, y);
    }

    /// <summary>What a pixel becomes when a colour flows in behind it: a sticker stays, and lets it through at its soft edge.</summary>
    public static Color32 FlowBehind(Bitmap paint, int x, int y, Color32 color)
    {
        var under = paint[x, y].A;
        if (under == 0)
            return paint[x, y];
        var sticker = MostCovered(paint, x, y);
        Ink.Lay(ref sticker, color, under);
        sticker.A = under;
        return sticker;
    }

    /// <summary>The sticker's own colour beside its edge, which nothing is mixed into.</summary>
    private static Color32 MostCovered(Bitmap paint, int x, int y)
    {
        var most = paint[x, y];
        for (var row = Math.Max(0, y - 1); row <= Math.Min(paint.Height - 1, y + 1); row++)
            for (var column = Math.Max(0, x - 1); column <= Math.Min(paint.Width - 1, x + 1); column++)
                if (paint[column, row].A < most.A)
                    most = paint[column, row];
        return most;
    }

    private static bool HasStickers(Bitmap paint)
    {
        foreach (var pixel in paint.Pixels)
            if (pixel.A != Under)
                return true;
        return false;
    }

    private static Bitmap Copy(Bitmap picture, bool isOpaque)
    {
        var copy = new Bitmap(picture.Width, picture.Height) { IsOpaque = isOpaque };
        picture.Pixels.CopyTo(copy.Edit());
        return copy;
    }
}
