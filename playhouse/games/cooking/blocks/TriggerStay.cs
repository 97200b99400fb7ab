using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Lets the colliders through that all of its filters permit, again and again while they stay.</summary>
public sealed class TriggerStay : Component
{
    internal IFilterBehaviour[] _filters = [];

    /// <summary>Shows the collider to filters that judge it, before they are asked.</summary>
    internal readonly SceneEvent<Collider> _conditionSettingEvent = new();
    internal readonly SceneEvent<Collider> _stay = new();

    public void OnStay(Collider other)
    {
        _conditionSettingEvent.Raise(other);
        if (_filters.Permit())
            _stay.Raise(other);
    }
}
