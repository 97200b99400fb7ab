namespace Playhouse.Shell;

// Which packs and books are on this device. Sizes are in MiB, and -1 while they are unknown.
public sealed partial class UserPreferences
{
    private const int LargestBadge = 99;

    public bool FirsTimeBooksLoaded { get => Is("firs_time_books_loaded"); set => UserPrefs.Set("firs_time_books_loaded", value); }

    /// <summary>How many books have come.</summary>
    public int BadgeCount
    {
        get => UserPrefs.Get("badge_count", 0);
        set
        {
            if (value != BadgeCount)
                UserPrefs.Set("badge_count", value);
        }
    }

    /// <summary>Counts a book that has come, up to what fits on a badge.</summary>
    public void OnDownloadBook(BookData? book)
    {
        if (book != null && BadgeCount < LargestBadge)
            BadgeCount++;
    }

    public bool GetStatusOfContentPack(string key) => Is($"is_downloaded_{key}");

    /// <summary>Saved at once.</summary>
    public void SetStatusOfContentPack(string key, bool downloaded) => UserPrefs.Save($"is_downloaded_{key}", downloaded);

    /// <summary>One that another version of the game has noted is unknown again, since its packs may have grown.</summary>
    public float GetCachedSizeOfContentPack(string key) =>
        UserPrefs.Get($"version_of_size_of_{key}", "") == ThisDevice.AppVersion ? UserPrefs.Get($"size_of_{key}", -1f) : -1;

    /// <summary>Saved at once.</summary>
    public void SetCachedSizeOfContentPack(string key, float size)
    {
        UserPrefs.Set($"version_of_size_of_{key}", ThisDevice.AppVersion);
        UserPrefs.Save($"size_of_{key}", size);
    }

    public bool GetIsDownloadCurrentGame(string key) => Is($"is_download_{key}_mini_game_in_q7");

    /// <summary>Saved at once.</summary>
    public void SetIsDownloadCurrentGame(string key, bool value) => SetAndSaveAll($"is_download_{key}_mini_game_in_q7", value);

    public bool GetIsStartDownloadCurrentGame(string key) => Is($"is_start_download_{key}_mini_game_in_q7");

    /// <summary>Saved at once.</summary>
    public void SetStartDownloadCurrentGame(string key, bool value) => SetAndSaveAll($"is_start_download_{key}_mini_game_in_q7", value);

    // The same for a book, whose languages are counted apart.
    public bool GetIsDownloadCurrentGame(string key, BookData book) => GetIsDownloadCurrentGame(KeyOf(key, book));

    public void SetIsDownloadCurrentGame(string key, BookData book, bool value) => SetIsDownloadCurrentGame(KeyOf(key, book), value);

    public bool GetIsStartDownloadCurrentGame(string key, BookData book) => GetIsStartDownloadCurrentGame(KeyOf(key, book));

    public void SetStartDownloadCurrentGame(string key, BookData book, bool value) => SetStartDownloadCurrentGame(KeyOf(key, book), value);

    /// <param name="locale">Empty for English.</param>
    public float GetCachedBookSize(int projectId, string locale) => BookPrefs.Get(BookSizeKey(projectId, locale), -1f);

    public void SetBookSizeToCache(int projectId, string locale, float size) => BookPrefs.Set(BookSizeKey(projectId, locale), size);

    private static string KeyOf(string key, BookData book) => key + book.GetLocaleForSavingPrefs();

    private static string BookSizeKey(int projectId, string locale) => $"BookDataDownloadedSizeByKey-{projectId}{locale}";
}
