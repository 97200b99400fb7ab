namespace Playhouse.Games.Shapes;

/// <summary>Calls each handler once, however often it was added.</summary>
public sealed class EventHandlers<T>
{
    private Action<T>? _handlers;

    public void Add(Action<T>? handler)
    {
        _handlers -= handler;
        _handlers += handler;
    }

    public void Remove(Action<T>? handler) => _handlers -= handler;

    public void Clear() => _handlers = null;

    public void Raise(T sender) => _handlers?.Invoke(sender);

    /// <summary>Forgets the handlers first, so that they can add others for the next time.</summary>
    public void RaiseOnce(T sender)
    {
        var handlers = _handlers;
        Clear();
        handlers?.Invoke(sender);
    }
}
