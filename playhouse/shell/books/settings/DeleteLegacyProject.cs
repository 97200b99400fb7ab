namespace Playhouse.Shell;

/// <summary>Takes the picture books of a store off this device. Those that came with the app stay.</summary>
public sealed class DeleteLegacyProject : BaseSettingDeleteButton
{
    internal BaseSettingsGameBookStore baseSettingsGameBookStore = null!;

    /// <summary>What deleting them frees, in MiB.</summary>
    internal float Room => baseSettingsGameBookStore.DownloadedSize;

    /// <summary>Tells the languages too, since all go together, unless there is only that of the app.</summary>
    internal override string? Name
    {
        get
        {
            string[] languages = [.. baseSettingsGameBookStore.DownloadedBooks.Select(static book => book.ReadingLanguage).Distinct()];
            return languages.All(static code => code == Languages.Code) ? base.Name
                : $"{base.Name} ({string.Join(", ", languages.Select(NameOf))})";
        }
    }

    protected override void OnSelected() => TrashButtonViewController.DeleteContentsHandle += Delete;

    protected override void OnUnSelected() => TrashButtonViewController.DeleteContentsHandle -= Delete;

    private void Delete()
    {
        foreach (var book in baseSettingsGameBookStore.AllBooks)
        {
            BooksDownloadManager.instance.PauseDownload(book);
            BooksDownloadManager.instance.RemoveFromDownloadQueue(book);
            book.DownloadProgress = 0;
            Signals.Get<DeleteGameSignal>().Dispatch();
        }
    }

    /// <summary>The app has no name for a language that only books speak.</summary>
    private static string NameOf(string code) => Languages.Has(code) ? Languages.Text("language-name", code) : code;
}
