namespace Playhouse.Core;

/// <summary>Counts this start and announces it. Whoever wants to hear of it must be enabled before.</summary>
public sealed class StartApp : Component
{
    /// <summary>Whether this is the first start of a new version, by somebody who had an earlier one.</summary>
    public bool isUpdated { get; private set; }

    protected override void OnWake()
    {
        if (!UserPreferences.AppAllVersions.Contains(ThisDevice.AppVersion))
            NoteVersion(ThisDevice.AppVersion);
        UserPreferences.Session++;

        Signals.Get<AppLaunchSignal>().Dispatch();
        if (isUpdated)
            Signals.Get<AppUpdateSignal>().Dispatch();
    }

    private void NoteVersion(string version)
    {
        if (UserPreferences.Session > 0)
            UserPreferences.IsOldUser = true;
        isUpdated = UserPreferences.IsOldUser;

        var seen = UserPreferences.AppAllVersions;
        UserPreferences.AppAllVersions = isUpdated && seen.Length == 0 ? ["old_version", version] : [.. seen, version];
    }
}
