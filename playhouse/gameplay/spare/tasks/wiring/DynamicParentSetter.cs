namespace Playhouse.Gameplay;

/// <summary>Puts objects below the parent that it was last told. They keep their places in the world.</summary>
public sealed class DynamicParentSetter : Component, IValueSetter<Transform?>
{
    /// <summary>Null is the top of the scene.</summary>
    internal Transform? _parent;

    public void SetValue(Transform? value) => _parent = value;

    public void SetParentForTarget(SceneObject target) => SetParentForTarget(target.Transform);

    public void SetParentForTarget(Transform target) => target.SetParent(_parent);
}
