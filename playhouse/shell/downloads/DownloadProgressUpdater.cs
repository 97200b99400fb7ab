namespace Playhouse.Shell;

/// <summary>Tells in every frame how much of a download is there.</summary>
public sealed class DownloadProgressUpdater : Component
{
    /// <summary>Less is never told: the ring would look empty.</summary>
    internal float _minimumPercent = 0.05f;

    private Coroutine? _updatePercentRoutine;

    /// <summary>Ends by itself with the download.</summary>
    public void StartUpdateRoutine(PackDownload download, string key)
    {
        StopUpdateRoutine();
        _updatePercentRoutine = StartCoroutine(UpdatePercent(download, key));
    }

    public void StopUpdateRoutine() => _updatePercentRoutine?.Stop();

    private IEnumerator<Wait> UpdatePercent(PackDownload download, string key)
    {
        while (!download.Done)
        {
            Signals.Get<UpdateDownloadSignal>().Dispatch(key, MathF.Max(download.Progress, _minimumPercent));
            yield return Wait.NextFrame;
        }
    }
}
