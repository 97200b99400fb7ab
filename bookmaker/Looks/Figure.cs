using Packer;

namespace Bookmaker;

/// <summary>A drawing with its parts.</summary>
internal sealed class Figure(IReadOnlyList<Node> nodes)
{
    private const int AlphaOfFour = 3;

    /// <summary>The first is the drawing itself; each stands behind its children.</summary>
    public IReadOnlyList<Node> Nodes => nodes;

    /// <summary>What can be chosen for the first place that has variants; none without such a place.</summary>
    public IReadOnlyList<Node> Variants { get; } =
        nodes.Select(node => Part.PlaceOf(node.Name)).FirstOrDefault(place => place != null) is { } first
            ? [.. nodes.Where(node => Part.PlaceOf(node.Name) == first)]
            : [];

    /// <summary>All of it as one picture.</summary>
    /// <param name="variant">Shows instead of the first in its place.</param>
    public Shape Flat(Node? variant = null)
    {
        var place = Part.PlaceOf(variant?.Name);
        return Flat(0, node => node == variant || (!node.Hidden && (place is null || Part.PlaceOf(node.Name) != place)));
    }

    /// <summary>A part with all that belongs to it, as it first shows.</summary>
    public Shape Flat(int part) => Flat(part, node => !node.Hidden || node == nodes[part]);

    /// <summary>A part with these variants, each in place of what usually shows there.</summary>
    public Shape Flat(int part, string[] variants) => Flat(part, node => node == nodes[part] || IsShown(node, variants));

    public static bool IsShown(Node node, string[] variants) =>
        variants.Contains(node.Name)
        || (!node.Hidden && !(Part.PlaceOf(node.Name) is { } place && variants.Any(variant => Part.PlaceOf(variant) == place)));

    private Shape Flat(int part, Func<Node, bool> isShown)
    {
        var shown = new bool[nodes.Count];
        var pictures = new List<Picture>();
        for (var i = part; i < nodes.Count; i++)
        {
            shown[i] = isShown(nodes[i]) && (i == part || (nodes[i].Parent >= part && shown[nodes[i].Parent]));
            if (shown[i] && nodes[i].Picture is { } picture)
                pictures.Add(picture);
        }
        return new Shape(pictures is [var one] ? one : Combine(pictures), nodes[part].Pivot);
    }

    private static Picture Combine(List<Picture> pictures)
    {
        var scale = pictures[0].Scale;
        var (left, top) = (pictures.Min(p => p.Corner.X), pictures.Min(p => p.Corner.Y));
        var width = pictures.Max(p => LeftOf(p) + p.Width);
        var height = pictures.Max(p => TopOf(p) + p.Height);
        var all = new Picture(width, height, new byte[width * height * 4]) { Corner = (left, top), Scale = scale };
        foreach (var picture in pictures)
            for (var y = 0; y < picture.Height; y++)
            {
                var row = all.Row(TopOf(picture) + y)[(LeftOf(picture) * 4)..];
                var above = picture.Row(y);
                for (var x = 0; x < above.Length; x += 4)
                    if (above[x + AlphaOfFour] > 0)
                        Picture.Cover(row.Slice(x, 4), above.Slice(x, 4));
            }
        return all;

        int LeftOf(Picture picture) => (int)MathF.Round((picture.Corner.X - left) * scale);
        int TopOf(Picture picture) => (int)MathF.Round((picture.Corner.Y - top) * scale);
    }
}
