using Packer;

namespace Bookmaker;

/// <summary>Takes a drawing apart into the shapes that a clip needs: one for each part, and for each look that its poses give it.</summary>
internal static class ClipShapes
{
    /// <summary>The shapes of a drawing, from back to front.</summary>
    public static IReadOnlyList<ClipShape> Of(Figure figure, KeyPose[] poses)
    {
        var shapes = new List<ClipShape>();
        for (var part = 0; part < figure.Nodes.Count; part++)
        {
            var node = figure.Nodes[part];
            if (part == 0 && node.Picture is { } own)
                shapes.Add(new(new Shape(own, node.Pivot), Clip.Whole, default, [.. Enumerable.Range(0, poses.Length)]));
            if (node.Parent != 0 || !HasPicture(figure, part))
                continue;
            foreach (var look in Enumerable.Range(0, poses.Length).GroupBy(step => LookOf(figure, part, poses[step])))
                if (look.Key != null)
                    shapes.Add(new(figure.Flat(part, look.Key.Split(' ')), node.Name, new Vector2(node.X, node.Y) / 100, [.. look]));
        }
        return shapes;
    }

    /// <summary>The variants that a pose chooses in a part; null when it chooses another in place of the part itself.</summary>
    private static string? LookOf(Figure figure, int part, KeyPose pose)
    {
        var chosen = pose.Bends.Where(bend => bend.IsVariant).Select(bend => bend.Part).ToArray();
        return Figure.IsShown(figure.Nodes[part], chosen)
            ? string.Join(' ', chosen.Where(variant => Below(figure, part).Any(node => node.Name == variant)).Order(StringComparer.Ordinal))
            : null;
    }

    private static bool HasPicture(Figure figure, int part) => Below(figure, part).Any(node => node.Picture != null);

    /// <summary>A part and all that belongs to it.</summary>
    private static IEnumerable<Node> Below(Figure figure, int part)
    {
        var inside = new HashSet<int> { part };
        for (var i = part; i < figure.Nodes.Count; i++)
            if (i == part || inside.Contains(figure.Nodes[i].Parent))
            {
                inside.Add(i);
                yield return figure.Nodes[i];
            }
    }
}
