namespace Playhouse.Shell;

/// <summary>
/// Tells parents why a download failed. In a game it would interrupt the child, so it waits for the menu, and for a book also for a shelf.
/// </summary>
public sealed class DownloadErrorHandler : Component
{
    internal ScreenInternalID _connectionErrorScreenID = ScreenIds.ConnectionAlert;
    internal ScreenInternalID _diskSpaceAlertScreenID = ScreenIds.DiskSpaceAlert;

    private Coroutine? _alert;

    private static bool IsInMenu => Scenes.Active.Name == GlobalSceneManager.Menu;

    /// <summary>Screens have their turn: no finger is at work, no camera dives in, no book opens, and nothing is being loaded.</summary>
    private static bool IsFree => Pointers.Enabled && Touches.AreAtRest && PlayerManager.instance?.CurrentPlayingBookData == null
        && !GlobalSceneManager.IsChangingScenes;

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

    /// <param name="book">The one that doesn't come; null for a game.</param>
    public void OnConnectionError(BookData? book = null) => Alert(_connectionErrorScreenID, book);

    /// <inheritdoc cref="OnConnectionError"/>
    public void OnSpaceError(BookData? book = null) => Alert(_diskSpaceAlertScreenID, book);

    /// <summary>Shows an alert where it is due. Of several that wait, only the last one comes.</summary>
    private void Alert(ScreenInternalID screen, BookData? book)
    {
        _alert?.Stop();
        _alert = StartCoroutine(ShowInTime(screen, book));
    }

    private static IEnumerator<Wait> ShowInTime(ScreenInternalID screen, BookData? book)
    {
        while (!IsFree || !(IsInMenu || (book != null && GameWindow.instance != null)))
            yield return Wait.NextFrame;
        if (book == null || IsNews(book))
            screen.Show();
    }

    /// <summary>Another try may have brought it by now, or the shelf tell the same already.</summary>
    private static bool IsNews(BookData book) =>
        book.State == BookState.Open && GameWindow.instance is not { NoConnection.windowIsActive: true };
}
