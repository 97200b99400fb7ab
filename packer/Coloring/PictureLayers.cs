using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Packer;

/// <summary>
/// A drawing that is colored by task, taken apart: its zones, the lines between them, and the parts that lie above and are never colored.
/// </summary>
internal sealed partial class PictureLayers
{
    public const string ZonesGroup = "zones";

    /// <summary>The part that only the finished picture shows.</summary>
    private const string Shade = "shade";

    /// <summary>Begins the name of a part, such as an arm's skin, that is colored along with a zone.</summary>
    private const string Limb = "like-zone-";

    private const string White = "#ffffff";

    /// <summary>From 0 to 255. When red, green and blue are all above it, a child sees no color.</summary>
    private const int PalestChannel = 0xd4;

    /// <summary>Odd, so that every zone gets a color of its own, and large, so that no mix of two looks like a third.</summary>
    private const int ColorStep = 0x9e3779;

    private readonly SvgDrawing _svg;

    public PictureLayers(SvgDrawing svg)
    {
        _svg = svg;
        var shapes = Shapes(svg.AsShown()).ToArray();
        Colors = [.. shapes.Where(s => !IsLine(s)).Select(s => Fill(s) ?? "")];
        string[] missing = Has(svg, Shade) ? [] : [$"There is no group \"{Shade}\": draw in it what the finished picture gains"];
        Faults = [.. shapes.Select(Fault).OfType<string>(), .. missing, .. Limbs(svg.AsShown()).Select(LimbFault).OfType<string>()];
    }

    /// <summary>The color of each zone, as in "#8fd3f4".</summary>
    public IReadOnlyList<string> Colors { get; }

    public IReadOnlyList<string> Faults { get; }

    public static bool AreIn(SvgDrawing svg) => Has(svg, ZonesGroup);

    public static bool IsLimb(string? part) => part?.StartsWith(Limb, StringComparison.Ordinal) == true;

    /// <summary>Each zone in the plain color that stands for its number, without lines.</summary>
    public XElement NumberedZones()
    {
        var drawing = _svg.AsShown(id => id == ZonesGroup);
        Shapes(drawing).DescendantsAndSelf().Where(IsLine).Remove();
        drawing.Descendants().Attributes("stroke").Remove();
        var number = 0;
        FillZones(drawing, () => $"#{ColorOf(number++):x6}");
        return drawing;
    }

    /// <summary>How a zone's pixels look in <see cref="NumberedZones"/>.</summary>
    public static uint PixelOf(int zone)
    {
        var color = ColorOf(zone);
        return MemoryMarshal.Read<uint>([(byte)(color >> 16), (byte)(color >> 8), (byte)color, 255]);
    }

    private static int ColorOf(int zone) => (zone + 1) * ColorStep & 0xffffff;

    /// <summary>White zones with their lines.</summary>
    public XElement WhiteZones() => Whiten(_svg.AsShown(id => id == ZonesGroup));

    /// <summary>The picture before it is colored.</summary>
    public XElement Bare()
    {
        var drawing = Whiten(_svg.AsShown(id => id != Shade));
        foreach (var color in Limbs(drawing).SelectMany(Paints))
            color.Value = White;
        return drawing;
    }

    /// <summary>The picture when all is colored.</summary>
    public XElement Finished() => _svg.AsShown();

    /// <summary>What lies above the zones from the beginning.</summary>
    public XElement Parts() => _svg.AsShown(id => id is not (ZonesGroup or Shade));

    private static bool Has(SvgDrawing svg, string group) => svg.AsShown(id => id == group).Elements().Any(e => e.Attribute("id") != null);

    private static XElement Whiten(XElement drawing)
    {
        FillZones(drawing, () => White);
        return drawing;
    }

    /// <summary>Gives each zone a color. What is told as a fault is mended too, as it would only bring others.</summary>
    private static void FillZones(XElement drawing, Func<string> nextColor)
    {
        Shapes(drawing).DescendantsAndSelf().Attributes().Where(IsSeeThrough).Remove();
        foreach (var stroke in Shapes(drawing).DescendantsAndSelf().Attributes("stroke").Where(IsOddLine))
            stroke.Value = LineDrawing.Cocoa;
        foreach (var zone in Shapes(drawing).Where(s => !IsLine(s)))
        {
            zone.Descendants().Where(s => !IsLine(s)).Attributes("fill").Remove();
            zone.SetAttributeValue("fill", nextColor());
        }
    }

    private static IEnumerable<XElement> Shapes(XElement drawing) => drawing.Elements()
        .Where(e => (string?)e.Attribute("id") == ZonesGroup)
        .Elements()
        .Where(e => e.Name.LocalName is not ("defs" or "title" or "desc"));

    private static IEnumerable<XElement> Limbs(XElement drawing) => drawing.Descendants().Where(e => IsLimb((string?)e.Attribute("id")));

    private static IEnumerable<XAttribute> Paints(XElement limb) =>
        limb.DescendantsAndSelf().Attributes().Where(a => a.Name.LocalName is "fill" or "stroke" && a.Value != "none");

    /// <summary>Cocoa things, such as a nostril, are lines too.</summary>
    private static bool IsLine(XElement shape) => Fill(shape) is "none" or LineDrawing.Cocoa;

    private static bool IsSeeThrough(XAttribute attribute) => attribute.Name.LocalName is "opacity" or "fill-opacity" or "stroke-opacity";

    private static bool IsOddLine(XAttribute stroke) => stroke.Value.Trim().ToLowerInvariant() is not ("none" or LineDrawing.Cocoa);

    private static string? Fill(XElement shape) => ((string?)shape.Attribute("fill"))?.Trim().ToLowerInvariant();

    private static string? Fault(XElement shape, int index)
    {
        var what = $"<{shape.Name.LocalName}> number {index + 1} in the group \"{ZonesGroup}\"";
        if (Fill(shape) is not { } fill)
            return $"{what} is neither a zone nor a line: give it a fill=\"#rrggbb\" or fill=\"none\"";
        if (shape.DescendantsAndSelf().Attributes("stroke").FirstOrDefault(IsOddLine) is { } odd)
            return $"{what} has {odd}: lines are \"{LineDrawing.Cocoa}\"";
        if (shape.DescendantsAndSelf().Attributes().FirstOrDefault(IsSeeThrough) is { } clear)
            return $"{what} has {clear}: a zone is one plain area, shade on it belongs into the group \"{Shade}\"";
        if (IsLine(shape))
            return null;
        if (!PlainColor().IsMatch(fill))
            return $"{what} has fill=\"{fill}\": a zone takes one plain color, as in \"#8fd3f4\"";
        if (Convert.FromHexString(fill.AsSpan(1)).Min() > PalestChannel)
            return $"{what} is {fill}, which looks like white paper: take a stronger color, or draw it in a group above";
        if (shape.Descendants().FirstOrDefault(s => !IsLine(s) && Fill(s) is { } other && other != fill) is { } second)
            return $"{what} is {fill}, but holds a {Fill(second)}: a zone has one color";
        return null;
    }

    private string? LimbFault(XElement limb)
    {
        var name = (string)limb.Attribute("id")!;
        if (!int.TryParse(name.AsSpan(Limb.Length), out var zone) || zone < 1 || zone > Colors.Count)
            return $"There is no zone for \"{name}\"";
        return Paints(limb).FirstOrDefault(p => p.Value != Colors[zone - 1]) is { } odd
            ? $"\"{name}\" has {odd}, but its zone is {Colors[zone - 1]}"
            : null;
    }

    [GeneratedRegex("^#[0-9a-f]{6}$")]
    private static partial Regex PlainColor();
}
