using System.Globalization;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// A book of the catalogue in one language, and what is remembered of it. That reaches the disk when <see cref="UserPreferences"/> saves.
/// </summary>
public sealed class BookData
{
    private BookState _state = BookState.Open;

    /// <summary>Stays empty, with the id 0, when the project has no archive.</summary>
    public BookData(Project project, string locale)
    {
        if (Usable(project.Assets) is not [_, ..] assets)
            return;
        var archive = assets[GetIdOfCurrentAssetByLocale(assets, locale)];
        LocaleBook = archive.Locale ?? "";
        ProjectID = (int)project.ID;
        Title = project.Name ?? "";
        ZipPath = archive.Location ?? "";
        Version = GetUpdatedVersionByDate(archive.UpdatedAt, GetLocaleForSavingPrefs());
        if (Usable(project.Covers) is not [_, ..] covers)
            return;
        var cover = covers[GetIdOfCurrentAssetByLocale(covers, locale)];
        ImagesVersion = GetUpdatedVersionByDate(cover.UpdatedAt, GetLocaleForSavingPrefs());
        CoverPath = cover.Location;
        CoverSaveLocation = cover.Key ?? "";
    }

    /// <summary>Called after each change of the state. The place on the shelf that shows the book sets it.</summary>
    internal Action? OnStateChange;

    /// <summary>Gets the book's id, and the progress from 0 to 1; a little more once all is done, and -1 once it was removed.</summary>
    public event Action<int, float>? OnBookDownloadProgress;

    public int ProjectID { get; }

    public string Title { get; } = "";

    /// <summary>The day on which its archive was made, and its language. Two archives of one day are the same to it.</summary>
    public string Version { get; } = "";

    public string ImagesVersion { get; } = "";

    /// <summary>The language of its archive, which may speak others too.</summary>
    public string LocaleBook { get; } = "";

    /// <summary>The language in which it is read: that of its archive, or the app's if it comes with the app or has no language.</summary>
    public string ReadingLanguage => LocaleBook == "" || AssetsManager.instance.HasBookShippedData(this) ? Languages.Code : LocaleBook;

    /// <summary>The address of its archive; empty for a book that only comes with the app.</summary>
    public string ZipPath { get; } = "";

    public string? CoverPath { get; }

    /// <summary>The file of the cover, by which it ships with the app and is kept in the cache.</summary>
    public string CoverSaveLocation { get; } = "";

    /// <summary>Reading it looks at the device: a folder may have gone, or a new version have come.</summary>
    public BookState State
    {
        get
        {
            if (_state != BookState.Loading)
                State = IsWhole ? BookState.Loaded : BookState.Open;
            return _state;
        }
        set
        {
            if (_state == value)
                return;
            _state = value;
            OnStateChange?.Invoke();
        }
    }

    /// <summary>The version of the copy on this device; empty when there is none.</summary>
    public string DownloadedVersion
    {
        get => Get("book-version-", "");
        set
        {
            Set("book-version-", value);
            Set("book-download-time-", UserPreferences.UnixTimeNow());
        }
    }

    public float DownloadProgress
    {
        get => MathF.Min(Get("book-download-progress-", 0f), 1);
        set
        {
            Set("book-download-progress-", value);
            OnBookDownloadProgress?.Invoke(ProjectID, value);
        }
    }

    public bool IsLowQuality { get => Get("is-lowres-", false); set => SetChanged("is-lowres-", value, IsLowQuality); }

    /// <summary>It was opened at least once. That can't be taken back.</summary>
    public bool IsReadBook
    {
        get => Get("is-read-", false);
        set
        {
            Set("is-read-", true);
            Set("read-time-", UserPreferences.UnixTimeNow());
        }
    }

    /// <summary>When it was opened last, as Unix time. 0 before the first time.</summary>
    public uint ReadTime => (uint)Get("read-time-", 0);

    public bool IsNew { get => Get("book-is-new-", true); set => SetChanged("book-is-new-", value, IsNew); }

    public bool IsClicked { get => Get("is_clicked_", false); set => SetChanged("is_clicked_", value, IsClicked); }

    public int ReadsCount { get => Get("book-reads-count-", 0); set => Set("book-reads-count-", value); }

    private static Prefs.Data BookPrefs => UserPreferences.Instance.BookPrefs;

    private bool IsWhole => AssetsManager.instance.IsBookDownloaded(this, true) && !AssetsManager.instance.IsPartiallyDownloaded(this);

    /// <summary>Which file suits a language: its own, else the last English one or one for all, else the first.</summary>
    public static int GetIdOfCurrentAssetByLocale(LegacyAsset[] assets, string locale)
    {
        var fallback = 0;
        for (var i = 0; i < assets.Length; i++)
            if (assets[i].Locale is null or "" or Data.DefaultLocale)
                fallback = i;
            else if (assets[i].Locale == locale)
                return i;
        return fallback;
    }

    public static string GetUpdatedVersionByDate(DateTime date, string suffix) =>
        date.ToString("yyyy MMMM dd", CultureInfo.InvariantCulture) + suffix;

    /// <summary>What a stored progress says of a download that begins or goes on: a whole one is that of the version before.</summary>
    internal static float ProgressSoFar(float stored) => stored is > 0 and < 1 ? stored : 0;

    /// <summary>The ending of every name under which something of the book is stored.</summary>
    public string GetLocaleForSavingPrefs() => LocaleBook == Data.DefaultLocale ? "" : LocaleBook;

    public override string ToString() => $"{Title} ({ProjectID}, {LocaleBook})";

    /// <summary>Languages become part of folders: one that could lead elsewhere is no language.</summary>
    private static LegacyAsset[] Usable(LegacyAsset?[]? files) =>
        [.. (files ?? []).OfType<LegacyAsset>().Where(static file => (file.Locale ?? "").All(IsSafe))];

    private static bool IsSafe(char letter) => char.IsAsciiLetterOrDigit(letter) || letter == '-';

    private T Get<T>(string key, T usual) => BookPrefs.Get(KeyOf(key), usual);

    private void Set(string key, object value) => BookPrefs.Set(KeyOf(key), value);

    private void SetChanged(string key, bool value, bool before)
    {
        if (value != before)
            Set(key, value);
    }

    private string KeyOf(string prefix) => $"{prefix}{ProjectID}{GetLocaleForSavingPrefs()}";
}
