namespace Stage;

/// <summary>
/// A <see cref="SceneEvent"/> that hands its listeners something. Listeners are called in the order of their list; one that is added or removed
/// while the event is raised counts from the next time on.
/// </summary>
public sealed class SceneEvent<T>
{
    // Replaced, not changed: a raise goes on with the list that it began with.
    internal Action<T>[] Listeners { get; set; } = [];

    public SceneEvent(params Action<T>[] listeners) => Listeners = listeners;

    public int Count => Listeners.Length;

    public void Add(Action<T> listener) => Listeners = [.. Listeners, listener];

    /// <summary>Takes out the last listener that is equal.</summary>
    public void Remove(Action<T> listener)
    {
        var at = Array.LastIndexOf(Listeners, listener);
        if (at >= 0)
            Listeners = [.. Listeners[..at], .. Listeners[(at + 1)..]];
    }

    public void Clear() => Listeners = [];

    public void Raise(T argument)
    {
        foreach (var listener in Listeners)
        {
            try
            {
                listener(argument);
            }
            catch (Exception error)
            {
                Host.Current.Log.Failed(listener.Target ?? "An event", listener.Method.Name, error);
            }
        }
    }

    public static SceneEvent<T> operator +(SceneEvent<T> to, Action<T> listener)
    {
        to.Add(listener);
        return to;
    }
}
