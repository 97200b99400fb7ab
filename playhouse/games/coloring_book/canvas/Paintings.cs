namespace Playhouse.Games.ColoringBook;

/// <summary>The child's paintings, one for each page.</summary>
internal static class Paintings
{
    private static string Folder => Path.Combine(Folders.Data, "paintings");

    public static string IconPath(PageConfig page) => FilesOf(page).IconPath;

    /// <param name="painting">A worker encodes it, so it must not change any more.</param>
    public static void Save(PageConfig page, Bitmap painting) => FilesOf(page).Save(painting);

    /// <summary>Null for a page that was never painted, and for a damaged painting, which is set aside.</summary>
    public static Task<Bitmap?> Read(PageConfig page) => SafeFile.InBackground(FilesOf(page).Read);

    /// <summary>
    /// The painting at the size of an icon, 440 x 330 and without lines. Null for a page that was never painted, and for a damaged icon.
    /// Whoever asked for it disposes of it.
    /// </summary>
    public static Task<Texture?> ReadIcon(PageConfig page) => Show(FilesOf(page).ReadIcon);

    /// <summary>
    /// The stickers of an icon alone, to lie over its lines; null when there are none. Whoever asked for them disposes of them.
    /// </summary>
    public static Task<Texture?> ReadIconStickers(PageConfig page) => Show(FilesOf(page).ReadStickers);

    /// <summary>Whether any page of the book was never painted.</summary>
    public static Task<bool> IsAnyWhite()
    {
        string[] icons = [.. BookSection.All.SelectMany(static section => section.Pages).Select(IconPath)];
        return SafeFile.InBackground(() => !Array.TrueForAll(icons, static icon => File.Exists(icon) || SafeFile.Settle(icon) != null));
    }

    private static Task<Texture?> Show(Func<Bitmap?> read) =>
        SafeFile.InBackground(() => read() is { } picture ? new Texture(WithClearRim(picture)) : null);

    /// <summary>Adds a clear rim: sheets lie tilted, and only an edge that fades is smooth then.</summary>
    private static Bitmap WithClearRim(Bitmap picture)
    {
        var (result, length) = (new Bitmap(picture.Width, picture.Height), picture.Width - 2);
        for (var y = 1; y < picture.Height - 1; y++)
            picture.Pixels.Slice(y * picture.Width + 1, length).CopyTo(result.Edit(1, y, length));
        return result;
    }

    private static PaintingFiles FilesOf(PageConfig page) => new(PathOf(page, "png"), PathOf(page, "jpg"), PathOf(page, "stickers.png"));

    private static string PathOf(PageConfig page, string kind) =>
        Folders.Below(Folder, $"{page.Name}.{kind}")
            ?? throw new ArgumentException($"\"{page.Name}\" can't be the name of a page: its files are called like it");
}
