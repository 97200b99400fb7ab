using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;

namespace Packer;

/// <summary>Finds what the renderer would pass over in silence: the drawing would only look wrong.</summary>
internal static partial class SvgRules
{
    /// <summary>
    /// The elements that a drawing may have. Others, such as texts, would look different on another machine, or not show at all.
    /// </summary>
    private static readonly HashSet<string> _known =
    [
        "svg", "g", "defs", "title", "desc", "path", "rect", "circle", "ellipse", "line", "polyline", "polygon",
        "linearGradient", "radialGradient", "stop", "clipPath", "use",
    ];

    /// <summary>What is wrong with an element, or null.</summary>
    public static string? Fault(XElement element, IReadOnlyDictionary<string, XElement> shared)
    {
        var name = element.Name.LocalName;
        if (element.Name.NamespaceName == SvgDrawing.Namespace && !_known.Contains(name))
            return $"Drawings have no <{name}>";
        if (name == "path" && !IsPath((string?)element.Attribute("d") ?? ""))
            return "The path's d=\"...\" can't be read";
        foreach (var attribute in element.Attributes())
            if (Reference(attribute) is { Length: > 0 } id && !shared.ContainsKey(id))
                return $"Nothing in the <defs> is called \"{id}\"";
            else if (attribute.Name.LocalName is "fill" or "stroke" or "stop-color" && !Color().IsMatch(attribute.Value))
                return $"\"{attribute.Value}\" is no color";
        return null;
    }

    /// <summary>The id that an attribute refers to, or an empty text.</summary>
    public static string Reference(XAttribute attribute) =>
        attribute.Name.LocalName == "href" ? attribute.Value.TrimStart('#') : Link().Match(attribute.Value).Groups[1].Value;

    private static bool IsPath(string data)
    {
        using var path = SKPath.ParseSvgPathData(data);
        return path != null;
    }

    [GeneratedRegex(@"^\s*url\(\s*['""]?#([^)'""]+)")]
    private static partial Regex Link();

    [GeneratedRegex(@"^\s*(#([0-9a-fA-F]{3}|[0-9a-fA-F]{6})|[a-zA-Z]+|(rgb|url)\(.+\))\s*$")]
    private static partial Regex Color();
}
