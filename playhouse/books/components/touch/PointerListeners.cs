namespace Playhouse.Books;

/// <summary>
/// Hands on what fingers do to its object. It is switched on while somebody listens, since an object with a handler keeps fingers from
/// those behind and above it.
/// </summary>
internal abstract class PointerListeners : Component
{
    private readonly Dictionary<PointerEventType, Action<PointerEvent>?> _listeners = [];

    public void Add(PointerEventType type, Action<PointerEvent> listener)
    {
        _listeners[type] = _listeners.GetValueOrDefault(type) - listener + listener;
        Enabled = true;
    }

    /// <summary>False when nobody has ever listened to that.</summary>
    public bool Remove(PointerEventType type, Action<PointerEvent> listener)
    {
        if (!_listeners.TryGetValue(type, out var others))
            return false;
        _listeners[type] = others - listener;
        Enabled = _listeners.Values.Any(static left => left != null);
        return true;
    }

    private protected void Tell(PointerEventType type, PointerEvent pointer) => _listeners.GetValueOrDefault(type)?.Invoke(pointer);
}
