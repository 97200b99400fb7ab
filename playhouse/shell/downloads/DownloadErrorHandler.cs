namespace Playhouse.Shell;

/// <summary>Tells parents why a download failed. In a game it would interrupt the child, so it waits for the menu.</summary>
public sealed class DownloadErrorHandler : Component
{
    internal ScreenInternalID _connectionErrorScreenID = ScreenIds.ConnectionAlert;
    internal ScreenInternalID _diskSpaceAlertScreenID = ScreenIds.DiskSpaceAlert;

    private Coroutine? _alert;

    /// <summary>Screens and taps have their turn: no camera dives in, and nothing is being loaded.</summary>
    private static bool IsInMenu =>
        GlobalSceneManager.Instance.CurrentSceneName == GlobalSceneManager.Menu && Pointers.Enabled && !GlobalSceneManager.IsChangingScenes;

    public void Handle(PackDownload operation, string key)
    {
        if (operation.Error!.Contains(PackDownload.NotReceived))
        {
            NDebug.LogError($"[Asset Download] OnDownloadFail OnConnectionError {key}");
            OnConnectionError();
        }
        else if (operation.Error.Contains(PackDownload.NotWritten))
        {
            NDebug.LogError($"[Asset Download] OnDownloadFail OnSpaceError {key}");
            OnSpaceError();
        }
        else
        {
            NDebug.LogError($"[Asset Download] OnDownloadFail OnUnknownError {key}");
        }
    }

    public void OnConnectionError() => Alert(_connectionErrorScreenID);

    public void OnSpaceError() => Alert(_diskSpaceAlertScreenID);

    /// <summary>Shows an alert in the menu. Of several that wait, only the last one comes.</summary>
    private void Alert(ScreenInternalID screen)
    {
        _alert?.Stop();
        _alert = StartCoroutine(ShowInMenu(screen));
    }

    private static IEnumerator<Wait> ShowInMenu(ScreenInternalID screen)
    {
        while (!IsInMenu)
            yield return Wait.NextFrame;
        screen.Show();
    }
}
