/*
 * Keeps one transform from CacheTransform until SetTransformForTarget passes it to the target's
 * own setter.
 */
namespace Playhouse.Gameplay;

/// <summary>Hands a transform on to objects that take one.</summary>
public sealed class TransformValueSetter : Component
{
    internal Transform? _cachedTransform;

    public void CacheTransform(Transform? value) => _cachedTransform = value;

    public void SetTransformForTarget(SceneObject target)
    {
        var setter = target.Get<IValueSetter<Transform?>>()
            ?? throw new ArgumentException($"\"{target.Path}\" takes no transform: give it a {nameof(DynamicParentSetter)}");
        // Null goes through too, and the cache stays filled for further targets.
        setter.SetValue(_cachedTransform);
    }
}
