namespace Playhouse.Games.ColoringBook;

/// <summary>
/// The painting of one page on the disk, and its icon. The stickers of the icon have a file of their own, since lines come between.
/// For workers: files of this size take their time.
/// </summary>
internal sealed record PaintingFiles(string Path, string IconPath, string StickersPath)
{
    private const int BestQuality = 100;

    /// <summary>False when the disk refuses it: then the painting from before is still there.</summary>
    public bool Write(Bitmap painting) =>
        SafeFile.Write(Path, PictureFile.ToPng(StickerPaint.ToPicture(painting)))
        && SafeFile.Write(IconPath, PictureFile.ToJpeg(MakeIcon(painting), BestQuality))
        && WriteStickers(MakeStickers(painting));

    /// <summary>Null for a page that was never painted. A damaged painting is set aside, and its icon goes.</summary>
    public Bitmap? Read()
    {
        if (Unpack(Path, PageConfig.Width, PageConfig.Height) is { } painting)
            return StickerPaint.FromPicture(painting);
        SafeFile.Delete(IconPath);
        SafeFile.Delete(StickersPath);
        return null;
    }

    public Bitmap? ReadIcon() => Unpack(IconPath, PageConfig.IconWidth, PageConfig.IconHeight);

    public Bitmap? ReadStickers() => Unpack(StickersPath, PageConfig.IconWidth, PageConfig.IconHeight);

    public static Bitmap MakeIcon(Bitmap painting) => PagePicture.Make(painting).Scaled(PageConfig.IconWidth, PageConfig.IconHeight);

    /// <summary>The stickers of a painting alone, at the size of an icon; null when there are none.</summary>
    public static Bitmap? MakeStickers(Bitmap painting) =>
        StickerPaint.PickStickers(painting)?.Scaled(PageConfig.IconWidth, PageConfig.IconHeight);

    private bool WriteStickers(Bitmap? stickers) =>
        stickers == null ? SafeFile.Delete(StickersPath) : SafeFile.Write(StickersPath, PictureFile.ToPng(stickers));

    private static Bitmap? Unpack(string path, int width, int height)
    {
        if (SafeFile.Read(path) is not { } file)
            return null;
        try
        {
            var picture = PictureFile.Read(file);
            if (picture.Width == width && picture.Height == height)
                return picture;
            SafeFile.SetAside(path, $"it is not {width} x {height}");
        }
        catch (InvalidDataException error)
        {
            SafeFile.SetAside(path, error.Message);
        }
        return null;
    }
}
