namespace Stage;

/// <summary>All that a solid collider's shapes follow from, besides how it lies on its body.</summary>
internal readonly record struct SolidForm(int ShapeVersion, int Layer, bool IsScenery, float Friction, float Bounciness)
{
    public static SolidForm Of(Collider collider, bool isScenery) =>
        new(collider.ShapeVersion, collider.SceneObject.Layer, isScenery, collider.Friction, collider.Bounciness);
}
