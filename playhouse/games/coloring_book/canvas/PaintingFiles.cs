namespace Playhouse.Games.ColoringBook;

/// <summary>
/// The painting of one page on the disk, and its icon. The stickers of the icon have a file of their own, since lines come between.
/// Workers read them: files of this size take their time.
/// </summary>
internal sealed record PaintingFiles(string Path, string IconPath, string StickersPath)
{
    private const int BestQuality = 100;

    /// <summary>The icon follows its painting, so that a disk with room for the icon alone keeps the two from before.</summary>
    public void Save(Bitmap painting)
    {
        SafeFile.Save(Path, () => () => PictureFile.ToPng(StickerPaint.ToPicture(painting)));
        SafeFile.Save(IconPath, () => () => PictureFile.ToJpeg(MakeIcon(painting), BestQuality), after: Path);
        SafeFile.Save(StickersPath, () => () => MakeStickers(painting) is { } stickers ? PictureFile.ToPng(stickers) : [], after: Path);
    }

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

    private static Bitmap MakeIcon(Bitmap painting) => PagePicture.Make(painting).Scaled(PageConfig.IconWidth, PageConfig.IconHeight);

    /// <summary>The stickers of a painting alone, at the size of an icon; null when there are none.</summary>
    private static Bitmap? MakeStickers(Bitmap painting) =>
        StickerPaint.PickStickers(painting)?.Scaled(PageConfig.IconWidth, PageConfig.IconHeight);

    private static Bitmap? Unpack(string path, int width, int height)
    {
        if (SafeFile.Read(path) is not { Length: > 0 } file)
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
