namespace Playhouse.Shell;

/// <summary>Fetches the books that were asked for one after the other. The queue ends with the run; what has come stays.</summary>
public sealed partial class BooksDownloadManager : Component
{
    /// <summary>The progress that tells the bars of a book that all is done.</summary>
    private const float BeyondAll = 1.1f;

    private static readonly PerRun<BooksDownloadManager?> _instance = new();

    internal DownloadErrorHandler _errorHandler = null!;

    private readonly OrderedDictionary<int, DownloadingStatus> _downloadingBooks = [];
    private BookData? _currentDownloadingBookData;

    /// <summary>Somebody shows the queue in the present language.</summary>
    private bool _pausesWithLanguage;

    public static BooksDownloadManager instance => _instance.Value!;

    /// <summary>The id of the book that a child has tapped last. It comes before all others that wait.</summary>
    internal int Wish { private get; set; }

    public int BooksCountInQueue => _downloadingBooks.Count;

    protected override void OnWake()
    {
        _instance.Value = this;
        ListenUntilDestroyed(OnBookDownloadedBook, Count);
        ListenUntilDestroyed(Languages.Changed, PauseForLanguage);
    }

    /// <summary>Fetches a book, at once or after those that were asked for before.</summary>
    public void DownloadBook(BookData? data)
    {
        if (data is not { } book)
            return;
        // It is wanted in another language now, and keeps its place.
        if (Find(book) == null && _downloadingBooks.TryGetValue(book.ProjectID, out var other))
            PauseDownload(other.BookData);
        book.State = BookState.Loading;
        if (_currentDownloadingBookData != null)
        {
            Put(book, isPaused: false, Find(book)?.callBack);
            book.DownloadProgress = BookData.ProgressSoFar(book.DownloadProgress);
        }
        else
        {
            _currentDownloadingBookData = book;
            AssetsManager.instance.DownloadBook(book, OnProgress, OnSuccess, OnFail, OnCancel, out var cancel);
            // It was refused, and whoever waits for it knows.
            if (_currentDownloadingBookData != book)
                return;
            Put(book, isPaused: false, cancel);
        }
        _started.Value.Raise(book);
    }

    public void ResumeDownloading(BookData? book)
    {
        if (InDownloadQueue(book))
            DownloadBook(book);
    }

    /// <summary>
    /// Begins or continues a download if the internet answers, or else tells a parent that there is none. All wait for that answer, also
    /// those that were paused: so books come in the order in which they were asked for.
    /// </summary>
    internal void Request(BookData? book)
    {
        if (InternetChecker.Instance?.IsInternetAvailable() != true)
            _errorHandler.OnConnectionError(book);
        else
            DownloadWhenConnected(book);
    }

    /// <summary>Begins a download if the internet answers, or else tells a parent that there is none.</summary>
    internal void DownloadWhenConnected(BookData? book) => InternetChecker.Instance?.CheckConnection(isConnected =>
    {
        if (isConnected)
            DownloadIfMissing(book);
        else
            _errorHandler.OnConnectionError(book);
    });

    /// <summary>Fetches a book unless it is here in its current version, or on its way.</summary>
    internal void DownloadIfMissing(BookData? book)
    {
        var assets = AssetsManager.instance;
        if (!assets.IsBookNotLoaded(book) && !assets.IsBookNeedToUpdate(book))
            return;
        BookDownloadingStatus(book, out var inQueue, out var isPaused);
        if (!inQueue || isPaused)
            DownloadBook(book);
    }

    public void PauseDownload(BookData? bookData)
    {
        if (bookData is not { } book)
            return;
        book.State = BookState.Open;
        if (Find(book) is not { } status)
            return;
        status.callBack?.Invoke();
        Put(book, isPaused: true, callBack: null);
        _updated.Value.Raise();
    }

    /// <param name="removeQueue">Takes all that is queued off this device too.</param>
    public void PauseAll(bool removeQueue)
    {
        foreach (var status in _downloadingBooks.Values.ToArray())
            if (removeQueue)
                DeleteBook(status.BookData);
            else
                PauseDownload(status.BookData);
        _updated.Value.Raise();
    }

    /// <summary>Ends the download, and deletes the book from this device.</summary>
    public void RemoveFromDownloadQueue(BookData? bookData)
    {
        if (bookData == null)
            return;
        DeleteBook(bookData);
        _updated.Value.Raise();
    }

