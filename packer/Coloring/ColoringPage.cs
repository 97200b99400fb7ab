using Playhouse.Games.ColoringBook;

namespace Packer;

/// <summary>
/// A sheet to color, made from one drawing of white shapes with cocoa lines: the lines alone, once for the open page and once for its
/// icon, and the areas between them.
/// </summary>
internal sealed record ColoringPage(string Name, Drawing Lines, Drawing Icon, PageAreas Areas)
{
    private const int Width = 1400;
    private const int Height = 1050;
    private const int FewestAreas = 3;
    private const int MaxAreas = 40;

    /// <summary>A little less than 440 of 1400, which would be rounded up to 441 pixels.</summary>
    private const float IconScale = 0.3142857f;

    /// <summary>From this alpha on a pixel is a line. It is low, so that a hair's breadth between two lines is no gap.</summary>
    private const int LineAlpha = 64;

    /// <param name="folder">Where the page lies in the pack. Its icon stays there. Its lines get a folder of their own elsewhere: one below
    /// would come into memory with the icons.</param>
    public static ColoringPage Make(string name, string file, string folder)
    {
        var svg = SvgDrawing.Load(name, file);
        if (svg is not { X: 0, Y: 0, Width: Width, Height: Height })
            throw Fault($"A page to color is as large as the paper: give it viewBox=\"0 0 {Width} {Height}\"", file);

        var drawing = new LineDrawing(svg, svg.AsShown());
        var lines = drawing.Draw(1);
        return new ColoringPage(
            name,
            Drawing.Of(lines, name + "-lines", $"lines/{name}"),
            Drawing.Of(drawing.Draw(IconScale), name + "-icon", folder),
            FindAreas(lines, file));
    }

    public ColoringSheet Pack(string source) => new(source, [Lines, Icon], Name + "-areas", Areas.Pack());

    private static PageAreas FindAreas(Picture lines, string file)
    {
        var (map, count) = AreaFinder.Find(Width, Height, i => lines.Pixels[i * 4 + 3] >= LineAlpha);
        if (count < FewestAreas)
            throw Fault($"A page to color has {FewestAreas} areas or more, this one has {count}: close the lines around them", file);
        if (count > MaxAreas)
            throw Fault($"A page to color has up to {MaxAreas} areas, this one has {count}: leave some lines out, or open", file);

        var fromBelow = new byte[map.Length];
        for (var y = 0; y < Height; y++)
            for (var x = 0; x < Width; x++)
                fromBelow[(Height - 1 - y) * Width + x] = (byte)map[y * Width + x];
        return new PageAreas(Width, Height, fromBelow);
    }

    private static PackError Fault(string message, string file) => new(PackError.BadColoring, file, message);
}
