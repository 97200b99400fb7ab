namespace Playhouse.Games.Shapes;

/// <summary>
/// Parts what drifts along together, one on the other: they would hide each other until one of them comes to a wall. Pieces that only cross
/// are left alone.
/// </summary>
internal static class OverlapSeparation
{
    /// <summary>The share of the larger one's radius below which two pieces hide each other's faces.</summary>
    private const float Near = 0.7f;

    /// <summary>The difference of their speeds, in units a second, below which two pieces take seconds to part.</summary>
    private const float Slow = 0.8f;

    public static void Part(List<Shape> shapes, List<Hole> holes)
    {
        for (var i = 0; i < shapes.Count; i++)
        {
            for (var j = 0; j < i; j++)
                if (AreTogether(shapes[i], shapes[j]))
                    TurnRound(IsBehind(shapes[i], shapes[j]) ? shapes[i] : shapes[j]);
            foreach (var hole in holes)
                if (AreTogether(shapes[i], hole))
                    TurnRound(shapes[i]);
        }
    }

    private static bool AreTogether(DriftingPiece one, DriftingPiece other) =>
        one.IsDrifting && other.IsDrifting
        && Vector2.Distance(one.Transform.Position, other.Transform.Position) < Near * MathF.Max(one.Radius, other.Radius)
        && Vector2.Distance(one.Direction * one.Speed, other.Direction * other.Speed) < Slow;

    private static bool IsBehind(DriftingPiece one, DriftingPiece other) =>
        Vector2.Dot(one.Direction, other.Transform.Position - one.Transform.Position) > 0;

    private static void TurnRound(Shape shape) => shape.Direction = -shape.Direction;
}
