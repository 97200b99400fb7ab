using System.Diagnostics.CodeAnalysis;

namespace Playhouse.Games.Shapes;

/// <summary>Like <see cref="IoC"/>, but the same from the start of the app to its end.</summary>
public class PersistentIoC : InstanceMap
{
    private static readonly PerRun<PersistentIoC> _singleton = new(() => new PersistentIoC());

    protected PersistentIoC() { }

    public static PersistentIoC Singleton => _singleton.Value;

    /// <inheritdoc cref="InstanceMap.Add"/>
    public static bool AddInstance(object? instance, string name = "") => Singleton.Add(instance, name);

    /// <inheritdoc cref="InstanceMap.TryGet"/>
    public static bool TryResolve<T>([NotNullWhen(true)] out T? instance, string name = "") where T : class =>
        Singleton.TryGet(out instance, name);

    /// <inheritdoc cref="InstanceMap.Remove"/>
    public static bool RemoveInstance(Type type, string name = "") => Singleton.Remove(type, name);

    /// <inheritdoc cref="IoC.RemoveInstance{T}"/>
    public static bool RemoveInstance<T>(T? instance, string name = "") where T : class => Singleton.Remove(typeof(T), name);
}
