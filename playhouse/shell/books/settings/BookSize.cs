using System.Globalization;

namespace Playhouse.Shell;

/// <summary>What books weigh, in MiB. Each is measured once: those on this device there, others at their server.</summary>
internal static class BookSize
{
    private const float BytesPerMiB = 1 << 20;
    private const int ProbeSize = 2049;

    /// <summary>Seconds for the server's answer.</summary>
    private const float Patience = 20;

    /// <summary>0 while it is unknown.</summary>
    public static float Of(BookData book) =>
        MathF.Max(UserPreferences.Instance.GetCachedBookSize(book.ProjectID, book.GetLocaleForSavingPrefs()), 0);

    public static string TextOf(float size) => size.ToString("0.#", CultureInfo.InvariantCulture);

    /// <summary>Stays unknown when the server doesn't tell.</summary>
    public static async Task Measure(BookData book)
    {
        var bytes = FolderOf(book) is { } folder ? await SafeFile.InBackground(() => BytesIn(folder)) : await AskServer(book.ZipPath);
        var size = MathF.Round(bytes / BytesPerMiB, 1);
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

    private static async Task<long> AskServer(string address)
    {
        if (!Places.IsSecure(address))
            return 0;
        var probe = new WebRequest(address)
        {
            Headers = { ["Range"] = $"bytes=0-{ProbeSize - 1}" },
            SizeLimit = ProbeSize,
            TimeOut = Patience,
        };
        await probe.Send();
        if (probe.Error != null)
            Log.Info($"{address} has no size: {probe.Error}");
        return TotalOf(probe.Header("Content-Range") ?? "");
    }

    /// <param name="range">Such as "bytes 0-2048/2500000".</param>
    private static long TotalOf(string range) =>
        range.StartsWith("bytes 0-", StringComparison.Ordinal)
            && long.TryParse(range.AsSpan(range.IndexOf('/') + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var total)
            ? total : 0;
}
