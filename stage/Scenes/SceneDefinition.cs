namespace Stage;

/// <summary>Builds a scene: a tree of named things, from back to front.</summary>
public abstract class SceneDefinition
{
    /// <summary>All objects are made and filled here; none of them wakes before the whole scene stands.</summary>
    protected internal abstract void Build(SceneObject root);
}
