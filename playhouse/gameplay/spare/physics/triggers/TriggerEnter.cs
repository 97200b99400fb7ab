namespace Playhouse.Gameplay;

/// <summary>Lets the colliders through that all of its filters permit.</summary>
public sealed class TriggerEnter : Component, ITriggerEnterBehaviour
{
    internal IFilterBehaviour[] _filters = [];

    /// <summary>Shows the collider to filters that judge it, before they are asked.</summary>
    internal readonly SceneEvent<Collider> _conditionSettingEvent = new();
    internal readonly SceneEvent<Collider> _entered = new();

    public void Enter(Collider other)
    {
        _conditionSettingEvent.Raise(other);
        if (_filters.Permit())
            _entered.Raise(other);
    }
}
