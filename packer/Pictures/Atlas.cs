namespace Packer;

/// <summary>Lays pictures out on few pages, always in the same way for the same pictures.</summary>
internal static class Atlas
{
    public const int PageSize = 2048;

    private const int ScreenWidth = 1920;
    private const int ScreenHeight = 1080;

    /// <summary>Narrower pages are tried in steps of so many pixels.</summary>
    private const int Step = 64;

    // What is placed first gets the best room.
    private static readonly Func<Picture, int>[] _orders = [static p => p.Height, static p => Math.Max(p.Width, p.Height)];

    /// <param name="folders">Each gets pages of its own, which the game unpacks when it needs that folder.</param>
    public static List<Page> Arrange(IEnumerable<(string Path, IEnumerable<Picture> Pictures)> folders)
    {
        List<Page> pages = [.. folders.SelectMany(folder => PagesOf(folder.Path, folder.Pictures))];
        foreach (var (i, page) in pages.Index())
            foreach (var picture in page.Pictures)
                picture.Page = i;
        return pages;
    }

    public static bool Fits(Picture picture) => Page.Cell(Math.Max(picture.Width, picture.Height)) <= PackFormat.LargestPage;

    private static IEnumerable<Page> PagesOf(string folder, IEnumerable<Picture> pictures)
    {
        var isAlone = pictures.ToLookup(picture => picture.Repeats || IsLarge(picture));
        foreach (var picture in isAlone[true])
            yield return picture.Repeats ? Page.Repeating(folder, picture) : Page.Large(folder, picture);
        if (!isAlone[false].Any())
            yield break;

        var widest = Page.Cell(isAlone[false].Max(picture => picture.Width));
        var ways =
            from order in _orders
            from narrower in Enumerable.Range(0, (PageSize - widest) / Step + 1)
            select (Order: order, Width: PageSize - narrower * Step);
        var smallest = ways.MinBy(way => Fill(way.Order, way.Width).Sum(page => page.Width * page.Height));
        // Once more, since each attempt moves the pictures.
        foreach (var page in Fill(smallest.Order, smallest.Width))
            yield return page;

        List<Page> Fill(Func<Picture, int> order, int width)
        {
            var pages = new List<Page>();
            foreach (var picture in isAlone[false].OrderByDescending(order).ThenByDescending(p => p.Height).ThenByDescending(p => p.Width))
                // The newest first: small parts that fill the gaps of older pages would tear their figures apart.
                if (pages.FindLast(page => page.TryAdd(picture)) is null)
                    pages.Add(Page.With(folder, picture, width));
            return pages;
        }
    }

    /// <summary>Too large for a page of many, or a backdrop, which is never drawn small.</summary>
    private static bool IsLarge(Picture picture) =>
        Page.Cell(Math.Max(picture.Width, picture.Height)) > PageSize || picture is { Width: >= ScreenWidth, Height: >= ScreenHeight };
}
