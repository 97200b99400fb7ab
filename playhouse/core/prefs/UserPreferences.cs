namespace Playhouse.Core;

/// <summary>What the game remembers about its own starts. Each change is saved at once.</summary>
public static class UserPreferences
{
    private static readonly PerRun<string> _allVersions = new(() => string.Join(", ", AppAllVersions));

    public static Prefs.Data UserPrefs => Prefs.Load("user-prefs");

    /// <summary>How often the app has started.</summary>
    public static int Session
    {
        get => UserPrefs.Get("app-session", 0);
        set => UserPrefs.Save("app-session", value);
    }

    /// <summary>Whether an earlier version was ever started here.</summary>
    public static bool IsOldUser
    {
        get => UserPrefs.Get("IsOldUser", false);
        set => UserPrefs.Save("IsOldUser", value);
    }

    /// <summary>Every version that has run here, the oldest first, behind a "0" for the time before.</summary>
    public static string[] AppAllVersions
    {
        get => UserPrefs.Get<string[]>("appAllVersions", ["0"]);
        set => UserPrefs.Save("appAllVersions", value);
    }

    /// <summary>All versions that were started so far, read once a run.</summary>
    public static string AppAllVersionsString => _allVersions.Value;

    public static string MinAppVersion => AppAllVersions[0];

    public static string LastAppVersion => AppAllVersions[^1];

    public static string DeviceId
    {
        get => UserPrefs.Get("device-id", "");
        set => UserPrefs.Save("device-id", value);
    }

    /// <summary>Setting one that the app doesn't have changes nothing.</summary>
    public static string Language
    {
        get => Languages.Code;
        set
        {
            if (!Languages.Has(value))
                return;
            Languages.Code = value;
            UserPrefs.Save();
        }
    }
}
