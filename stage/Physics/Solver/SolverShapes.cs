using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;

namespace Stage;

/// <summary>Turns a collider's outline into shapes that the solver knows: circles, convex pieces and edges.</summary>
internal static class SolverShapes
{
    private const float Density = 1;

    // The solver takes no points that lie closer together.
    private const float Closest = 0.006f;

    /// <param name="space">Of the body that gets them.</param>
    /// <param name="isScenery">
    /// It stands still, and things slide over it: then it is made of edges, as nothing catches on their seams. A simple shape has a core,
    /// too.
    /// </param>
    public static IEnumerable<Shape> Of(Outline outline, in SolverSpace space, bool isScenery)
    {
        if (outline.Radius > 0)
            return [new CircleShape(outline.Radius, Density) { Position = space.ToLocal(outline.Segments[0].From).ToSolver() }];
        var lines = Lines(outline, space);
        if (!outline.IsSolid)
            return lines.SelectMany(line => Edges(line, isClosed: false));
        var mayBeSimple = lines is [{ Count: <= ConvexDecomposition.MaxCorners }];
        var pieces = mayBeSimple || !isScenery ? ConvexDecomposition.Of(lines) : [];
        if (isScenery && pieces.Count > 1)
            pieces.Clear();
        var solids = pieces.Where(p => ConvexDecomposition.Area(p) > Closest * Closest).Select(p => new PolygonShape(ToSolver(p), Density));
        return isScenery ? lines.SelectMany(line => Edges(line, isClosed: true)).Concat(solids) : solids;
    }

    /// <summary>The points of each line, without those too close to the one before.</summary>
    private static List<List<Vector2>> Lines(Outline outline, in SolverSpace space)
    {
        var lines = new List<List<Vector2>>();
        foreach (ref readonly var segment in outline.Segments)
        {
            if (segment.StartsPath)
                lines.Add([space.ToLocal(segment.From)]);
            var point = space.ToLocal(segment.To);
            if (Vector2.Distance(lines[^1][^1], point) > Closest)
                lines[^1].Add(point);
        }
        if (outline.IsSolid)
            foreach (var line in lines)
                while (line.Count > 1 && Vector2.Distance(line[0], line[^1]) < Closest)
                    line.RemoveAt(line.Count - 1);
        lines.RemoveAll(l => l.Count < (outline.IsSolid ? 3 : 2));
        return lines;
    }

    /// <summary>An open line goes on straight at both ends, so that nothing trips where two grounds meet.</summary>
    private static IEnumerable<Shape> Edges(List<Vector2> line, bool isClosed)
    {
        Vector2[] corners = isClosed
            ? [line[^1], .. line, line[0], line[1]]
            : [line[0] * 2 - line[1], .. line, line[^1] * 2 - line[^2]];
        for (var i = 3; i < corners.Length; i++)
            yield return new SolverEdge(corners[i - 3], corners[i - 2], corners[i - 1], corners[i]);
    }

    private static Vertices ToSolver(List<Vector2> line) => [.. line.Select(SolverVectors.ToSolver)];
}
