namespace Playhouse.Services;

/// <summary>Fetches what the server has for this device and keeps it. Who asks while a request is under way shares its answer.</summary>
public sealed class KelvoServerUserData : Component
{
    private KelvoServerRequestCall _server = null!;
    private KelvoCustomData _customData = null!;
    private Task<StoreData?>? _storeData;
    private Task<UserInfoResponse?>? _userInfo;

    /// <summary>Whether the server wants another version of the app. Then nothing more is fetched.</summary>
    public bool NeedsUpdate { get; set; }

    /// <summary>Whether the last question for the store's state was answered.</summary>
    public bool HasStoreData => _storeData is { IsCompletedSuccessfully: true, Result: not null };

    protected override void OnWake()
    {
        _server = Get<KelvoServerRequestCall>()!;
        _customData = Get<KelvoCustomData>()!;
    }

    /// <summary>Fetches all anew for somebody who has just become known.</summary>
    public async Task UpdateAllData()
    {
        if (NeedsUpdate)
            return;
        UpdateCustomData().Forget();
        await EndOf(_storeData);
        await GetStoreData();
        await EndOf(_userInfo);
        await GetUserInfo();
    }

    /// <summary>Null when none came; the last one stays in use then.</summary>
    public Task<StoreData?> GetStoreData() => _storeData is { IsCompleted: false } ? _storeData : _storeData = FetchStoreData();

    /// <summary>Null when none came.</summary>
    public Task<UserInfoResponse?> GetUserInfo() => _userInfo is { IsCompleted: false } ? _userInfo : _userInfo = FetchUserInfo();

    /// <summary>An answer that is on its way may be for whoever was known before.</summary>
    private static Task EndOf(Task? request) => request is { IsCompleted: false } ? request : Task.CompletedTask;

    private async Task UpdateCustomData()
    {
        foreach (var key in KelvoServerPrefs.Configuration.CustomDataKeys)
            if (await _customData.GetCustomData<object>(key) is { } data && TolerantJson.Write(data) is { } json)
                KelvoServerPrefs.SetCustomData(key, json);
    }

    private async Task<StoreData?> FetchStoreData()
    {
        var data = (await _server.GetRequest<StoreData>(Constants.StoreState)).Data;
        Signals.Get<OnGetStoreStateSignal>().Dispatch(data);
        KelvoServerPrefs.LastStoreData = data;
        return data;
    }

    private async Task<UserInfoResponse?> FetchUserInfo()
    {
        var info = (await _server.GetRequest<UserInfoResponse>(Constants.UserInfo)).Data;
        Signals.Get<OnGetUserInfoSignal>().Dispatch(info);
        KelvoServerPrefs.LastUserInfo = info;
        return info;
    }
}
