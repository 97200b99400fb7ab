using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Tells analytics of a tap on the settings button, and that the next gate was opened from there.</summary>
public sealed class SettingsButton : Component
{
    public void TapOnButton()
    {
        ParentGateAnalytics.TypeShow = "settings";
        AppTrackQ7.Current?.SendEventOnTapSettingButton();
    }
}
