namespace Stage;

/// <summary>
/// The settings from which a solid collider's shapes in the solver are built. When they change, the shapes are built anew.
/// </summary>
internal readonly record struct SolverShapeKey(int ShapeVersion, int Layer, bool IsScenery, float Friction, float Bounciness)
{
    public static SolverShapeKey Of(Collider collider, bool isScenery) =>
        new(collider.ShapeVersion, collider.SceneObject.Layer, isScenery, collider.Friction, collider.Bounciness);
}
