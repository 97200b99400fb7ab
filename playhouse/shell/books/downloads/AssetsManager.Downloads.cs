namespace Playhouse.Shell;

// Fetches books, and takes them away.
public sealed partial class AssetsManager
{
    /// <summary>Free room that a download needs at its start, as a multiple of the archive: it is unpacked beside itself.</summary>
    private const float DELTA_RESERVED_SIZE = 2.2f;

    private const int SIMULTANEOUS_DOWNLOADS_COUNT = 10;

    /// <summary>After the first.</summary>
    private const int MoreTries = 3;

    /// <summary>Of the whole progress; the rest is the unpacking.</summary>
    private const float TransferShare = 0.9f;

    /// <summary>Of the archive that is on its way, in MiB; -1 while it is unknown.</summary>
    internal float downloadingBookSize;

    internal readonly Dictionary<string, float> unZipProgressMap = [];

    private BookData? _downloadingBookData;

    /// <summary>The book that is on its way was removed: its files go as soon as nobody writes to them.</summary>
    private bool _isRemoving;

    public enum Error
    {
        INVALID_CONNECTION,
        QUEUE_IS_FULL,
        NOT_ENOUGH_DISK_SPACE,
    }

    /// <param name="cancelCallback">Stops it; what has come stays. Null when it doesn't begin.</param>
    public void DownloadBook(BookData? bookData, Action<BookData, float>? onProgress, Action<BookData>? onSuccess,
        Action<BookData, Error>? onFail, Action<BookData>? onCancel, out Action? cancelCallback)
    {
        cancelCallback = null;
        if (bookData is not { } book)
            return;
        onProgress?.Invoke(book, GetBookProgress(book.ProjectID, book.GetLocaleForSavingPrefs()));
        if (DownloadsInProgress >= SIMULTANEOUS_DOWNLOADS_COUNT)
        {
            onFail?.Invoke(book, Error.QUEUE_IS_FULL);
            return;
        }
        DownloadsInProgress++;
        (_downloadingBookData, _isRemoving) = (book, false);
        ForgetOtherVersion(book);
        book.IsLowQuality = true;

        var cancel = new CancellationTokenSource();
        cancelCallback = cancel.Cancel;
        Fetch(book, Report, End, cancel.Token).Forget();

        void Report(float progress)
        {
            if (_isRemoving)
                return;
            SaveBookProgress(book.ProjectID, book.GetLocaleForSavingPrefs(), progress);
            onProgress?.Invoke(book, progress);
        }

        void End(TransferEnd end)
        {
            DownloadsInProgress--;
            _downloadingBookData = null;
            if (_isRemoving)
                RemoveFiles(GetBookPath(book));
            if (end == TransferEnd.Complete && !_isRemoving)
                onSuccess?.Invoke(book);
            else if (end == TransferEnd.Canceled || _isRemoving)
                onCancel?.Invoke(book);
            else
                onFail?.Invoke(book, end == TransferEnd.NoSpace ? Error.NOT_ENOUGH_DISK_SPACE : Error.INVALID_CONNECTION);
        }
    }

    public void DeleteBook(BookData? book)
    {
        if (book != null)
            DeleteBook(book.ProjectID, book.LocaleBook);
    }

    public void DeleteBook(int bookDataKey, string locale)
    {
        SaveBookProgress(bookDataKey, locale == Data.DefaultLocale ? "" : locale, 0);
        var folder = GetBookPath(bookDataKey, locale);
        if (GetBookPath(_downloadingBookData) == folder)
            _isRemoving = true;
        else
            RemoveFiles(folder);
    }

    /// <param name="delta">How many times the size of the archive is wanted.</param>
    public bool HasSpaceForBook(float delta)
    {
        var free = ThisDevice.FreeDiskMiB;
        Log.Info($" ### storageSize:{free}");
        return downloadingBookSize >= 0 && downloadingBookSize * delta <= free;
    }

    /// <param name="message">The folder that is being filled, a "|" and the whole percent.</param>
    public void UnzipProgressCallback(string? message)
    {
        if (message?.LastIndexOf('|') is > 0 and var bar && int.TryParse(message.AsSpan(bar + 1), out var percent))
            unZipProgressMap[message[..bar]] = percent / 100f;
    }

