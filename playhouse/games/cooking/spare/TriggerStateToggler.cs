using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes a collider solid, or lets things pass through it.</summary>
public sealed class TriggerStateToggler : Component, IValueSetter<bool>
{
    internal Collider _currentCollider = null!;

    /// <param name="value">True lets things through.</param>
    public void SetValue(bool value) => _currentCollider.IsTrigger = value;
}
