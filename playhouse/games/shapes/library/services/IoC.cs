using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Games.Shapes;

/// <summary>The services of the shapes game. They are there from the moment in which the game is entered until it is left.</summary>
public sealed class IoC : InstanceMap
{
    private static readonly PerRun<IoC?> _singleton = new();

    public static IoC Singleton => _singleton.Value ??= new IoC();

    /// <summary>Forgets all services.</summary>
    public static void Init() => _singleton.Value = null;

    /// <inheritdoc cref="InstanceMap.Add"/>
    public static bool AddInstance(object? instance, string name = "") => Singleton.Add(instance, name);

    /// <inheritdoc cref="InstanceMap.TryGet"/>
    public static bool TryResolve<T>([NotNullWhen(true)] out T? instance, string name = "") where T : class =>
        Singleton.TryGet(out instance, name);

    /// <inheritdoc cref="TryResolve"/>
    /// <returns>Null when there is none.</returns>
    public static T? Resolve<T>(string name = "") where T : class => TryResolve<T>(out var instance, name) ? instance : null;

    /// <inheritdoc cref="InstanceMap.Remove"/>
    public static bool RemoveInstance(Type type, string name = "") => Singleton.Remove(type, name);

    /// <param name="instance">Only its class counts.</param>
    /// <param name="name">The name of the service to remove.</param>
    public static bool RemoveInstance<T>(T? instance, string name = "") where T : class => Singleton.Remove(typeof(T), name);

    public List<object> GetAllItem() => All;
}
