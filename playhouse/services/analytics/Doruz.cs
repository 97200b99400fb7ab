namespace Playhouse.Services;

/// <summary>
/// Keeps events in a file until the publisher's own service has taken them. Without <see cref="AppSettings.AnalyticsEvents"/>
/// it keeps nothing and asks nobody.
/// </summary>
public sealed partial class Doruz : Component, IAnalyticComplex
{
    /// <summary>Beyond it the oldest events go: each frame with a new one writes the whole file.</summary>
    internal const int MaxQueuedEvents = 5000;

    /// <summary>A server's account of an error can have any length.</summary>
    private const int MaxLetters = 4000;

    private static readonly PerRun<Doruz?> _sender = new();
    private static readonly PerRun<bool> _isHeldBack = new();

    private UserPreferencesAnalytics _prefs = null!;
    private Table? _deviceRecord;
    private int _eventCounter;

    /// <summary>Null where there are no analytics, as in tests and while the app ends.</summary>
    public static ISender? Sender => _sender.Value.Alive();

    /// <summary>Keeps events on the device for now, even when the internet is there.</summary>
    public static bool IsHeldBack { get => _isHeldBack.Value; set => _isHeldBack.Value = value; }

    public AnalyticsType TypeAnalytics => AnalyticsType.Doruz;

    private static bool HasService => AppSettings.AnalyticsEvents != "";

    private Prefs.Data Queue => _prefs.PrefsToSync;

    public void InitComponent(AnalyticCompositor compositor)
    {
        _sender.Value = this;
        _prefs = compositor.PrefsAnalytics;
        Get<HashDataCollector>()!.LinkData(DescribeBatch);
        if (HasService)
            StartCoroutine(Sync());
    }

    public void SendEvent(string eventName) => SendEvent(eventName, []);

    /// <summary>Fails, and stores nothing, when a column would be filled twice.</summary>
    public void SendEvent(string eventName, EventProperties properties)
    {
        if (HasService)
            Store(MakeRecord(eventName, properties));
    }

    /// <summary>Each entry becomes a property of its own; the key is not kept.</summary>
    public void SetUserProperty(string key, Dictionary<string, object> property) => SetUserProperties(property);

    public void SetUserProperty(string key, object property)
    {
        if (HasService)
            _prefs.UpdateUserPropertyObject(key, property);
    }

    public void SetUserProperties(Dictionary<string, object> properties)
    {
        foreach (var (key, value) in properties)
            SetUserProperty(key, value);
    }

    private Table MakeRecord(string eventName, EventProperties properties)
    {
        var record = new Table();
        foreach (var (key, value) in _deviceRecord ??= DescribeDevice())
            record.Add(key, value);
        record.Add("event", eventName);
        record.Add("session", UserPreferences.Session);
        record.Add("timestamp", Clock.UtcNow.UnixTime());
        record.Add(nameof(DoruzColumns.param_time_4), Clock.UtcNow.UnixTime());
        record.Add("index", ++_eventCounter);
        foreach (var (key, value) in properties)
            record.Add(key.Column.ToString(), value is string text ? Reportable(text) : value);
        foreach (var (key, value) in _prefs.GetUserProperties())
            record.Add(key, value);
        return record;
    }

    private static string Reportable(string text)
    {
        text = Folders.Redact(text);
        // Last, or it could cut a name in two that is then not found.
        return text[..Math.Min(text.Length, MaxLetters)];
    }

    private Table DescribeDevice() => new()
    {
        ["app_language"] = UserPreferences.Language,
        ["country"] = DeviceProperties.DeviceCountry,
        ["device_model"] = ThisDevice.Model,
        ["device_type"] = "Desktop",
        ["os_version"] = ThisDevice.SystemText,
        ["first_launch_date"] = _prefs.LaunchFirstTime,
        ["min_app_version"] = UserPreferences.MinAppVersion,
        ["current_app_version"] = UserPreferences.LastAppVersion,
        ["all_app_versions"] = UserPreferences.AppAllVersionsString,
    };

    private void Store(Table record)
    {
        Queue.Set(Chance.UniqueId(), record);
        var records = Queue.GetData();
        while (records.Count > MaxQueuedEvents)
            records.Remove(records.Keys[0]);
        Queue.Save();
    }
}
