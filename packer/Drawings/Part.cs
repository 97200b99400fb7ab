using System.Xml.Linq;

namespace Packer;

/// <summary>A named group of a drawing, or the drawing itself, with what it draws and its child parts in file order.</summary>
internal sealed class Part(string name)
{
    public string Name => name;

    /// <summary>What it turns about, in the drawing's coordinates; null until found from what it draws.</summary>
    public (float X, float Y)? Pivot { get; set; }

    public float[]? Slice { get; init; }

    public List<Item> Items { get; } = [];

    public IEnumerable<Part> Children => Items.Where(i => i.Part != null).Select(i => i.Part!);

    /// <summary>"mouth" for its variant "mouth.open"; null for what is no variant.</summary>
    public static string? PlaceOf(string? name) => name?.IndexOf('.') is >= 0 and var dot ? name[..dot] : null;

    /// <summary>Either a child part, or a run of shapes that becomes one picture.</summary>
    public sealed class Item
    {
        public Part? Part { get; init; }
        public XElement? Shapes { get; init; }
        public Picture? Picture { get; set; }
    }
}
