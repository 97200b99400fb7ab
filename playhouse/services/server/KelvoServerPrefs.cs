namespace Playhouse.Services;

/// <summary>What is kept of the server's answers between runs. Everything is saved as it is set.</summary>
public static class KelvoServerPrefs
{
    private static readonly PerRun<KelvoServerConfiguration> _configuration =
        new(static () => Configurations.Get<KelvoServerConfiguration>(nameof(KelvoServerConfiguration)) ?? new KelvoServerConfiguration());

    private static readonly PerRun<Lazy<StoreData?>> _lastStoreData = new(ReadStoreData);

    private static readonly PerRun<UserInfoResponse?> _lastUserInfo = new(static () => Parse<UserInfoResponse>(Get(Constants.UserInfoKey)));

    public static KelvoServerConfiguration Configuration => _configuration.Value;

    /// <summary>The last one that the server sent; until then the one that comes with the app. It can't be set to null.</summary>
    public static StoreData? LastStoreData
    {
        get => _lastStoreData.Value.Value;
        set
        {
            if (value == null)
            {
                Log.Warn("Can't set null value for store data");
                return;
            }
            Set(Constants.LastStoreDataKey, TolerantJson.Write(value));
            _lastStoreData.Value = new Lazy<StoreData?>(value);
        }
    }

    /// <summary>Whether a server has ever sent one.</summary>
    public static bool HasSavedStoreData => Get(Constants.LastStoreDataKey) != "";

    /// <summary>The one that comes with the app, read anew each time.</summary>
    public static StoreData? ShippedStoreData => Parse<StoreData>(ReadResource(Constants.StoreDataResource));

    public static UserInfoResponse? LastUserInfo
    {
        get => _lastUserInfo.Value;
        set
        {
            Set(Constants.UserInfoKey, SecretFilter.ToJson(value));
            _lastUserInfo.Value = value;
        }
    }

    /// <summary>The id of the account, which is kept after a sign-out.</summary>
    public static string? UserID { get => Get(Constants.UserIdKey); set => Set(Constants.UserIdKey, value); }

    /// <summary>The id by which the server knows this device while nobody is signed in.</summary>
    public static string? DeviceID { get => Get(Constants.DeviceIdKey); set => Set(Constants.DeviceIdKey, value); }

    public static string? UserEmail { get => Get(Constants.UserEmailKey); set => Set(Constants.UserEmailKey, value); }

    public static bool IsSignedIn
    {
        get => Store.Get(Constants.UserSignInKey, false);
        set => Store.Save(Constants.UserSignInKey, value);
    }

    /// <summary>The address of the folder with the content packs; empty until the server has told it.</summary>
    public static string? ContentAssetsStoragePath { get => Get(Constants.ContentPathKey); set => Set(Constants.ContentPathKey, value); }

    private static Prefs.Data Store => Prefs.Load(nameof(KelvoServerPrefs));

    /// <summary>The account's when somebody is signed in, else the device's; empty until the server has given one.</summary>
    public static string GetUserId() => (IsSignedIn ? UserID : DeviceID) ?? "";

    /// <summary>Reads <see cref="LastStoreData"/> on a worker: the first time takes longer than a frame.</summary>
    public static Task<StoreData?> LoadLastStoreData()
    {
        var reading = _lastStoreData.Value;
        return SafeFile.InBackground(() => reading.Value);
    }

    public static void SetCustomData(string key, string data) => Set(Constants.CustomDataKeyPrefix + key, data);

    /// <summary>The last one that the server sent, or the one that comes with the app; null when there is neither.</summary>
    public static CustomDataResponse<T>? GetCustomData<T>(string key)
    {
        if (Parse<CustomDataResponse<T>>(Get(Constants.CustomDataKeyPrefix + key)) is { } saved)
            return saved;
        Log.Info($"[KelvoServerPrefs] load {key} data from resources");
        var shipped = ReadResource(key);
        if (shipped == "")
        {
            Log.Error($"[KelvoServerPrefs] {key} data not found");
            return null;
        }
        SetCustomData(key, shipped);
        return Parse<CustomDataResponse<T>>(shipped);
    }

    /// <summary>Reads what belongs to the run at once, and leaves the rest to whoever first asks, which may be a worker.</summary>
    private static Lazy<StoreData?> ReadStoreData()
    {
        var (saved, shipped) = (Get(Constants.LastStoreDataKey), PathOf(Constants.StoreDataResource));
        var logs = Configuration.EnableLog;
        return new(() => Parse<StoreData>(saved, logs) is { Projects: not null } known ? known : Parse<StoreData>(ReadText(shipped), logs));
    }

    private static string Get(string key) => Store.Get(key, "");

    /// <summary>Null changes nothing.</summary>
    private static void Set(string key, string? value)
    {
        if (value != null)
            Store.Save(key, value);
    }

    /// <summary>Null for a damaged text, which must not keep the app from starting.</summary>
    private static T? Parse<T>(string json) where T : class => Parse<T>(json, Configuration.EnableLog);

    private static T? Parse<T>(string json, bool logs) where T : class => TolerantJson.Read<T>(json, TolerantJson.Settings(logs));

    private static string ReadResource(string name) => ReadText(PathOf(name));

    private static string? PathOf(string name) => Folders.Below(Path.Combine(Folders.Resources, Constants.ResourceFolder), name + ".json");

    private static string ReadText(string? path) => (path == null ? null : ShippedFile.ReadText(path)) ?? "";
}
