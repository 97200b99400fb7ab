namespace Playhouse.Services;

/// <summary>What analytics remember between runs. User properties are saved at once, the rest waits for <see cref="Save"/>.</summary>
public sealed class UserPreferencesAnalytics
{
    private const string FirstLaunchKey = "launch_first_time";
    private const string KeysKey = "UserOptionalProperty_Keys";
    private const string ValuesKey = "UserOptionalProperty_Values";

    private readonly Prefs.Data _store = Prefs.Load("user-prefs-analytics");

    /// <summary>Whether the properties of the first launch were sent.</summary>
    public bool SetUserProperties
    {
        get => _store.Get("setUserProperties", false);
        set => _store.Set("setUserProperties", value);
    }

    public bool HasLaunched => _store.HasKey(FirstLaunchKey);

    /// <summary>In seconds since 1970; now, as long as none is stored.</summary>
    public long LaunchFirstTime
    {
        get => _store.Get(FirstLaunchKey, Clock.UtcNow.UnixTime());
        set => _store.Set(FirstLaunchKey, value);
    }

    public bool IsSendAttributions
    {
        get => _store.Get("IsSendAttributions", false);
        set => _store.Set("IsSendAttributions", value);
    }

    public string[] UserOptionalPropertyKeys => _store.Get<string[]>(KeysKey, []);

    /// <summary>In the order of their keys.</summary>
    public object?[] UserOptionalPropertyValues => _store.Get<object?[]>(ValuesKey, []);

    /// <summary>The events that wait to be sent.</summary>
    public Prefs.Data PrefsToSync => Prefs.Load("user-prefs-sync");

    public Table GetUserProperties()
    {
        var properties = new Table();
        foreach (var (key, value) in UserOptionalPropertyKeys.Zip(UserOptionalPropertyValues))
            properties[key] = value;
        return properties;
    }

    /// <summary>A key that is known keeps its place.</summary>
    public void UpdateUserPropertyObject(string key, object? value) => UpdateUserPropertyHash(key, new Table { [key] = value });

    /// <summary>Each entry becomes a property of its own; the event's name is not kept.</summary>
    public void UpdateUserPropertyHash(string eventName, Table changes)
    {
        var properties = GetUserProperties();
        foreach (var (key, value) in changes)
            properties[$"{key}"] = value;
        _store.Set(KeysKey, properties.Keys.Cast<string>().ToArray());
        _store.Set(ValuesKey, properties.Values.ToArray());
        Save();
    }

    public void Save() => _store.Save();
}
