namespace Playhouse.Games.Vehicles;

/// <summary>A pack that can be fetched. Until it is there, <see cref="AssetManager"/> lists it.</summary>
public sealed class DownloadableAsset
{
    private readonly string _label;
    private PackDownload? _download;

    public DownloadableAsset(string label)
    {
        _label = label;
        AssetManager.Instance?.allLoadingAssets[label] = this;
    }

    /// <summary>0 to 1.</summary>
    public float Progress => _download?.Progress ?? 0;

    /// <summary>Once, however often it is asked for.</summary>
    public void Download()
    {
        if (_download != null)
            return;
        _download = ContentPacks.Download(_label);
        _download.Completed += OnCompleted;
    }

    /// <summary>In bytes; -1 when nobody knows.</summary>
    public async void GetRemainSize(Action<long> callback)
    {
        var missing = ContentPacks.MissingBytes(_label);
        await missing;
        callback(missing.Error == null ? missing.Result : -1);
    }

    private void OnCompleted(PackDownload download)
    {
        Log.Info($"*** Download {_label} operation status is {(download.Error == null ? "Succeeded" : "Failed")}");
        download.Release();
        _download = null;
        AssetManager.Instance?.allLoadingAssets.Remove(_label);
    }
}