    public void DeleteBook(BookData b)
    {
        if (Find(b) is { } status)
        {
            _downloadingBooks.Remove(b.ProjectID);
            status.callBack?.Invoke();
            b.DownloadProgress = -1;
        }
        AssetsManager.instance.DeleteBook(b);
        b.State = BookState.Open;
    }

    /// <summary>Ends the download. What has come of the archive stays.</summary>
    public void RemoveFromDownloadingQueue(int key)
    {
        if (!_downloadingBooks.Remove(key, out var status))
            return;
        status.callBack?.Invoke();
        status.BookData.State = BookState.Open;
    }

    /// <summary>Whether this book is being fetched just now.</summary>
    public bool IsDownloadingBook(BookData? book) =>
        _currentDownloadingBookData is { } current && current.ProjectID == book?.ProjectID;

    public bool InDownloadQueue(BookData? book) => book != null && Find(book) != null;

    public void BookDownloadingStatus(BookData? data, out bool inQueue, out bool isPaused)
    {
        inQueue = InDownloadQueue(data);
        isPaused = inQueue && _downloadingBooks[data!.ProjectID].isPaused;
        _pausesWithLanguage = true;
    }

    /// <summary>Null while another language of the book has its place.</summary>
    private DownloadingStatus? Find(BookData book) =>
        _downloadingBooks.GetValueOrDefault(book.ProjectID) is { } status && status.BookData.LocaleBook == book.LocaleBook ? status : null;

    private void Put(BookData book, bool isPaused, Action? callBack) =>
        _downloadingBooks[book.ProjectID] = new DownloadingStatus(book, isPaused, callBack);

    private void OnProgress(BookData book, float progress)
    {
        book.State = BookState.Loading;
        _progressed.Value?.Invoke(book, progress);
        book.DownloadProgress = progress;
    }

    private void OnSuccess(BookData book)
    {
        book.State = BookState.Loaded;
        if (Find(book) is { } status)
        {
            // A language that shares the archive may have asked for it too.
            status.BookData.State = BookState.Loaded;
            _downloadingBooks.Remove(book.ProjectID);
        }
        book.DownloadProgress = 0;
        GoOn();
        _downloaded.Value.Raise(book);
        book.DownloadProgress = BeyondAll;
    }

    private void OnCancel(BookData book)
    {
        var status = Find(book);
        // Without anybody having paused it: there was no room.
        if (status is { isPaused: false, callBack: not null })
            Put(book, isPaused: true, callBack: null);
        if (status is not { isPaused: false, callBack: null })
            book.State = BookState.Open;
        _canceled.Value.Raise();
        GoOn();
        _updated.Value.Raise();
    }

    private void OnFail(BookData book, AssetsManager.Error error)
    {
        _currentDownloadingBookData = null;
        DownloadingStatus[] given = [.. _downloadingBooks.Values];
        _downloadingBooks.Clear();
        book.State = BookState.Open;
        foreach (var status in given)
            status.BookData.State = BookState.Open;
        if (error == AssetsManager.Error.NOT_ENOUGH_DISK_SPACE)
            _errorHandler.OnSpaceError(book);
        else
            _errorHandler.OnConnectionError(book);
        Log.Info($"{error}");
        _canceled.Value.Raise();
        _updated.Value.Raise();
    }

    /// <summary>Goes on with the book that a child waits for, else with the next one that isn't paused.</summary>
    private void GoOn()
    {
        _currentDownloadingBookData = null;
        _updated.Value.Raise();
        var waiting = _downloadingBooks.Values.Where(static status => !status.isPaused);
        if (waiting.MaxBy(status => status.BookData.ProjectID == Wish) is { } next)
            DownloadBook(next.BookData);
    }

    private static void Count(BookData book) => UserPreferences.Instance.OnDownloadBook(book);

    private void PauseForLanguage()
    {
        if (!_pausesWithLanguage)
            return;
        _pausesWithLanguage = false;
        PauseAll(removeQueue: false);
    }

    /// <param name="callBack">Stops its transfer; null while it waits.</param>
    public sealed record DownloadingStatus(BookData BookData, bool isPaused, Action? callBack);
}
