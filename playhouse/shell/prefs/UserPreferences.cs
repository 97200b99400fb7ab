namespace Playhouse.Shell;

/// <summary>
/// What the shell and the games remember, by name. A change reaches the disk when its scene is left, and when the app pauses or ends,
/// unless it says that it is saved at once.
/// </summary>
public sealed partial class UserPreferences : Singleton<UserPreferences>
{
    public Prefs.Data UserPrefs => field ??= Core.UserPreferences.UserPrefs;

    public Prefs.Data BookPrefs => field ??= Prefs.Load("user-book-prefs");

    public Prefs.Data StorePrefsQ2 => field ??= Prefs.Load("store-prefs-q2");

    /// <inheritdoc cref="Core.UserPreferences.Session"/>
    public int Session => Core.UserPreferences.Session;

    protected override void OnWake() => SceneObject.MakePermanent();

    // A battery ends without a warning.
    protected override void OnEnable() => ListenUntilDisabled(Scenes.Unloaded, _ => SaveEverything());

    protected override void OnPause(bool paused)
    {
        if (paused)
            SaveEverything();
    }

    protected override void OnQuit() => SaveEverything();

    protected override void OnDisable() => SaveEverything();

    /// <summary>Writes those of the three stores that have changed.</summary>
    public void Save()
    {
        UserPrefs.Save();
        BookPrefs.Save();
        StorePrefsQ2.Save();
    }

    public static int UnixTimeNow() => UnixTime(Clock.UtcNow);

    /// <summary>Whole seconds since 1970 began. From 2038 on they are negative: as <c>uint</c> they go on until 2106.</summary>
    public static int UnixTime(DateTime date) => (int)date.ToUniversalTime().UnixTime();

    private void SaveEverything()
    {
        Save();
        Prefs.Save();
    }

    private void SetAndSaveAll(string key, object value)
    {
        UserPrefs.Set(key, value);
        Save();
    }
}
