/*
 * Checks an SVG file and splits it into a tree of parts, in which named groups become child parts
 * and the shapes between them runs. The constructor collects the shared elements and applies
 * SvgRules before Read and ReadItems walk the tree, calling each other for nested parts. Wrap then
 * gives each run the attributes of the groups around it and copies of the definitions it refers
 * to. The loaded tree itself stays unchanged, since AsShown copies it later for pictures of the
 * whole.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Packer;

/// <summary>Reads a drawing's tree of parts; each run of shapes between two child parts is an SVG of its own.</summary>
internal sealed class SvgDrawing
{
    public const string Namespace = "http://www.w3.org/2000/svg";

    private static readonly XNamespace _svg = Namespace;

    private readonly XElement _root;
    private readonly Dictionary<string, XElement> _shared = [];

    private SvgDrawing(string name, string file, XElement root)
    {
        File = file;
        _root = root;
        (X, Y, Width, Height) = ViewBox();
        // Has to be filled before the rules are checked and the runs wrapped, as both use it.
        // Where an id occurs twice, the first element counts.
        foreach (var element in root.Descendants(_svg + "defs").Descendants())
            if ((string?)element.Attribute("id") is { } id)
                _shared.TryAdd(id, element);
        foreach (var element in root.Descendants())
            if (SvgRules.Fault(element, _shared) is { } fault)
                throw Fault(element, fault);
        Root = Read(root, name, []);
        // DrawingMaker relies on a root pivot: without data-pivot, a box of 0 0 200 100 turns
        // about (100, 50).
        Root.Pivot ??= (X + Width / 2, Y + Height / 2);
    }

    public string File { get; }
    public float X { get; }
    public float Y { get; }
    public float Width { get; }
    public float Height { get; }
    public Part Root { get; }

    public bool HasParts => Root.Children.Any();

    public static SvgDrawing Load(string name, string file)
    {
        try
        {
            return new SvgDrawing(name, file, XDocument.Load(file, LoadOptions.SetLineInfo).Root!);
        }
        catch (XmlException e)
        {
            throw new PackError(PackError.Unreadable, file, e.Message, e.LineNumber, e.LinePosition);
        }
    }

    /// <summary>The whole drawing as it first shows: of each place's variants, the first.</summary>
    public XElement AsShown()
    {
        var drawing = new XElement(_root);
        var places = new HashSet<(XElement?, string)>();
        // The parent is part of the key, so eye.open may stay in each of two groups. Remove
        // gathers its matches before it takes any out, so the parents are still in place while the
        // filter runs.
        drawing.Descendants(_svg + "g")
            .Where(g => Part.PlaceOf((string?)g.Attribute("id")) is { } place && !places.Add((g.Parent, place)))
            .Remove();
        return drawing;
    }

    /// <summary>As it first shows, but of the groups that stand in no other only those with a fitting id.</summary>
    public XElement AsShown(Func<string?, bool> isShown)
    {
        var drawing = AsShown();
        // The defs stay, since remaining shapes may refer to them. An element without an id is put
        // to isShown as null.
        drawing.Elements().Where(e => e.Name != _svg + "defs" && !isShown((string?)e.Attribute("id"))).Remove();
        return drawing;
    }

    private (float, float, float, float) ViewBox()
    {
        if (_root.Name != _svg + "svg")
            throw Fault(_root, "This is no SVG drawing");
        return Numbers(_root, "viewBox", 4) is [var x, var y, > 0 and var width, > 0 and var height]
            ? (x, y, width, height)
            : throw Fault(_root, "The drawing needs a viewBox=\"x y width height\"");
    }

    private Part Read(XElement group, string name, XElement[] around)
    {
        var pivot = Numbers(group, "data-pivot", 2);
        var part = new Part(name)
        {
            Pivot = pivot is null ? null : (pivot[0], pivot[1]),
            Slice = Numbers(group, "data-slice", 4),
        };
        // The root is left out of around because Wrap copies its attributes onto the new svg
        // element; otherwise its opacity, for one, would apply twice.
        ReadItems(part, group, group == _root ? around : [.. around, group]);
        return part;
    }

    private void ReadItems(Part part, XElement group, XElement[] around)
    {
        var run = new List<XElement>();
        foreach (var element in group.Elements())
        {
            if (element.Name == _svg + "defs")
                continue;
            if (!HoldsParts(element))
            {
                run.Add(element);
                continue;
            }
            // Ending the run before the part is added keeps the drawing order: two paths, a group
            // with an id and a path give a run, a part and a run.
            EndRun();
            // A group without an id that holds named ones is no part: its content joins the
            // current part, and it goes into around so that its looks still apply.
            if ((string?)element.Attribute("id") is { } name)
                part.Items.Add(new Part.Item { Part = Read(element, name, around) });
            else
                ReadItems(part, element, [.. around, element]);
        }
        EndRun();

        void EndRun()
        {
            if (run.Count > 0)
                part.Items.Add(new Part.Item { Shapes = Wrap(run, around) });
            run.Clear();
        }
    }

    private static bool HoldsParts(XElement element) =>
        element.Name == _svg + "g" && element.DescendantsAndSelf(_svg + "g").Any(g => g.Attribute("id") != null);

    /// <summary>The groups around a run stay around it, as their colors, clips and opacity go down to it.</summary>
    private XElement Wrap(List<XElement> run, XElement[] around)
    {
        // XElement copies nodes that already have a parent, so the source tree keeps its shapes.
        var content = new XElement(_svg + "g", run);
        // Goes from the innermost group outwards, so that the first in around ends up outermost.
        for (var i = around.Length - 1; i >= 0; i--)
            if (Looks(around[i]) is { Length: > 0 } looks)
                content = new XElement(_svg + "g", looks, content);

        var root = new XElement(_svg + "svg", _root.Attributes().Where(a => a.Name.LocalName is not ("viewBox" or "width" or "height")));
        var defs = new XElement(_svg + "defs");
        var taken = new HashSet<string>();
        // Follows the wrapping, so that references in the groups' attributes, such as a clip, are
        // found too.
        TakeShared(content, defs, taken);
        if (taken.Count > 0)
            root.Add(defs);
        root.Add(content);
        return root;
    }

    private static XAttribute[] Looks(XElement group) =>
        [.. group.Attributes().Where(a => a.Name.LocalName != "id" && !a.Name.LocalName.StartsWith("data-", StringComparison.Ordinal))];

    private void TakeShared(XElement user, XElement defs, HashSet<string> taken)
    {
        foreach (var attribute in user.DescendantsAndSelf().SelectMany(e => e.Attributes()))
        {
            var id = SvgRules.Reference(attribute);
            // An id enters taken once, which also ends the recursion where definitions refer to
            // each other in a circle.
            if (id.Length == 0 || !_shared.TryGetValue(id, out var element) || !taken.Add(id))
                continue;
            defs.Add(element);
            TakeShared(element, defs, taken);
        }
    }

    private float[]? Numbers(XElement element, string attribute, int count)
    {
        if ((string?)element.Attribute(attribute) is not { } text)
            return null;
        // Commas and spaces may be mixed, as empty entries are dropped: "0, 0, 200 100" gives four
        // words.
        var words = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i]) || !float.IsFinite(numbers[i]))
                numbers = [];
        if (numbers.Length != count)
            throw Fault(element, $"{attribute}=\"{text}\" should hold {count} numbers");
        return numbers;
    }

    private PackError Fault(XElement element, string message) =>
        new(PackError.Unreadable, File, message, ((IXmlLineInfo)element).LineNumber, ((IXmlLineInfo)element).LinePosition);
}
