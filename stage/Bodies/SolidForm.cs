namespace Stage;

/// <summary>All that a solid collider's shapes follow from: how it lies on its body, and its settings.</summary>
internal readonly record struct SolidForm(
    Vector2 Right, Vector2 Up, Vector2 Origin, int ShapeVersion, int Layer, bool IsScenery, float Friction, float Bounciness)
{
    // A tenth of a pixel: less is the rounding of a part that moves with its body.
    private const float Rounding = 1e-3f;

    public static SolidForm Of(Collider collider, in FlatPose frame, bool isScenery)
    {
        ref readonly var world = ref collider.Transform.World;
        return new SolidForm(
            frame.DirectionToLocal(world.XAxis), frame.DirectionToLocal(world.YAxis), frame.ToLocal(world.Origin),
            collider.ShapeVersion, collider.SceneObject.Layer, isScenery, collider.Friction, collider.Bounciness);
    }

    public bool IsLike(in SolidForm other) =>
        IsNear(Right, other.Right) && IsNear(Up, other.Up) && IsNear(Origin, other.Origin)
        && (ShapeVersion, Layer, IsScenery, Friction, Bounciness)
        == (other.ShapeVersion, other.Layer, other.IsScenery, other.Friction, other.Bounciness);

    private static bool IsNear(Vector2 a, Vector2 b) => MathF.Abs(a.X - b.X) < Rounding && MathF.Abs(a.Y - b.Y) < Rounding;
}
