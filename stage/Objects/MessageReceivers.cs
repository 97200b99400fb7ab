namespace Stage;

/// <summary>
/// What may be called by a name that comes as data, as from a book. Every name and what it does stands in this table;
/// no data reaches anything else.
/// </summary>
public static class MessageReceivers
{
    private static readonly PerRun<Dictionary<string, Dictionary<Type, Func<Component, string, bool>>>> _all = new(() => []);

    /// <summary>Components of this kind answer to the name, in the way that was told last; several kinds may share one.</summary>
    public static void Register<T>(string name, Action<T, string> receive) where T : class
    {
        if (!_all.Value.TryGetValue(name, out var receivers))
            _all.Value[name] = receivers = [];
        receivers[typeof(T)] = (component, text) =>
        {
            if (component is not T receiver)
                return false;
            receive(receiver, text);
            return true;
        };
    }

    /// <summary>Hands a text to all components of an object that answer to the name. When there is none, a line in the log tells.</summary>
    public static void Send(SceneObject to, string name, string text)
    {
        var isHeard = false;
        foreach (var receive in _all.Value.GetValueOrDefault(name)?.Values.ToArray() ?? [])
            foreach (var component in to.Components.ToArray())
                isHeard |= Tell(component, name, text, receive);
        if (!isHeard)
            Log.Warn($"\"{to.Path}\" has nobody who answers to \"{name}\"");
    }

    private static bool Tell(Component component, string name, string text, Func<Component, string, bool> receive)
    {
        try
        {
            return !component.IsGone && receive(component, text);
        }
        catch (Exception error)
        {
            component.SceneObject.Host.Log.Failed(component, $"receiving \"{name}\"", error);
            return true;
        }
    }
}
