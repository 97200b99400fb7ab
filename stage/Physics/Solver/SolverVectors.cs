namespace Stage;

/// <summary>Converts vectors to those of the physics library, and back.</summary>
internal static class SolverVectors
{
    public static nkast.Aether.Physics2D.Common.Vector2 ToSolver(this Vector2 v) => new(v.X, v.Y);

    public static Vector2 ToStage(this nkast.Aether.Physics2D.Common.Vector2 v) => new(v.X, v.Y);
}
