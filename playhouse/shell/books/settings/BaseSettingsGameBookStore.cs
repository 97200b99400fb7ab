namespace Playhouse.Shell;

/// <summary>The books that a row of the settings stands for.</summary>
public abstract class BaseSettingsGameBookStore : Component
{
    private BookData?[]? _bookData;

    /// <summary>They are others now: those of another language, or of a new catalogue.</summary>
    public event Action? OnChangedBooks;

    /// <summary>The size of the books that were fetched, in MiB.</summary>
    internal float DownloadedSize =>
        GetBooks().OfType<BookData>().Where(static book => AssetsManager.instance.IsBookDownloaded(book, false)).Sum(BookSize.Of);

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
