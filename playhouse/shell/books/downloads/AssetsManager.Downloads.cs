namespace Playhouse.Shell;

// Fetches books, and takes them away.
public sealed partial class AssetsManager
{
    /// <summary>Free room that a download needs at its start, as a multiple of the archive: it is unpacked beside itself.</summary>
    private const float DELTA_RESERVED_SIZE = 2.2f;

    private const int SIMULTANEOUS_DOWNLOADS_COUNT = 10;

    /// <summary>How often a failed download is tried again.</summary>
    private const int MoreTries = 3;

    /// <summary>The transfer's share of the whole progress; the rest is the unpacking.</summary>
    private const float TransferShare = 0.9f;

    /// <summary>The size of the archive that is on its way, in MiB; -1 while it is unknown.</summary>
    internal float downloadingBookSize;

    internal readonly Dictionary<string, float> unZipProgressMap = [];

    private BookData? _downloadingBookData;
    private CancellationTokenSource? _downloading;

    /// <summary>The book that is on its way was removed: its files go as soon as nobody writes to them.</summary>
    private bool _isRemoving;

    public enum Error
    {
        INVALID_CONNECTION,
        QUEUE_IS_FULL,
        NOT_ENOUGH_DISK_SPACE,
    }

    /// <summary>Its transfer runs on a worker, who wouldn't notice.</summary>
    protected override void OnDestroy() => _downloading?.Cancel();