    private static void ForgetOtherVersion(BookData book)
    {
        var archive = ArchiveOf(instance.GetBookPath(book));
        if (prefs.Get(VersionKey(book), "") != book.Version)
            SafeFile.Delete(archive);
        prefs.Set(VersionKey(book), book.Version);
        prefs.SaveInBackground();
    }

    private async Task Fetch(BookData book, Action<float> report, Action<TransferEnd> end, CancellationToken cancel)
    {
        var result = await DownloadZip(book, GetBookPath(book), report, cancel);
        if (result == TransferEnd.Complete)
        {
            prefs.DeleteKey(VersionKey(book));
            book.DownloadedVersion = book.Version;
            report(1);
        }
        end(result);
    }

    private async Task<TransferEnd> DownloadZip(BookData book, string path, Action<float> report, CancellationToken cancel)
    {
        PrepareBookFolder(path);
        var archive = ArchiveOf(path);
        var result = await Download(book.ZipPath, archive, progress => report(TransferShare * progress), cancel, MoreTries);
        if (result == TransferEnd.NoSpace || (result == TransferEnd.Complete && !HasSpaceForBook(1)))
        {
            report(0);
            _ = StartRoutine(PauseAllDownloading());
            return result == TransferEnd.NoSpace ? result : TransferEnd.Canceled;
        }
        if (result != TransferEnd.Complete)
            return result;

        var folder = path + "-tmp";
        if (await Unzip(archive, folder, progress => report(TransferShare + (1 - TransferShare) * progress)) is { } fault)
        {
            Log.Warn($"The archive of {book} is damaged: {fault}");
            // Kept, it would fail for ever.
            SafeFile.Delete(archive);
            prefs.DeleteKey(VersionKey(book));
            return TransferEnd.Failed;
        }
        if (_isRemoving)
            return TransferEnd.Canceled;
        return Replace(path, folder) ? TransferEnd.Complete : TransferEnd.Failed;
    }

    /// <summary>Tries it a few times, from where the last try ended.</summary>
    private async Task<TransferEnd> Download(string url, string file, Action<float> onProgress, CancellationToken cancel, int tries)
    {
        if (!Places.IsSecure(url))
        {
            Log.Warn($"A book can't be fetched from \"{url}\", which is no https address");
            return TransferEnd.Failed;
        }
        TransferEnd end;
        do
            end = await new ArchiveTransfer(url, file, HasRoom, onProgress, cancel).Run();
        while (end == TransferEnd.Failed && tries-- > 0 && !cancel.IsCancellationRequested);
        return end == TransferEnd.Failed && cancel.IsCancellationRequested ? TransferEnd.Canceled : end;

        bool HasRoom(long bytes)
        {
            downloadingBookSize = bytes / (float)(1 << 20);
            return HasSpaceForBook(DELTA_RESERVED_SIZE);
        }
    }

    /// <summary>Returns what is wrong with the archive; it is gone when all went well.</summary>
    private async Task<string?> Unzip(string archive, string folder, Action<float> report)
    {
        var book = new BookArchive(archive, folder);
        var work = SafeFile.InBackground(() =>
        {
            var fault = book.Extract();
            if (fault == null)
                File.Delete(archive);
            return fault;
        });
        for (var shown = -1; !work.IsCompleted; await Wait.EndOfFrame)
        {
            if (book.Percent == shown)
                continue;
            shown = book.Percent;
            UnzipProgressCallback($"{folder}|{shown}");
            report(unZipProgressMap[folder]);
        }
        unZipProgressMap.Remove(folder);
        return await work;
    }

    /// <summary>What an earlier try may have left. The book itself stays readable until the new one is whole.</summary>
    private static void PrepareBookFolder(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        BookArchive.DeleteFolder(path + "-tmp");
        BookArchive.DeleteFolder(path + "-old");
    }

    private static bool Replace(string path, string folder)
    {
        var old = path + "-old";
        try
        {
            if (Directory.Exists(path))
                Directory.Move(path, old);
            Directory.Move(folder, path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be replaced: {error.Message}");
            return false;
        }
        SafeFile.InBackground(() => BookArchive.DeleteFolder(old)).Forget();
        return true;
    }

    private static void RemoveFiles(string folder)
    {
        PrepareBookFolder(folder);
        BookArchive.DeleteFolder(folder);
        SafeFile.Delete(ArchiveOf(folder));
    }

    private static IEnumerator<Wait> PauseAllDownloading()
    {
        yield return Wait.NextStep;
        BooksDownloadManager.instance.PauseAll(removeQueue: false);
    }
}
