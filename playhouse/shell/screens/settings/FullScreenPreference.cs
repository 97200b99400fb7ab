namespace Playhouse.Shell;

/// <summary>Lets the app begin as it ended, in a window or on the full screen. It belongs on an object that outlives all scenes.</summary>
public sealed class FullScreenPreference : Component
{
    protected override void OnWake()
    {
        if (UserPreferences.Instance.FullScreen)
            ThisDevice.FullScreen = true;
    }

    protected override void OnQuit() => Remember();

    /// <summary>Saves what the window really is, which needn't be what it was asked to be.</summary>
    public static void Remember() => UserPreferences.Instance.FullScreen = ThisDevice.FullScreen;
}
