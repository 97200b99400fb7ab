namespace Playhouse.Gameplay;

/// <summary>Puts what it is handed below its parent, without moving it in the world.</summary>
public sealed class ParentSetter : Component
{
    /// <summary>Null for the top of the scene.</summary>
    internal Transform? _parentTransform;

    public void SetParent(SceneObject item) => item.Transform.SetParent(_parentTransform);
}
