/*
 * Takes each key from its document to a list of apps that can be shown. A document comes from the
 * network, the cache or the resources, and Show starts a new round for it in the key's
 * AdKeyProgress. Each accepted app goes out by StartDownloadedTexturesPackSignal, comes back to
 * Prepare, and is finished once its pack has loaded. When as many are finished as are expected,
 * WaitAdContainers hands out the list; TryGetAdContainers asks for it again. Subclasses choose the
 * apps in CanInitAdContainer, which refuses all by default.
 */
namespace Playhouse.Services;

/// <summary>
/// Fetches what is promoted under its keys, and hands a key out once the pictures of all its apps are here. Without the internet it
/// takes what it last heard.
/// </summary>
public class BaseAdController<T> : Component where T : AdvertisingProperty
{
    internal AdJsonProperty[] adJsonProperties = [];
    internal bool _initBySelfOnStart;

    /// <summary>Takes documents among the resources instead.</summary>
    internal bool _testLocalJson;

    private const string Folder = "Advertising";
    private const int MaxApps = 20;

    private readonly WebRequestSender _sender = new();
    private readonly CacheJsonLoader _cache = new(Folder);
    private readonly Dictionary<string, AdKeyProgress> _keys = [];
    private readonly List<AdJsonProperty> _awaitingConnection = [];

    protected override void OnWake() => SceneObject.MakePermanent();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<TryGetAdContainers>(), TryHandOut);
        ListenUntilDisabled(Signals.Get<StartDownloadedTexturesPackSignal>(), Prepare);
    }

    protected override void OnStart()
    {
        if (_initBySelfOnStart)
            StartInitJsonProperty();
    }

    /// <summary>
    /// LoadAwaited may still be waiting for a connection, and must not be called on a destroyed
    /// controller.
    /// </summary>
    protected override void OnDestroy() => InternetChecker.Instance?.UnsubscribeWaitAction(LoadAwaited);

    public void StartInitJsonProperty()
    {
        foreach (var key in adJsonProperties)
        {
            // Has to exist before anything loads, because Show looks the key up without a check.
            _keys[key.JsonPropertyKey] = new AdKeyProgress();
            if (_testLocalJson)
                LoadTestDocument(key);
            else
                InternetChecker.Instance?.CheckConnection(isConnected => Load(key, isConnected));
        }
    }

    /// <summary>False for a key that it doesn't serve.</summary>
    public bool GetCanDownloadInstalledAppsByKey(string key) =>
        Array.Find(adJsonProperties, property => property.JsonPropertyKey == key).CanDownloadInstalledApps;

    /// <summary>A document has come that promotes something.</summary>
    protected virtual void IsActiveJsonData(string key, T data) { }

    /// <summary>A document has come that promotes nothing for now.</summary>
    protected virtual void IsNotActiveJsonData(string key, T data) { }

    /// <summary>Whether an app is shown.</summary>
    protected virtual bool CanInitAdContainer(string key, AdContainer container) => false;

    private void Load(AdJsonProperty key, bool isConnected)
    {
        if (isConnected)
        {
            LoadFromNetwork(key).Forget();
            return;
        }
        // The cached document bridges the time until a connection comes; the one from the network
        // then replaces it through Show.
        _cache.LoadLocalData<T>(key.JsonPropertyKey, document => Show(key.JsonPropertyKey, document));
        // LoadAwaited serves the whole list, so only the first key subscribes: three keys that
        // wait need one subscription.
        if (_awaitingConnection.Count == 0)
            InternetChecker.Instance?.InvokeOnConnection(LoadAwaited);
        _awaitingConnection.Add(key);
    }

    private void LoadAwaited()
    {
        foreach (var key in _awaitingConnection)
            LoadFromNetwork(key).Forget();
        _awaitingConnection.Clear();
    }

    private async Task LoadFromNetwork(AdJsonProperty key)
    {
        var address = key.JsonPropertyUrlJsonAndroid;
        if (!TrustedLocations.IsTrusted(address))
        {
            Log.Warn($"[Advertising] {address} is no https address");
            return;
        }
        // Without an answer, neither the cache nor what is shown changes.
        if (await _sender.GetRequest<T>(address) is not { } document)
            return;
        _cache.SaveDataInCacheFile(key.JsonPropertyKey, document);
        Show(key.JsonPropertyKey, document);
    }

    private void LoadTestDocument(AdJsonProperty key)
    {
        var json = ShippedFile.ReadText(Path.Combine(Folders.Resources, key.LocalPathName + "_android.json")) ?? "";
        if (TolerantJson.Read<T>(json, TolerantJson.Settings(logs: true)) is { } document)
            Show(key.JsonPropertyKey, document);
        else
            Log.Warn("[Advertising], class BaseAdController, test json is null");
    }

    private void Show(string key, T? document)
    {
        if (document == null)
            return;
        var progress = _keys[key];
        // Empties the finished list even for an inactive document. IsComplete is then false,
        // whatever TargetCount the round before has left.
        progress.Begin(document);
        if (!document.IsActive)
        {
            IsNotActiveJsonData(key, document);
            return;
        }
        IsActiveJsonData(key, document);
        // Of 25 entries the first 20 are taken. Null entries count among them, and are subtracted
        // below.
        if (document.AdContainers?.Take(MaxApps).ToArray() is not { Length: > 0 } containers)
            return;

        // Set in full before the first dispatch, so that a pack which is ready at once can't
        // complete the key while other apps are still to be examined.
        progress.TargetCount = containers.Length;
        foreach (var container in containers)
        {
            if (container != null && CanInitAdContainer(key, container))
            {
                Signals.Get<StartDownloadedTexturesPackSignal>().Dispatch(key, container);
                continue;
            }
            // All others may be ready already.
            progress.TargetCount--;
            // With 3 apps of which 1 is refused, the target falls to 2, and the list goes out when
            // 2 are finished. If all are refused it falls to 0, which never counts as complete.
            TryHandOut(key);
        }
    }

    private void Prepare(string key, AdContainer container)
    {
        // The signal carries any controller's key, so one that isn't served here is passed over.
        if (_keys.TryGetValue(key, out var progress))
            Prepare(key, container, progress).Forget();
    }

    private async Task Prepare(string key, AdContainer container, AdKeyProgress progress)
    {
        // Remembered before the wait: if a newer document has begun by the time the pack is
        // loaded, this app belongs to the old round and must not count in the new one.
        var document = progress.Document;
        await TextureDownloader.StartLoadPack(AdPictures.Locate(key, container));
        if (progress.Document != document)
            return;
        progress.Finish(container);
        TryHandOut(key);
    }

    /// <summary>
    /// Does nothing while pictures are missing; whoever asked too early is served by the call that
    /// follows the last finished app.
    /// </summary>
    private void TryHandOut(string key)
    {
        if (_keys.TryGetValue(key, out var progress) && progress.IsComplete)
            Signals.Get<WaitAdContainers>().Dispatch(key, progress.Finished);
    }
}
