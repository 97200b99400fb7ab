using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Games.Shapes;

/// <summary>Objects by their exact class, and by a name where there are several of one class.</summary>
public abstract class InstanceMap
{
    private readonly Dictionary<Type, Dictionary<string, object>> _items = [];

    /// <summary>False for null, and when the name is taken: the first one stays.</summary>
    public bool Add(object? instance, string name = "")
    {
        if (instance == null)
            return false;
        if (!_items.TryGetValue(instance.GetType(), out var named))
            _items.Add(instance.GetType(), named = []);
        return named.TryAdd(name, instance);
    }

    /// <summary>False when there is none of exactly this class and name.</summary>
    public bool TryGet<T>([NotNullWhen(true)] out T? instance, string name = "") where T : class
    {
        instance = _items.TryGetValue(typeof(T), out var named) && named.TryGetValue(name, out var found) ? (T)found : null;
        return instance != null;
    }

    public void Clear() => _items.Clear();

    protected List<object> All => [.. _items.Values.SelectMany(named => named.Values)];

    /// <summary>Removes an object. False when none was there.</summary>
    private protected bool Remove(Type type, string name) => _items.TryGetValue(type, out var named) && named.Remove(name);
}
