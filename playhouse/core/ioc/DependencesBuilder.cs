using System.Reflection;

namespace Playhouse.Core;

/// <summary>
/// Knows for each type the one object that stands for it. An object that is gone stands for nothing, and its place is free.
/// </summary>
public sealed class DependencesBuilder
{
    private readonly Dictionary<Type, DependenceData> _dependences = [];
    private readonly Dictionary<Type, List<Action<object>>> _lazyInjectables = [];

    /// <inheritdoc cref="BindDependence(Type, object, string[])"/>
    public void BindDependence<T>(object dependenceRealization, string[]? scenes) where T : class =>
        BindDependence(typeof(T), dependenceRealization, scenes);

    /// <summary>The first one that is bound stays. Callbacks that wait go on waiting for a dynamic one.</summary>
    /// <param name="scenes">The paths of the scenes whose end the binding outlives; null for none.</param>
    public void BindDependence(Type dependenceAbstraction, object dependenceRealization, string[]? scenes) =>
        Bind(dependenceAbstraction, dependenceRealization, scenes, "dependence");

    /// <inheritdoc cref="BindDynamicDependence(Type, object)"/>
    public void BindDynamicDependence<T>(object dependenceRealization) where T : class =>
        BindDynamicDependence(typeof(T), dependenceRealization);

    /// <summary>Binds until the next scene ends, and answers all who wait. When one of them fails, all wait for the next.</summary>
    public void BindDynamicDependence(Type dependenceAbstraction, object dependenceRealization)
    {
        if (!Bind(dependenceAbstraction, dependenceRealization, null, "dynamic dependence")
            || !_lazyInjectables.TryGetValue(dependenceAbstraction, out var waiting))
            return;
        foreach (var inject in waiting)
            inject(dependenceRealization);
        _lazyInjectables.Remove(dependenceAbstraction);
    }

    public T? ResolveDependence<T>() where T : class => (T?)ResolveDependence(typeof(T));

    public object? ResolveDependence(Type dependenceAbstraction)
    {
        var found = Find(dependenceAbstraction);
        if (found == null)
            Log.Warn($"[IOC] Not find dependence by type {dependenceAbstraction.Name}");
        return found;
    }

    /// <summary>Calls back at once, or as soon as something is bound dynamically.</summary>
    public void ResolveDynamicDependence<T>(Action<T> callback) where T : class
    {
        if (Find(typeof(T)) is { } found)
            Inject(found);
        else if (_lazyInjectables.TryGetValue(typeof(T), out var waiting))
            waiting.Add(Inject);
        else
            _lazyInjectables[typeof(T)] = [Inject];

        void Inject(object realization)
        {
            try
            {
                callback((T)realization);
            }
            catch (Exception error)
            {
                throw new InjectCallbackException($"Exception then invoking {typeof(T).FullName} to {callback.Method.Name}", error);
            }
        }
    }

    public void UnbindDependence<T>() where T : class => UnbindDependence(typeof(T));

    public void UnbindDependence(Type dependenceAbstraction)
    {
        if (!_dependences.Remove(dependenceAbstraction))
            Log.Warn($"[IOC] UnbindDependence fail: non find dependence for {dependenceAbstraction.Name}");
    }

    /// <summary>Unbinds what doesn't outlive the end of this scene.</summary>
    public void AutoUnbindDependences(string newScenePath)
    {
        foreach (var (type, dependence) in _dependences.ToArray())
            if (dependence.Scenes?.Contains(newScenePath) != true)
                UnbindDependence(type);
    }

    /// <summary>Fails when a field of the second type is marked as bound to the first.</summary>
    public void CheckCircularDependency(Type typeA, Type typeB)
    {
        foreach (var field in typeB.GetFields(BindingFlags.Instance | BindingFlags.NonPublic))
            if (field.GetCustomAttribute<BinderAttribute>()?.Abstraction == typeA)
                throw new CircularDependencyException(
                    $"[IOC] Fail BindDependence for {typeB.Name}: Circular Dependency find in field {field.Name}");
    }

    private bool Bind(Type type, object realization, string[]? scenes, string kind)
    {
        if (Find(type) is { } current)
        {
            Log.Warn($"[IOC] Already binded {kind} for {type.Name} (Current: {current.GetType().Name})");
            return false;
        }
        _dependences[type] = new DependenceData(realization, scenes);
        return true;
    }

    private object? Find(Type type) => _dependences.GetValueOrDefault(type)?.Object.Alive();
}
