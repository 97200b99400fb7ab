namespace Playhouse.Games.ColoringBook;

/// <summary>The painting of one page on the disk, and its icon. For workers: files of this size take their time.</summary>
internal sealed record PaintingFiles(string Path, string IconPath)
{
    private const int BestQuality = 100;

    /// <summary>False when the disk refuses it: then the painting from before is still there.</summary>
    public bool Write(Bitmap painting) =>
        SafeFile.Write(Path, PictureFile.ToPng(painting)) && SafeFile.Write(IconPath, PictureFile.ToJpeg(MakeIcon(painting), BestQuality));

    /// <summary>Null for a page that was never painted. A damaged painting is set aside, and its icon goes.</summary>
    public Bitmap? Read()
    {
        var painting = Unpack(Path, PageConfig.Width, PageConfig.Height);
        if (painting == null)
            SafeFile.Delete(IconPath);
        return painting;
    }

    public Bitmap? ReadIcon() => Unpack(IconPath, PageConfig.IconWidth, PageConfig.IconHeight);

    public static Bitmap MakeIcon(Bitmap painting) => painting.Scaled(PageConfig.IconWidth, PageConfig.IconHeight);

    private static Bitmap? Unpack(string path, int width, int height)
    {
        if (SafeFile.Read(path) is not { } file)
            return null;
        try
        {
            var picture = PictureFile.Read(file);
            if (picture.Width == width && picture.Height == height && picture.IsOpaque)
                return picture;
            SafeFile.SetAside(path, $"it is no opaque picture of {width} x {height}");
        }
        catch (InvalidDataException error)
        {
            SafeFile.SetAside(path, error.Message);
        }
        return null;
    }
}
