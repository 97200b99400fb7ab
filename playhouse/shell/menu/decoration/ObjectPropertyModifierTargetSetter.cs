/*
 * Hands one platform to the listed modifiers, from the default at the start or by a later call;
 * they then follow its position each late frame.
 */
namespace Playhouse.Shell;

/// <summary>Tells the modifiers of a decoration which platform they belong to.</summary>
public sealed class ObjectPropertyModifierTargetSetter : Component
{
    /// <summary>
    /// While true, a live default replaces a target that was set before OnStart.
    /// </summary>
    internal bool _canSetOnStart = true;
    internal Transform? _defaultTargetTransform;
    internal OnScrollPropertyModifier[] _modifiers = [];

    protected override void OnStart()
    {
        if (_canSetOnStart && _defaultTargetTransform.Alive() is { } target)
            SetModifiersTarget(target);
    }

    /// <summary>
    /// Null halts the modifiers, leaving the decoration as last changed.
    /// </summary>
    public void SetModifiersTarget(Transform? target)
    {
        foreach (var modifier in _modifiers)
            modifier.TargetTransform = target;
    }
}
