/*
 * Holds event names that senders receive as plain text; Doruz writes them unchanged into the
 * "event" column of a record. A changed value therefore reaches the service as a different event,
 * while a renamed constant changes nothing there. AppTrack sends the ones about the app's life.
 */
namespace Playhouse.Services;

/// <summary>The names of the events that all apps of the publisher have.</summary>
public static class ConstantsAnalytics
{
    public const string AppInstall = "app_install";
    public const string Cohort = "cohort";
    public const string StartVersion = "start_version";
    public const string IsInstalledOurApp = "is_installed_our_app";
    public const string LaunchFirstTime = "launch_first_time";
    public const string StartSession = "start_session";
    /// <summary>
    /// Serves twice in AppTrack.SendCurrentVersion: as the key of a user property and as the name
    /// of the event that follows it.
    /// </summary>
    public const string CurrentVersion = "current_version";
    /// <summary>
    /// OnPause picks this or AppResume, and SendAppStatus uses the chosen text as the event's name.
    /// </summary>
    public const string AppPause = "app_pause";
    public const string AppResume = "app_resume";
    public const string QuitApp = "quit_app";
    public const string Exception = "exception";
    public const string Error = "error";
    public const string UserId = "user_id";

    public const string SettingsOpen = "settings_open";
    public const string ForParentsWriteLetter = "for_parents_write_letter";
    public const string ParentGatePopup = "parent_gate_popup";
    public const string RatePopupWithGate = "rate_popup_with_gate";
    public const string NativeRateShow = "native_rate_show";
    public const string TapOnAds = "tap_on_ads";
    public const string TapOnAdsParentGateTrue = "tap_on_ads_parent_gate_true";

    // The service knows these too; this game sends none of them.
    public const string RatePopupLikeApp = "rate_popup_like_app";
    public const string RateSinglePopupParentGate = "rate_single_popup_parent_gate";
    public const string OpenAppByPush = "open_app_by_push";
    public const string PushPermission = "push_permission";
    public const string TutComplete = "tut_complete";
    public const string AppsflyerId = "appsflyer_id";
}
