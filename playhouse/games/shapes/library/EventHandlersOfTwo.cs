/*
 * Keeps handlers in one delegate and calls them with two values, in the order of their latest Add.
 */
namespace Playhouse.Games.Shapes;

/// <inheritdoc cref="EventHandlers{T}"/>
public sealed class EventHandlers<T1, T2>
{
    private Action<T1, T2>? _handlers;

    public void Add(Action<T1, T2>? handler)
    {
        // Removing an absent handler does nothing.
        _handlers -= handler;
        _handlers += handler;
    }

    public void Remove(Action<T1, T2>? handler) => _handlers -= handler;

    public void Clear() => _handlers = null;

    public void Raise(T1 first, T2 second) => _handlers?.Invoke(first, second);
}
