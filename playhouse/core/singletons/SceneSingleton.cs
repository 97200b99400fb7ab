namespace Playhouse.Core;

/// <summary>
/// A component that exists once and outlives its scene. <see cref="Instance"/> finds it in a scene, or makes it.
/// </summary>
/// <typeparam name="T">The component's own class. When that is abstract, a scene has to bring one.</typeparam>
public abstract class SceneSingleton<T> : Component where T : SceneSingleton<T>
{
    private static readonly PerRun<T?> _instance = new();
    private static readonly PerRun<bool> _isAwakened = new();
    private static readonly PerRun<bool> _isStarted = new();
    private static readonly PerRun<bool> _isDestroyed = new();

    /// <summary>Null once it was destroyed, as happens when the app ends: then no new one is made.</summary>
    public static T? Instance
    {
        get
        {
            if (_instance.Value.Alive() is { } known)
                return known;
            if (IsDestroyed)
                return null;
            return _instance.Value = FindExistingInstance() ?? CreateNewInstance();
        }
    }

    public static bool IsAwakened => _isAwakened.Value;
    public static bool IsStarted => _isStarted.Value;
    public static bool IsDestroyed => _isDestroyed.Value;

    public static T? FindExistingInstance() => Scenes.Find<T>();

    public static T? CreateNewInstance() => typeof(T).IsAbstract
        ? null
        : Scenes.Permanent.Root.Add($"__{typeof(T).Name} (Singleton)").Add(Activator.CreateInstance<T>());

    /// <summary>
    /// Called once a run, and never on a second component of this class. The same goes for <see cref="OnStarted"/> and <see
    /// cref="OnDestroyed"/>.
    /// </summary>
    protected virtual void OnAwakened() { }

    protected virtual void OnStarted() { }

    protected virtual void OnDestroyed() { }

    protected sealed override void OnWake()
    {
        if (_instance.Value.Alive() is { } first && first != this)
        {
            DestroyComponentNow();
            return;
        }
        _instance.Value = (T)this;
        SceneObject.MakePermanent();
        if (IsAwakened)
            return;
        OnAwakened();
        _isAwakened.Value = true;
    }

    protected sealed override void OnStart()
    {
        if (IsStarted)
            return;
        OnStarted();
        _isStarted.Value = true;
    }

    protected sealed override void OnDestroy()
    {
        if (_instance.Value != this)
            return;
        _isDestroyed.Value = true;
        OnDestroyed();
    }
}
