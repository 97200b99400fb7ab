namespace Playhouse.Books;

/// <summary>Finds the files of a book, loads them when a scene needs them, and lets them go with it.</summary>
public sealed class AssetsManager : Component
{
    internal Player player = null!;

    /// <summary>Something is on its way.</summary>
    public bool Loading => throw new NotImplementedException();

    /// <summary>Reads the project file of a folder.</summary>
    public void Initialize(string folder, Action<Table> onComplete, Action onFail) => throw new NotImplementedException();

    /// <summary>The callback gets the resource each time that it is loaded, and null when it is let go.</summary>
    /// <param name="owner">A component, scene or node of the book: tells with which scene the resource comes and goes.</param>
    public BaseCallback? Register<T>(Component? owner, string? key, Action<T?> callback) where T : class => throw new NotImplementedException();

    public BaseCallback? Register<T, TData>(Component? owner, string? key, Action<T?, TData> callback, TData data) where T : class =>
        throw new NotImplementedException();

    public void UnRegister(object registration) => throw new NotImplementedException();
    public void SetResourceTag(string key, string? tag) => throw new NotImplementedException();
    public bool HasResource(string key) => throw new NotImplementedException();

    public void Load(Project project, Action? onComplete) => throw new NotImplementedException();
    public void Unload(Project project) => throw new NotImplementedException();

    /// <param name="loads">Given a key and a tag, tells what takes part; null for all.</param>
    /// <param name="unloads">Likewise.</param>
    public void Load(Scene? scene, Action? onComplete, Func<string, string?, bool>? loads = null, Func<string, string?, bool>? unloads = null) =>
        throw new NotImplementedException();

    public void Unload(Scene? scene, Action? onComplete, Func<string, string?, bool>? loads = null, Func<string, string?, bool>? unloads = null) =>
        throw new NotImplementedException();

    public void Load(IReadOnlySet<string> keys, Action? onComplete) => throw new NotImplementedException();
    public void Unload(IReadOnlySet<string> keys) => throw new NotImplementedException();

    public void SwitchScene(
        Scene? oldScene, Scene? newScene, Action? onComplete, Func<string, string?, bool>? loads = null, Func<string, string?, bool>? unloads = null) =>
        throw new NotImplementedException();

    public void UnloadAll() => throw new NotImplementedException();
    public void MemoryCleanup() => throw new NotImplementedException();
}
