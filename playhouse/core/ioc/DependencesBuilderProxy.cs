namespace Playhouse.Core;

/// <summary>
/// Gives components the services that others offer, by type. It wakes before both and outlives all scenes, and the one that
/// woke last counts.
/// </summary>
[HookOrder(-1000)]
public sealed class DependencesBuilderProxy : Component
{
    private static readonly PerRun<DependencesBuilderProxy?> _instance = new();

    private readonly DependencesBuilder _builder = new();

    public static DependencesBuilderProxy Instance =>
        _instance.Value
            ?? throw new InvalidOperationException($"No {nameof(DependencesBuilderProxy)} has woken: the first scene needs one");

    protected override void OnWake()
    {
        _instance.Value?.LetGo();
        _instance.Value = this;
        SceneObject.MakePermanent();
        Scenes.Unloaded.Add(OnSceneUnloaded);
    }

    protected override void OnDestroy() => LetGo();

    /// <inheritdoc cref="DependencesBuilder.BindDependence(Type, object, string[])"/>
    public void BindDependenceRealization<T>(object dependenceInstance, string[]? scenes) where T : class =>
        _builder.BindDependence<T>(dependenceInstance, scenes);

    /// <summary>Null, and a line in the log, when nothing is bound.</summary>
    public T? ResolveDependence<T>() where T : class => _builder.ResolveDependence<T>();

    /// <inheritdoc cref="DependencesBuilder.BindDynamicDependence(Type, object)"/>
    public void OnDynamicDependenceCreated<T>(object dependenceInstance) where T : class =>
        _builder.BindDynamicDependence<T>(dependenceInstance);

    public void OnDynamicDependenceDestroyed<T>() where T : class => _builder.UnbindDependence<T>();

    /// <inheritdoc cref="DependencesBuilder.ResolveDynamicDependence{T}"/>
    public void ResolveDynamicDependence<T>(Action<T> callback) where T : class => _builder.ResolveDynamicDependence(callback);

    public void DebugLog(string msg) => Log.Info($"LOG: {msg}");

    private void OnSceneUnloaded(Scene scene)
    {
        // The empty one before the first has no path that a binding could name.
        if (scene.Entry.Index < 0)
            return;
        Log.Info($"OnSceneUnloaded {scene.Name}");
        _builder.AutoUnbindDependences(scene.Entry.Path);
    }

    private void LetGo() => Scenes.Unloaded.Remove(OnSceneUnloaded);
}
