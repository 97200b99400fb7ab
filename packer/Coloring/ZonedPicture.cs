using Playhouse.Games.ColoringByTask;

namespace Packer;

/// <summary>A picture that is colored by task: which zone each pixel belongs to, and where in each zone its value has room.</summary>
internal sealed class ZonedPicture
{
    public const int Width = 1360;
    public const int Height = 840;

    /// <summary>A value that a child can read needs a circle of so many pixels across.</summary>
    public const float SmallestRoom = 120;

    /// <summary>Values are wide, and so are many zones: this many times as wide as high.</summary>
    private const float LyingShape = 1.7f;

    /// <summary>The frame in which the game shows a picture covers so many pixels at its edges.</summary>
    private const int FrameEdge = 6;

    private const int FewestZones = 4;
    private const int FewestPaints = 2;

    /// <summary>From this alpha on a pixel is covered.</summary>
    private const int CoveringAlpha = 64;

    /// <summary>Where two lines cross, an edge may lie bare for some pixels.</summary>
    private const int LongestBareEdge = 12;

    private const int None = -1;

    private readonly SvgDrawing _svg;
    private readonly List<string> _faults = [];

    public ZonedPicture(SvgDrawing svg)
    {
        _svg = svg;
        if (svg is not { X: 0, Y: 0, Width: Width, Height: Height })
            throw Fault($"A picture to color by task fills its frame: give it viewBox=\"0 0 {Width} {Height}\"");
        if (!PictureLayers.AreIn(svg))
            throw Fault($"A picture to color by task has its zones in <g id=\"{PictureLayers.ZonesGroup}\">, in no other group");
        Layers = new PictureLayers(svg);
        _faults.AddRange(Layers.Faults);
        Lines = new LineDrawing(svg, Layers.WhiteZones()).Draw(1);
        Parts = Rasterizer.Whole(svg, Layers.Parts(), 1);
        Map = MapZones();
        Zones = FindZones();
        CheckEdges();
        CheckNumbers();
    }

    public PictureLayers Layers { get; }

    public Picture Lines { get; }

    /// <summary>What lies above the zones from the beginning.</summary>
    public Picture Parts { get; }

    /// <summary>The zone of each pixel, from the upper left.</summary>
    public int[] Map { get; }

    public IReadOnlyList<PictureZone> Zones { get; }

    /// <summary>All that an illustrator has to mend.</summary>
    public IReadOnlyList<string> Faults => _faults;

    private int[] MapZones()
    {
        var drawn = Rasterizer.Whole(_svg, Layers.NumberedZones(), 1);
        var numbers = Enumerable.Range(0, Layers.Colors.Count).ToDictionary(PictureLayers.PixelOf);
        var map = new int[Width * Height];
        var (bare, odd) = (None, None);
        for (var i = 0; i < map.Length; i++)
        {
            map[i] = None;
            if (!drawn.IsFlat(i % Width, i / Width))
                continue;
            if (numbers.TryGetValue(drawn.Colors[i], out var zone))
                map[i] = zone;
            else if (drawn.Colors[i] == 0)
                bare = bare == None ? i : bare;
            else
                odd = odd == None ? i : odd;
        }
        if (bare != None)
            _faults.Add($"No zone covers ({bare % Width}, {bare / Width}): zones fill the whole picture");
        if (odd != None)
            _faults.Add($"The zone at ({odd % Width}, {odd / Width}) has a color of its own: state it at the zone alone");
        return NearestPixels.Spread(Width, map);
    }

    private PictureZone[] FindZones()
    {
        var clear = Map.Select((zone, place) => IsCovered(place) || IsEdge(place) || IsFramed(place) ? None : zone).ToArray();
        CheckRooms(clear);
        var circles = ValuePlaces.Find(Width, clear, Layers.Colors, shape: 1);
        var ellipses = ValuePlaces.Find(Width, clear, Layers.Colors, LyingShape);
        return [.. circles.Zip(ellipses, static (circle, ellipse) => ellipse.DigitHeight > circle.DigitHeight ? ellipse : circle)];
    }

    private void CheckRooms(int[] clear)
    {
        var circles = WidestCircles.Find(Width, clear, Layers.Colors.Count, place => clear[place] == None);
        foreach (var (zone, (middle, radius)) in circles.Index())
            if (radius * 2 < SmallestRoom)
                _faults.Add($"Zone {zone + 1} ({Layers.Colors[zone]}) has room for {radius * 2:0} pixels at " +
                    $"({middle % Width}, {middle / Width}), its value needs {SmallestRoom}: " +
                    "draw it larger, as a line, or in a group above");
    }

    /// <summary>As long as they are white, only a line shows that two zones are not one.</summary>
    private void CheckEdges()
    {
        var edges = Enumerable.Range(0, Map.Length)
            .Where(place => IsEdge(place) && !IsCovered(place))
            .GroupBy(place => (First: Math.Min(Map[place], ZoneBeside(place)), Second: Math.Max(Map[place], ZoneBeside(place))));
        foreach (var edge in edges.Where(e => e.Count() > LongestBareEdge))
        {
            var (y, x) = Math.DivRem(edge.ElementAt(edge.Count() / 2), Width);
            _faults.Add($"Zones {edge.Key.First + 1} and {edge.Key.Second + 1} meet without a line at ({x}, {y}): " +
                "draw one, or make them one zone");
        }
    }

    private bool IsCovered(int place) =>
        Lines.Pixels[place * 4 + 3] >= CoveringAlpha || Parts.Pixels[place * 4 + 3] >= CoveringAlpha;

    private static bool IsFramed(int place) =>
        place % Width is < FrameEdge or >= Width - FrameEdge || place / Width is < FrameEdge or >= Height - FrameEdge;

    private bool IsEdge(int place) => ZoneBeside(place) != None;

    /// <summary>The zone that a pixel's own one meets to the right or below.</summary>
    private int ZoneBeside(int place)
    {
        var zone = Map[place];
        if (place % Width < Width - 1 && Map[place + 1] != zone)
            return Map[place + 1];
        return place < Map.Length - Width && Map[place + Width] != zone ? Map[place + Width] : None;
    }

    private void CheckNumbers()
    {
        if (Zones.Count < FewestZones)
            _faults.Add($"A picture to color by task has {FewestZones} zones or more, this one has {Zones.Count}");
        if (Zones.DistinctBy(z => z.Color).Count() is < FewestPaints and var paints)
            _faults.Add($"A picture to color by task has {FewestPaints} colors or more, this one has {paints}");
    }

    private PackError Fault(string message) => new(PackError.BadColoring, _svg.File, message);
}
