using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using SolverTransform = nkast.Aether.Physics2D.Common.Transform;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;

namespace Stage;

/// <summary>
/// A side of an outline. It knows the corners before and after it, so that nothing trips on the seams. The solver's chains would do
/// the same, but share a scratch edge among all threads.
/// </summary>
internal sealed class SolverEdge : EdgeShape
{
    public SolverEdge(Vector2 before, Vector2 from, Vector2 to, Vector2 after) : base(from.ToSolver(), to.ToSolver())
    {
        HasVertex0 = HasVertex3 = true;
        Vertex0 = before.ToSolver();
        Vertex3 = after.ToSolver();
    }

    /// <summary>It never changes, so the solver needs no copy.</summary>
    public override Shape Clone() => this;

    /// <summary>Without a margin, as the solver adds its own: each pair that it takes for near costs time in every step.</summary>
    public override void ComputeAABB(out AABB bounds, ref SolverTransform transform, int childIndex)
    {
        var from = SolverTransform.Multiply(Vertex1, ref transform);
        var to = SolverTransform.Multiply(Vertex2, ref transform);
        SolverVector.Min(ref from, ref to, out bounds.LowerBound);
        SolverVector.Max(ref from, ref to, out bounds.UpperBound);
    }
}
