namespace Playhouse.Shell;

/// <summary>Takes the picture books of a store off this device. Those that came with the app stay.</summary>
public sealed class DeleteLegacyProject : BaseSettingDeleteButton
{
    internal BaseSettingsGameBookStore baseSettingsGameBookStore = null!;

    /// <summary>What deleting them frees, in MiB.</summary>
    internal float Room => baseSettingsGameBookStore.DownloadedSize;

    protected override void OnSelected() => TrashButtonViewController.DeleteContentsHandle += Delete;

    protected override void OnUnSelected() => TrashButtonViewController.DeleteContentsHandle -= Delete;

    private void Delete()
    {
        foreach (var book in baseSettingsGameBookStore.GetBooks().OfType<BookData>())
        {
            BooksDownloadManager.instance.PauseDownload(book);
            BooksDownloadManager.instance.RemoveFromDownloadQueue(book);
            book.DownloadProgress = 0;
            Signals.Get<DeleteGameSignal>().Dispatch();
        }
    }
}
