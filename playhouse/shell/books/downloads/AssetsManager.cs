namespace Playhouse.Shell;

/// <summary>
/// The books on this device: where they lie, whether they are whole, and how they come and go. The ids of those that ship with the app
/// are the scene's to tell.
/// </summary>
public sealed partial class AssetsManager : Component
{
    private static readonly PerRun<AssetsManager?> _instance = new();

    /// <summary>Books that ship with the app count as being here.</summary>
    internal bool loadFromShippedFiles;

    /// <summary>The ids of the books whose English archive ships with the app.</summary>
    internal int[] _serverGameMultiContainerData = [];

    private string streamingPath = "";
    private string cachePath = "";

    public static AssetsManager instance => _instance.Value!;

    /// <summary>Holds the books that were fetched.</summary>
    public string DataPath { get; private set; } = "";

    public bool IsInit { get; private set; }

    public bool IsStartInit { get; private set; }

    /// <summary>The one that is being read is counted too.</summary>
    public int DownloadsInProgress { get; set => field = Math.Abs(value); }

    private static Prefs.Data prefs => Prefs.Load("assets");

    protected override void OnWake()
    {
        _instance.Value = this;
        Initialize();
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            prefs.Save();
    }

    protected override void OnDisable() => prefs.Save();

    protected override void OnQuit() => prefs.Save();

    public void Initialize()
    {
        if (IsStartInit)
            return;
        IsStartInit = true;
        streamingPath = Folders.Shipped;
        cachePath = Path.Combine(Folders.Cache, "cache");
        DataPath = Path.Combine(Folders.Data, "books");
        DownloadsInProgress = 0;
        IsInit = true;
        IsStartInit = false;
    }

    /// <summary>Hands over the catalogue that is on this device, at once.</summary>
    public void LoadLocalData(Action<Services.StoreData?, bool> onUpdate) => onUpdate(Services.KelvoServerPrefs.LastStoreData, false);

    /// <summary>The folder that a fetched book has, whether it is there or not.</summary>
    public string GetBookPath(BookData? book) => book == null ? "" : GetBookPath(book.ProjectID, book.LocaleBook);

    /// <inheritdoc cref="GetBookPath(BookData)"/>
    /// <exception cref="ArgumentException">The locale would lead elsewhere.</exception>
    public string GetBookPath(int bookKey, string locale) => Folders.Below(DataPath, $"{bookKey}-{locale}")
        ?? throw new ArgumentException($"\"{locale}\" is no language of a book");

    /// <summary>The folder of a book that ships with the app.</summary>
    public string GetBookStreamingPath(BookData? book) =>
        book == null ? "" : Path.Combine(streamingPath, "files", $"{book.ProjectID}-{book.LocaleBook}");

    public bool HasBookShippedData(BookData book) =>
        loadFromShippedFiles && book.LocaleBook == Data.DefaultLocale && _serverGameMultiContainerData.Contains(book.ProjectID);

    public bool IsBookDownloaded(BookData? book, bool checkInShippedFiles) => book != null
        && ((book.DownloadedVersion == book.Version && Directory.Exists(GetBookPath(book)))
            || (checkInShippedFiles && HasBookShippedData(book)));

    /// <summary>A part of its archive waits to be continued.</summary>
    public bool IsPartiallyDownloaded(BookData? book) =>
        book != null && !HasBookShippedData(book) && HasBegun(book) && File.Exists(new BookFiles(GetBookPath(book)).Archive);

    /// <summary>An older version of it is here.</summary>
    public bool IsBookNeedToUpdate(BookData? book) =>
        book == null || (!HasBookShippedData(book) && book.DownloadedVersion != book.Version && Directory.Exists(GetBookPath(book)));

    public bool IsBookNotLoaded(BookData? book) => !IsBookDownloaded(book, true) || IsPartiallyDownloaded(book);

    public bool IsBookNotLoaded(int projectId) => IsBookNotLoaded(Find(projectId));

    public bool IsBookNeedUpdate(BookData? book) => !IsBookDownloaded(book, true) || IsBookNeedToUpdate(book);

    public bool IsBookNeedUpdate(int projectId) => IsBookNeedUpdate(Find(projectId));

    public bool IsAllBooksDownloaded(BookData?[]? books) => books != null && books.All(book => IsBookDownloaded(book, false));

    public bool IsAnyBooksDownloaded(BookData?[]? books) => books != null && books.Any(book => IsBookDownloaded(book, false));

    public bool IsDownloadingBook() => DownloadsInProgress > 0;

    /// <param name="locale">Empty for English.</param>
    /// <param name="value">0 to 1.</param>
    public void SaveBookProgress(int key, string locale, float value)
    {
        prefs.Set(ProgressKey(key, locale), value);
        prefs.Save();
    }

    /// <inheritdoc cref="SaveBookProgress"/>
    public float GetBookProgress(int key, string locale) => prefs.Get(ProgressKey(key, locale), 0f);

    private static BookData? Find(int projectId) => GameManagerQ2.Instance.Data?.CurrentLanguageData?.GetGameFromKey(projectId);

    /// <summary>What has come of its archive, and how far it was, belongs to the present version.</summary>
    private static bool HasBegun(BookData book) => prefs.Get(VersionKey(book), "") == book.Version;

    private static string VersionKey(BookData book) => VersionKey(book.ProjectID, book.GetLocaleForSavingPrefs());

    private static string VersionKey(int key, string locale) => $"downloading-version-{locale}-{key}";

    private static string ProgressKey(int key, string locale) => $"downloading-version-{key}{locale}-progress";
}
