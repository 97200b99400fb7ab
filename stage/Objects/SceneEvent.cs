namespace Stage;

/// <summary>
/// Something that scenes listen to. Listeners are called in the order of their list; one that is added or removed
/// while the event is raised counts from the next time on.
/// </summary>
public sealed class SceneEvent
{
    // Replaced, not changed: a raise goes on with the list that it began with.
    internal Action[] Listeners { get; set; } = [];

    public SceneEvent(params Action[] listeners) => Listeners = listeners;

    public int Count => Listeners.Length;

    public void Add(Action listener) => Listeners = [.. Listeners, listener];

    /// <summary>Takes out the last listener that is equal.</summary>
    public void Remove(Action listener)
    {
        var at = Array.LastIndexOf(Listeners, listener);
        if (at >= 0)
            Listeners = [.. Listeners[..at], .. Listeners[(at + 1)..]];
    }

    public void Clear() => Listeners = [];

    public void Raise()
    {
        foreach (var listener in Listeners)
        {
            try
            {
                listener();
            }
            catch (Exception error)
            {
                Host.Current.Log.Failed(listener.Target ?? "An event", listener.Method.Name, error);
            }
        }
    }

    public static SceneEvent operator +(SceneEvent to, Action listener)
    {
        to.Add(listener);
        return to;
    }
}
