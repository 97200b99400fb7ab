namespace Packer;

/// <summary>Lays pictures out on few pages, always in the same way for the same pictures.</summary>
internal static class Atlas
{
    public const int PageSize = 2048;

    private const int ScreenWidth = 1920;
    private const int ScreenHeight = 1080;

    /// <param name="folders">Each gets pages of its own, which the game unpacks when it needs that folder.</param>
    public static List<Page> Arrange(IEnumerable<(string Path, IEnumerable<Picture> Pictures)> folders)
    {
        var pages = new List<Page>();
        foreach (var (path, pictures) in folders)
            Add(path, pictures, pages);
        return pages;
    }

    public static bool Fits(Picture picture) => Page.Cell(Math.Max(picture.Width, picture.Height)) <= PackFormat.LargestPage;

    private static void Add(string folder, IEnumerable<Picture> pictures, List<Page> pages)
    {
        var shared = new List<Page>();
        foreach (var picture in pictures.OrderByDescending(p => p.Height).ThenByDescending(p => p.Width))
        {
            var isAlone = picture.Repeats || IsLarge(picture);
            // The newest first: small parts that fill the gaps of older pages would tear their figures apart.
            var page = isAlone ? null : shared.FindLast(p => p.TryAdd(picture));
            if (page is null)
            {
                page = picture.Repeats ? Page.Repeating(folder, picture) : Page.With(folder, picture, isAlone);
                pages.Add(page);
                if (!isAlone)
                    shared.Add(page);
            }
            picture.Page = pages.IndexOf(page);
        }
    }

    /// <summary>Too large for a page of many, or a backdrop, which is never drawn small.</summary>
    private static bool IsLarge(Picture picture) =>
        Page.Cell(Math.Max(picture.Width, picture.Height)) > PageSize || picture is { Width: >= ScreenWidth, Height: >= ScreenHeight };
}
