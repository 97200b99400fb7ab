namespace Playhouse.Core;

/// <summary>
/// Small choices that components name in their scenes, such as the picture that a child painted last. One object carries it
/// through all scenes.
/// </summary>
public sealed class AutoPrefsProxy : Component
{
    private static readonly PerRun<AutoPrefsProxy?> _instance = new();

    private AutoPrefsInjector _autoPrefs = null!;

    /// <summary>The one that woke last.</summary>
    public static AutoPrefsProxy? Instance => _instance.Value.Alive();

    protected override void OnWake()
    {
        _instance.Value = this;
        SceneObject.MakePermanent();
        _autoPrefs = new AutoPrefsInjector();
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            Save();
    }

    // It may have been minimized for long, and there may be room on the disk now.
    protected override void OnQuit() => Save();

    /// <summary>False, 0 or null for a name that was never saved; fails when it was saved as another type.</summary>
    public T? GetPrefData<T>(string prefName) => _autoPrefs.GetSavedData(prefName) is { } value ? (T)value : default;

    /// <inheritdoc cref="AutoPrefsInjector.SavePrefData"/>
    public void SavePrefData<T>(string prefName, T value) => _autoPrefs.SavePrefData(prefName, value);

    private void Save()
    {
        // One that was replaced would write back what has changed since.
        if (Instance == this)
            _autoPrefs.Save();
    }
}
