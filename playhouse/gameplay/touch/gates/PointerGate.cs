namespace Playhouse.Gameplay;

/// <summary>Hands a finger's position on when its filter permits, converted.</summary>
public abstract class PointerGate : Component
{
    /// <summary>Null always permits.</summary>
    internal IFilterBehaviour? _filter;

    /// <summary>Null changes nothing.</summary>
    internal IValueTransferer<Vector2, Vector2>? _valueTransferer;

    private protected void HandOn(Vector2 position, SceneEvent<Vector2> listeners)
    {
        if (_filter.Permits())
            listeners.Raise(_valueTransferer?.Transfer(position) ?? position);
    }
}