    /// <param name="cancelCallback">Stops it; what has come stays. Null when it doesn't begin.</param>
    public void DownloadBook(BookData? bookData, Action<BookData, float>? onProgress, Action<BookData>? onSuccess,
        Action<BookData, Error>? onFail, Action<BookData>? onCancel, out Action? cancelCallback)
    {
        cancelCallback = null;
        if (bookData is not { } book)
            return;
        var suffix = book.GetLocaleForSavingPrefs();
        onProgress?.Invoke(book, HasBegun(book) ? GetBookProgress(book.ProjectID, suffix) : 0);
        if (DownloadsInProgress >= SIMULTANEOUS_DOWNLOADS_COUNT)
        {
            onFail?.Invoke(book, Error.QUEUE_IS_FULL);
            return;
        }
        DownloadsInProgress++;
        _downloadingBookData = book;
        _isRemoving = false;
        _downloading = new CancellationTokenSource();
        cancelCallback = _downloading.Cancel;
        book.IsLowQuality = true;
        Fetch(book, Report, End, _downloading.Token).Forget();

        void Report(float progress)
        {
            if (_isRemoving)
                return;
            SaveBookProgress(book.ProjectID, suffix, progress);
            onProgress?.Invoke(book, progress);
        }

        void End(TransferEnd end)
        {
            DownloadsInProgress--;
            _downloadingBookData = null;
            if (_isRemoving)
                new BookFiles(GetBookPath(book)).Delete();
            if (end == TransferEnd.Canceled || _isRemoving)
                onCancel?.Invoke(book);
            else if (end == TransferEnd.Complete)
                onSuccess?.Invoke(book);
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
        var suffix = locale == Data.DefaultLocale ? "" : locale;
        prefs.DeleteKey(VersionKey(bookDataKey, suffix));
        SaveBookProgress(bookDataKey, suffix, 0);
        var folder = GetBookPath(bookDataKey, locale);
        if (GetBookPath(_downloadingBookData) != folder)
        {
            new BookFiles(folder).Delete();
            return;
        }
        _isRemoving = true;
        _downloading!.Cancel();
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

    private async Task Fetch(BookData book, Action<float> report, Action<TransferEnd> end, CancellationToken cancel)
    {
        var result = TransferEnd.Failed;
        try
        {
            result = await DownloadZip(book, report, cancel);
        }
        finally
        {
            end(result);
        }
    }

    private async Task<TransferEnd> DownloadZip(BookData book, Action<float> report, CancellationToken cancel)
    {
        var files = new BookFiles(GetBookPath(book));
        if (!await PrepareBookFolder(book, files))
            return TransferEnd.Failed;
        var end = await Download(book.ZipPath, files.Archive, progress => report(TransferShare * progress), cancel, MoreTries);
        if (end == TransferEnd.NoSpace)
            OnEnoughSpace(report);
        return end == TransferEnd.Complete ? await Unpack(book, files, report) : end;
    }

    /// <summary>What has come of another version is of no use. The book itself stays readable until the new one is whole.</summary>
    private static Task<bool> PrepareBookFolder(BookData book, BookFiles files)
    {
        var goesOn = HasBegun(book);
        prefs.Set(VersionKey(book), book.Version);
        prefs.Save();
        return SafeFile.InBackground(() => files.CleanUp(keepsArchive: goesOn));
    }

    /// <summary>Tries it a few times, from where the last try ended.</summary>
    private async Task<TransferEnd> Download(string url, string file, Action<float> onProgress, CancellationToken cancel, int tries)
    {
        if (!TrustedLocations.IsSecure(url))
        {
            Log.Warn($"A book can't be fetched from \"{url}\", which is no https address");
            return TransferEnd.Failed;
        }
        while (true)
        {
            var end = await new ArchiveTransfer(url, file, HasRoom, onProgress, cancel).Run();
            if (end != TransferEnd.Failed)
                return end;
            if (cancel.IsCancellationRequested)
                return TransferEnd.Canceled;
            if (tries-- < 1)
                return end;
        }

        bool HasRoom(long bytes)
        {
            downloadingBookSize = bytes / DownloadSizeGetter.BytesPerMiB;
            return HasSpaceForBook(DELTA_RESERVED_SIZE);
        }
    }

    private async Task<TransferEnd> Unpack(BookData book, BookFiles files, Action<float> report)
    {
        var end = HasSpaceForBook(1) ? await Unzip(files, report) : TransferEnd.NoSpace;
        if (end == TransferEnd.Complete)
            return await Replace(book, files, report);
        // Kept, a damaged archive would fail for ever.
        await SafeFile.InBackground(() => files.CleanUp(keepsArchive: end != TransferEnd.Failed));
        if (end != TransferEnd.NoSpace)
            return end;
        OnEnoughSpace(report);
        return TransferEnd.Canceled;
    }

    private async Task<TransferEnd> Unzip(BookFiles files, Action<float> report)
    {
        using var archive = new BookArchive(files.Archive, files.Unpacked, ThisDevice.FreeDiskMiB);
        while (!_isRemoving && await SafeFile.InBackground(archive.Advance))
        {
            UnzipProgressCallback($"{files.Unpacked}|{archive.Percent}");
            report(TransferShare + (1 - TransferShare) * unZipProgressMap[files.Unpacked]);
        }
        unZipProgressMap.Remove(files.Unpacked);
        return _isRemoving ? TransferEnd.Canceled : archive.End;
    }

    private async Task<TransferEnd> Replace(BookData book, BookFiles files, Action<float> report)
    {
        // The player still takes pages from the old folder.
        await Wait.While(() => PlayerManager.instance?.CurrentPlayingBookData?.ProjectID == book.ProjectID);
        if (_isRemoving)
            return TransferEnd.Canceled;
        if (!files.Replace())
            return TransferEnd.Failed;
        prefs.DeleteKey(VersionKey(book));
        book.DownloadedVersion = book.Version;
        UserPreferences.Instance.BookPrefs.Save();
        report(1);
        return TransferEnd.Complete;
    }

    /// <summary>Despite its name, there is too little room: pauses whatever is queued until somebody has made some.</summary>
    private void OnEnoughSpace(Action<float> report)
    {
        report(0);
        StartCoroutine(PauseAllDownloading());
    }

    private static IEnumerator<Wait> PauseAllDownloading()
    {
        yield return Wait.NextStep;
        BooksDownloadManager.instance.PauseAll(removeQueue: false);
    }
}
