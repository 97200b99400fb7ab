using SkiaSharp;

namespace Bookmaker;

/// <summary>Paints a stand-up page as its reader sees it, with the book on its table.</summary>
internal static class StandUpPainter
{
    /// <summary>About the height of the paper, whose bends don't matter here.</summary>
    private const float PaperHeight = 2.3f;

    /// <summary>A little nearer than the reader, with what stands there in the middle.</summary>
    private static readonly SKMatrix _near = SKMatrix.CreateScale(1.25f, 1.25f, 960, 780);

    /// <summary>The pictures of the player's room: their middle, width and height in the world, and whether they lie.</summary>
    private static readonly (string Name, Vector3 Middle, Vector2 Size, bool Lies)[] _room =
    [
        ("background", (0, 75, 172), (356, 200), false),
        ("floor", (0, -25, 72), (356, 200), true),
        ("table", (0, -0.4f, -9), (112, 84), true),
    ];

    public static void Add(Page page, ThingPainter painter)
    {
        foreach (var (name, middle, size, lies) in _room)
            if (page.Book.Folder.FindSetting(name) is { } file)
            {
                var (shape, place) = (BookFolder.LoadWhole(file), middle - ReadersView.BookPlace);
                painter.Add(shape, PlaneAt(place, size.X / shape.Picture.Width, size.Y / shape.Picture.Height, lies));
            }
        foreach (var thing in page.Printed)
            painter.Add(thing, PlaneAt((0, PaperHeight, 0), SpreadWriter.PixelSize, SpreadWriter.PixelSize, lies: true));

        var pixel = Page.Unit * page.WorldScale / 100;
        foreach (var thing in page.Standing.Where(thing => thing != page.Banner).OrderByDescending(thing => thing.Depth))
            painter.Add(thing, PlaneAt((0, 0, thing.Depth * 100 * pixel), pixel, pixel, lies: false));
    }

    /// <summary>Where a flat picture is seen on the screen, by its own pixels.</summary>
    /// <param name="middle">From that of the book, in units of the world, as the size of a pixel.</param>
    private static SKMatrix PlaneAt(Vector3 middle, float width, float height, bool lies)
    {
        var (point, right, down) = (
            ReadersView.Project(middle - ReadersView.Eye), ReadersView.Project((width, 0, 0)),
            ReadersView.Project(lies ? (0, 0, -height) : (0, -height, 0)));
        return _near.PreConcat(new SKMatrix(right.X, down.X, point.X, right.Y, down.Y, point.Y, right.Z, down.Z, point.Z));
    }
}
