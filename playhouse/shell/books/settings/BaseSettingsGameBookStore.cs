namespace Playhouse.Shell;

/// <summary>The books that a row of the settings stands for.</summary>
public abstract class BaseSettingsGameBookStore : Component
{
    private BookData?[]? _bookData;

    /// <summary>They are others now: those of another language, or of a new catalogue.</summary>
    public event Action? OnChangedBooks;

    /// <summary>The books of every language. An archive that serves several is there once.</summary>
    internal IEnumerable<BookData> AllBooks => GetBooks()
        .Concat((GameManagerQ2.Instance.Data?.AllLanguages ?? []).SelectMany(GenerateBooks))
        .OfType<BookData>()
        .DistinctBy(static book => (book.ProjectID, book.LocaleBook));

    /// <summary>What was fetched, in whatever language.</summary>
    internal IEnumerable<BookData> DownloadedBooks => AllBooks.Where(static book => AssetsManager.instance.IsBookDownloaded(book, false));

    /// <summary>Its size in MiB.</summary>
    internal float DownloadedSize => DownloadedBooks.Sum(BookSize.Of);

    protected override void OnWake()
    {
        ListenUntilDestroyed(Languages.Changed, Refresh);
        GameManagerQ2.Instance.OnLoadDataQ2Initialized += Refresh;
    }

    protected override void OnDestroy() => GameManagerQ2.Instance.OnLoadDataQ2Initialized -= Refresh;

    /// <summary>Null where the catalogue lacks one.</summary>
    public BookData?[] GetBooks() => _bookData ??= GenerateBooks(GameManagerQ2.Instance.Data?.CurrentLanguageData);

    public void DownloadOrResumeDownload(BookData? bookData) => BooksDownloadManager.instance.Request(bookData);

    public void Download(BookData? book) => BooksDownloadManager.instance.DownloadWhenConnected(book);

    /// <param name="language">Null while there is no catalogue.</param>
    protected abstract BookData?[] GenerateBooks(Language? language);

    private void Refresh()
    {
        if (_bookData == null)
            return;
        _bookData = null;
        OnChangedBooks?.Invoke();
    }
}
