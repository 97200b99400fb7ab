namespace Playhouse.Gameplay;

/// <summary>Hands a transform on to objects that take one.</summary>
public sealed class TransformValueSetter : Component
{
    internal Transform? _cachedTransform;

    public void CacheTransform(Transform? value) => _cachedTransform = value;

    public void SetTransformForTarget(SceneObject target) =>
        target.Require<IValueSetter<Transform?>>($"a {nameof(DynamicParentSetter)}").SetValue(_cachedTransform);
}
