using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Games.Shapes;

/// <summary>
/// The services of the shapes game by their exact class, and by a name where there are several of one class. They are there from the
/// moment in which the game is entered until it is left.
/// </summary>
public sealed class IoC
{
    private static readonly PerRun<IoC?> _singleton = new();

    private readonly Dictionary<Type, Dictionary<string, object>> _items = [];

    public static IoC Singleton => _singleton.Value ??= new IoC();

    /// <summary>From now on it is empty.</summary>
    public static void Init() => _singleton.Value = null;

    /// <inheritdoc cref="Add"/>
    public static bool AddInstance(object? instance, string name = "") => Singleton.Add(instance, name);

    /// <summary>False when there is none of exactly this class and name.</summary>
    public static bool TryResolve<T>([NotNullWhen(true)] out T? instance, string name = "") where T : class => Singleton.TryGet(out instance, name);

    /// <inheritdoc cref="TryResolve"/>
    /// <returns>Null when there is none.</returns>
    public static T? Resolve<T>(string name = "") where T : class => TryResolve<T>(out var instance, name) ? instance : null;

    /// <summary>False when none was there.</summary>
    public static bool RemoveInstance(Type type, string name = "") => Singleton.Remove(type, name);

    /// <param name="instance">Only its class counts.</param>
    /// <param name="name">Of the one to remove.</param>
    public static bool RemoveInstance<T>(T? instance, string name = "") where T : class => Singleton.Remove(typeof(T), name);

    /// <summary>False for null, and when the name is taken: the first one stays.</summary>
    public bool Add(object? instance, string name = "")
    {
        if (instance == null)
            return false;
        if (!_items.TryGetValue(instance.GetType(), out var named))
            _items.Add(instance.GetType(), named = []);
        return named.TryAdd(name, instance);
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? instance, string name = "") where T : class
    {
        instance = _items.TryGetValue(typeof(T), out var named) && named.TryGetValue(name, out var found) ? (T)found : null;
        return instance != null;
    }

    public List<object> GetAllItem() => [.. _items.Values.SelectMany(named => named.Values)];

    public void Clear() => _items.Clear();

    private bool Remove(Type type, string name) => _items.TryGetValue(type, out var named) && named.Remove(name);
}
