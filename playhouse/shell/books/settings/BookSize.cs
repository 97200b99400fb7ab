namespace Playhouse.Shell;

/// <summary>What books weigh, in MiB. Each is measured once: those on this device there, others at their server.</summary>
internal static class BookSize
{
    /// <summary>0 while it is unknown.</summary>
    public static float Of(BookData book) =>
        MathF.Max(UserPreferences.Instance.GetCachedBookSize(book.ProjectID, book.GetLocaleForSavingPrefs()), 0);

    public static string TextOf(float size) => Megabytes.TextOf(size, "0.#");

    /// <summary>Stays unknown when the server doesn't tell.</summary>
    public static async Task Measure(BookData book)
    {
        var bytes = 0L;
        if (FolderOf(book) is { } folder)
            bytes = await SafeFile.InBackground(() => BytesIn(folder));
        else if (AssetsManager.CanAsk(book.ZipPath))
            bytes = await ArchiveTransfer.SizeOf(book.ZipPath);
        var size = MathF.Round(bytes / DownloadSizeGetter.BytesPerMiB, 1);
        if (size > 0)
            UserPreferences.Instance.SetBookSizeToCache(book.ProjectID, book.GetLocaleForSavingPrefs(), size);
    }

    /// <summary>Null for a book that isn't here.</summary>
    private static string? FolderOf(BookData book)
    {
        var assets = AssetsManager.instance;
        if (assets.IsBookDownloaded(book, checkInShippedFiles: false))
            return assets.GetBookPath(book);
        return assets.HasBookShippedData(book) ? assets.GetBookStreamingPath(book) : null;
    }

    private static long BytesIn(string folder)
    {
        try
        {
            return new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length);
        }
        catch (IOException)
        {
            // It was deleted meanwhile.
            return 0;
        }
    }
}
