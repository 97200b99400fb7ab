using Playhouse.Gameplay;

namespace Playhouse.Games.Vehicles;

/// <summary>Knows which packs are on their way, and which are there.</summary>
public sealed class AssetManager : SoleComponent<AssetManager>
{
    /// <summary>The assets on their way, by their labels.</summary>
    public Dictionary<string, DownloadableAsset> allLoadingAssets { get; } = [];

    public static AssetManager? Instance => instance;

    protected override void OnWake() => Publish();

    public async void AssetIsDownloaded(string label, Action<bool> callback)
    {
        var missing = ContentPacks.MissingBytes(label);
        await missing;
        var isThere = missing.Error == null && missing.Result == 0;
        callback(isThere);
        Log.Info($"*** {label} is downloaded {isThere}");
    }

    /// <summary>The one on its way, or a new one.</summary>
    public DownloadableAsset TryGetAsset(string label) => allLoadingAssets.GetValueOrDefault(label) ?? new DownloadableAsset(label);
}
