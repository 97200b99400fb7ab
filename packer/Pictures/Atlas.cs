namespace Packer;

/// <summary>Lays pictures out on as few pages as it can, always in the same way for the same pictures.</summary>
internal static class Atlas
{
    public const int PageSize = 2048;

    public static List<Page> Arrange(IEnumerable<Picture> pictures)
    {
        var pages = new List<Page>();
        var shared = new List<Page>();
        foreach (var picture in pictures.OrderByDescending(p => p.Height).ThenByDescending(p => p.Width))
        {
            if (picture.Repeats)
            {
                picture.Page = pages.Count;
                pages.Add(Page.Of(picture));
                continue;
            }
            var cell = Page.Cell(Math.Max(picture.Width, picture.Height));
            var page = cell > PageSize ? null : shared.Find(p => p.TryAdd(picture));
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
        return pages;
    }

    public static bool Fits(Picture picture) => Page.Cell(Math.Max(picture.Width, picture.Height)) <= PackFormat.LargestPage;
}
