using Stage;

namespace Director.Trials.Driving;

/// <summary>Land along a curve: painted in bands from its edge down, and solid where something is to drive on it.</summary>
internal static class Hills
{
    private const float Step = 0.4f;

    // Depth below the edge, and color from there on; two of the same depth make a sharp border.
    private static readonly (float Depth, string Color)[] _near =
    [
        (0, "#c4ec93"), (0.14f, "#c4ec93"), (0.14f, "#8ccf5a"), (0.75f, "#76bc4b"), (0.75f, "#5fa83c"), (0.87f, "#5fa83c"),
        (0.87f, "#dcb871"), (1.6f, "#d3a765"), (1.6f, "#c98f5a"), (12, "#9a6539"),
    ];

    private static readonly (float Depth, string Color)[] _far = [(0, "#b9e3a4"), (2, "#a5dba0"), (12, "#8fd08a")];

    public static SceneObject Road(Curve heights)
    {
        var edge = Edge(heights);
        return new SceneObject("Road", new EdgeCollider { Points = edge, Friction = 0.9f }, new MeshRenderer { Mesh = Paint(edge, _near) });
    }

    public static SceneObject Distance(Curve heights) =>
        new("Distance", new MeshRenderer { Mesh = Paint(Edge(heights), _far) });

    private static Vector2[] Edge(Curve heights)
    {
        var start = heights[0].Time;
        var count = (int)((heights.Length - start) / Step);
        return [.. Enumerable.Range(0, count).Select(i => start + i * Step).Select(x => new Vector2(x, heights.At(x)))];
    }

    private static Mesh Paint(Vector2[] edge, (float Depth, string Color)[] bands)
    {
        var mesh = new Mesh();
        for (var i = 0; i < edge.Length; i++)
        {
            foreach (var (depth, color) in bands)
                mesh.Add(new MeshVertex((edge[i].X, edge[i].Y - depth)) { Color = Color.Parse(color) });
            for (var band = 1; band < bands.Length && i > 0; band++)
            {
                var at = i * bands.Length + band;
                mesh.AddQuad(at - 1, at, at - bands.Length, at - bands.Length - 1);
            }
        }
        return mesh;
    }
}
