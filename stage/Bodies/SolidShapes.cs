using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.Decomposition;

namespace Stage;

/// <summary>Turns a collider's outline into shapes that the solver knows: circles, convex pieces and chains of edges.</summary>
internal static class SolidShapes
{
    private const float Density = 1;
    private const int MostCorners = 8;

    // The solver takes no points that lie closer together.
    private const float Closest = 0.006f;

    /// <param name="frame">The pose of the body that gets them.</param>
    /// <param name="isScenery">It stands still: then edges do for what isn't convex, and nothing catches on inner seams.</param>
    public static List<Shape> Of(Outline outline, in FlatPose frame, bool isScenery)
    {
        var shapes = new List<Shape>();
        if (outline.Radius > 0)
        {
            shapes.Add(new CircleShape(outline.Radius, Density) { Position = frame.ToLocal(outline.Sides[0].From).ToSolver() });
            return shapes;
        }
        var lines = Lines(outline, frame);
        if (!outline.IsSolid)
            shapes.AddRange(lines.Where(l => l.Count > 1).Select(Chain));
        else if (lines is [{ Count: > 2 and <= MostCorners } only] && only.IsConvex() && IsBroad(only))
            shapes.Add(new PolygonShape(only, Density));
        else if (isScenery)
            shapes.AddRange(lines.Where(l => l.Count > 2).Select(l => new ChainShape(l, createLoop: true)));
        else
            shapes.AddRange(Pieces(lines).Where(IsBroad).Select(p => new PolygonShape(p, Density)));
        return shapes;
    }

    /// <summary>The points of each line, without those too close to the one before.</summary>
    private static List<Vertices> Lines(Outline outline, in FlatPose frame)
    {
        var lines = new List<Vertices>();
        foreach (ref readonly var side in outline.Sides)
        {
            if (side.StartsPath)
                lines.Add([frame.ToLocal(side.From).ToSolver()]);
            Add(lines[^1], frame.ToLocal(side.To).ToSolver());
        }
        if (outline.IsSolid)
            foreach (var line in lines)
                while (line.Count > 1 && AreClose(line[0], line[^1]))
                    line.RemoveAt(line.Count - 1);
        return lines;
    }

    private static void Add(Vertices line, nkast.Aether.Physics2D.Common.Vector2 point)
    {
        if (!AreClose(line[^1], point))
            line.Add(point);
    }

    private static bool AreClose(nkast.Aether.Physics2D.Common.Vector2 a, nkast.Aether.Physics2D.Common.Vector2 b) =>
        (a - b).LengthSquared() < Closest * Closest;

    private static bool IsBroad(Vertices shape) => shape.GetArea() > Closest * Closest;

    /// <summary>Goes on straight at both ends, so that nothing trips where two grounds meet.</summary>
    private static ChainShape Chain(Vertices line) => new(line)
    {
        PrevVertex = line[0] + line[0] - line[1],
        NextVertex = line[^1] + line[^1] - line[^2],
    };

    private static IEnumerable<Vertices> Pieces(List<Vertices> lines) =>
        lines.SelectMany(l => Triangulate.ConvexPartition(l, TriangulationAlgorithm.Bayazit));
}
