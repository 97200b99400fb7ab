namespace Playhouse.Gameplay;

/// <summary>Lets the colliders through that all of its filters permit.</summary>
public sealed class TriggerExit : Component, ITriggerExitBehaviour
{
    internal IFilterBehaviour[] _filters = [];

    /// <summary>Shows the collider to filters that judge it, before they are asked.</summary>
    internal readonly SceneEvent<Collider> _conditionSettingEvent = new();
    internal readonly SceneEvent<Collider> _exited = new();

    public void Exit(Collider other)
    {
        _conditionSettingEvent.Raise(other);
        if (_filters.Permit())
            _exited.Raise(other);
    }
}
