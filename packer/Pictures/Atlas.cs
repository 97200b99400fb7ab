namespace Packer;

/// <summary>Lays pictures out on few pages, always in the same way for the same pictures.</summary>
internal static class Atlas
{
    public const int PageSize = 2048;

    /// <param name="families">Pictures that are seen together. They come to lie together, since every change of page costs time in drawing.</param>
    public static List<Page> Arrange(IEnumerable<IEnumerable<Picture>> families)
    {
        var pages = new List<Page>();
        foreach (var family in families)
            Add(family, pages, shared: [.. pages.Where(page => page is { IsShared: true, Repeats: false }).TakeLast(1)]);
        return pages;
    }

    public static bool Fits(Picture picture) => Page.Cell(Math.Max(picture.Width, picture.Height)) <= PackFormat.LargestPage;

    /// <param name="shared">The pages on which they may look for room.</param>
    private static void Add(IEnumerable<Picture> pictures, List<Page> pages, List<Page> shared)
    {
        foreach (var picture in pictures.OrderByDescending(p => p.Height).ThenByDescending(p => p.Width))
        {
            if (picture.Repeats)
            {
                picture.Page = pages.Count;
                pages.Add(Page.Of(picture));
                continue;
            }
            var cell = Page.Cell(Math.Max(picture.Width, picture.Height));
            // The newest first: small parts that fill the gaps of older pages would tear their figures apart.
            var page = cell > PageSize ? null : shared.FindLast(p => p.TryAdd(picture));
            if (page is null)
            {
                page = new Page(Math.Max(cell, PageSize));
                page.TryAdd(picture);
                pages.Add(page);
                if (page.IsShared)
                    shared.Add(page);
            }
            picture.Page = pages.IndexOf(page);
        }
    }
}
