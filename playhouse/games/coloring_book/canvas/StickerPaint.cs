namespace Playhouse.Games.ColoringBook;

/// <summary>
/// Stickers lie over the lines of a page, all other paint under them. Paint is always opaque, so its alpha is free to tell how much of a
/// pixel lies under the lines: 255 for paint, 0 for a sticker, and what is between on soft edges. Steps back keep it by themselves.
/// </summary>
internal static class StickerPaint
{
    public const byte Under = 255;

    /// <summary>How far the eraser looks to each side, in pixels.</summary>
    private const int EraserReach = 8;

    /// <summary>White paint is the eraser.</summary>
    public static bool IsEraser(Color32 paint) => paint == (Color32)Color.White;

    /// <summary>
    /// How much lies under the lines where something is drawn on a sticker: paint decorates it, and only white erases it.
    /// </summary>
    /// <param name="before">How much of the pixel lay under the lines so far.</param>
    public static byte Decorate(Color32 paint, byte before) => IsEraser(paint) ? Under : before;

    /// <summary>Makes a picture for a file, where the alpha only counts if the picture isn't called opaque.</summary>
    public static Bitmap ToPicture(Bitmap paint) => HasStickers(paint) ? Copy(paint, isOpaque: false) : paint;

    /// <summary>Makes paint of a picture from a file.</summary>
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

    /// <summary>Whether an eraser at a point touches a sticker: a fingertip hardly meets the scraps of one exactly.</summary>
    public static bool IsNear(Bitmap paint, int x, int y)
    {
        for (var row = Math.Max(0, y - EraserReach); row <= Math.Min(paint.Height - 1, y + EraserReach); row++)
            for (var column = Math.Max(0, x - EraserReach); column <= Math.Min(paint.Width - 1, x + EraserReach); column++)
                if (IsAt(paint, column, row))
                    return true;
        return false;
    }

    /// <summary>What a pixel becomes when a color flows in behind it: a sticker stays, and lets it through at its soft edge.</summary>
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

    /// <summary>What a pixel becomes when a sticker is painted: the paint beside it stays, which shows through its soft edge.</summary>
    /// <param name="covered">How much of each pixel the stroke has painted so far.</param>
    public static Color32 DrawOn(Bitmap paint, int x, int y, Color32 color, byte[] covered) =>
        MixBeside(paint, x, y, color, paint[x, y].A, covered);

    /// <summary>What a pixel becomes when a sticker is erased.</summary>
    public static Color32 Erase(Bitmap paint, int x, int y, byte[] covered)
    {
        // Only what the stroke hasn't brought under the lines itself lay beside the sticker.
        var left = 255 - covered[y * paint.Width + x];
        var over = ((Under - paint[x, y].A) * 255 + left / 2) / left;
        return MixBeside(paint, x, y, Color.White, Math.Max(0, Under - over), covered);
    }

    private static Color32 MixBeside(Bitmap paint, int x, int y, Color32 color, int share, byte[] covered)
    {
        if (share > 0)
            Ink.Lay(ref color, LeastCovered(paint, x, y, color, covered), share);
        return color;
    }

    /// <summary>The paint beside a sticker's edge, as far as the stroke has left it.</summary>
    /// <param name="otherwise">The color to return if there is no such paint.</param>
    private static Color32 LeastCovered(Bitmap paint, int x, int y, Color32 otherwise, byte[] covered)
    {
        var least = otherwise with { A = paint[x, y].A };
        for (var row = Math.Max(0, y - 1); row <= Math.Min(paint.Height - 1, y + 1); row++)
            for (var column = Math.Max(0, x - 1); column <= Math.Min(paint.Width - 1, x + 1); column++)
                if (paint[column, row].A > least.A && covered[row * paint.Width + column] == 0)
                    least = paint[column, row];
        return least;
    }

    /// <summary>The sticker's own color beside its edge, which nothing is mixed into.</summary>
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
