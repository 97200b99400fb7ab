/*
 * Builds the property sets of events and users from the device, the stored preferences and the
 * clock at the moment of the call, and keeps nothing between calls. Values of events are keyed by
 * name and column, and within one event no column is used twice. User properties have names alone.
 * The builders are virtual, so a subclass can replace one set and leave the others.
 */
using static Playhouse.Services.DoruzColumns;

namespace Playhouse.Services;

/// <summary>What the events of <see cref="AppTrack"/> tell.</summary>
public class EventParams : Component
{
    /// <summary>
    /// Sealed, so a subclass does its own waking in OnAwakened.
    /// </summary>
    protected sealed override void OnWake() => OnAwakened();

    protected virtual void OnAwakened() { }

    /// <summary>
    /// A property's value is itself a dictionary with one entry: on the 14th, cohort_day holds day
    /// = 14. The day is that of the month here, while GetCohortEventParams counts it within the
    /// year: 1 February gives 1 here and 32 there.
    /// </summary>
    public virtual Dictionary<string, object> GetUserPropertyParams()
    {
        var today = ThisDevice.LocalTime;
        return new()
        {
            ["start_version"] = One("version", UserPreferences.MinAppVersion),
            ["cohort_day"] = One("day", today.Day),
            ["cohort_week"] = One("week", CohortWeek(today)),
            ["cohort_month"] = One("month", today.Month),
        };
    }

    public virtual Dictionary<string, object> GetCurrentVersionPropertyParams() => One("version", ThisDevice.AppVersion);

    public virtual EventProperties GetAppStatusParams() => new() { ["scene", param_str_0] = Scenes.Active.Name };

    public virtual EventProperties GetInstalledAppParams((string Code, string Id) app) => new() { ["name_app", param_str_0] = app.Code };

    public virtual EventProperties GetCurrentVersionEventParams() => new()
    {
        ["version", param_str_0] = ThisDevice.AppVersion,
        ["min_version", param_str_1] = UserPreferences.MinAppVersion,
    };

    public virtual EventProperties GetStartSessionEventParams() => new() { ["session", param_int_0] = UserPreferences.Session };

    public virtual EventProperties GetStartVersionEventParams() => new() { ["version", param_str_0] = ThisDevice.AppVersion };

    public virtual EventProperties GetInstallEventParams() => new()
    {
        ["screen_width", param_int_0] = Screen.Width,
        ["screen_height", param_int_1] = Screen.Height,
        ["system_memory_size", param_int_2] = ThisDevice.MemoryMiB,
        // There is no way to ask that all graphics cards know.
        ["graphics_memory_size", param_int_3] = 0,
        ["graphics_device_name", param_str_0] = ThisDevice.GraphicsCard,
        ["device_model", param_str_1] = ThisDevice.Model,
        ["operating_system", param_str_2] = ThisDevice.SystemText,
    };

    /// <summary>
    /// In a year that begins on a Monday (1), day 5 is in week (1 + 5) / 7 + 1 = 1 and day 6, a
    /// Saturday, in week (1 + 6) / 7 + 1 = 2. A year that begins on a Saturday (6) opens with week
    /// 2.
    /// </summary>
    public virtual EventProperties GetCohortEventParams()
    {
        var today = ThisDevice.LocalTime;
        return new()
        {
            ["cohort_day", param_int_0] = today.DayOfYear,
            ["cohort_month", param_int_1] = today.Month,
            ["cohort_week", param_int_2] = CohortWeek(today),
        };
    }

    /// <summary>
    /// Both message entries are kept, because a PropertyKey compares name and column: the fixed
    /// text goes to param_str_2, the text of the log to param_str_4.
    /// </summary>
    public virtual EventProperties GetErrorEventParams(string logText, string stackTrace) => new()
    {
        ["timestamp", param_time_0] = Clock.UtcNow.UnixTime(),
        ["platform", param_str_0] = Doruz.Platform,
        ["version", param_str_1] = UserPreferences.LastAppVersion,
        ["message", param_str_2] = "Exception",
        ["stack", param_str_3] = stackTrace,
        ["message", param_str_4] = logText,
        ["device_Model", param_str_5] = ThisDevice.Model,
    };

    /// <summary>The week of the year, counted from 1. A new one begins every Saturday.</summary>
    internal static int CohortWeek(DateTime day) => ((int)new DateTime(day.Year, 1, 1).DayOfWeek + day.DayOfYear) / 7 + 1;

    private static Dictionary<string, object> One(string key, object value) => new() { [key] = value };
}
