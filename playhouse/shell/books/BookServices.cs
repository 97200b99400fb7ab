namespace Playhouse.Shell;

/// <summary>What knows the books, fetches and opens them. It outlives all scenes.</summary>
internal static class BookServices
{
    /// <summary>Makes the object. It is to be added before <see cref="StartApp"/> wakes, so that an update is heard of.</summary>
    /// <param name="errors">Tells parents why a book doesn't come.</param>
    public static SceneObject Make(DownloadErrorHandler errors) => new("Books",
        new PopupManager(),
        new LocaleManager(),
        new ScenesManagerQ2(),
        new AssetsManager { loadFromShippedFiles = true, _serverGameMultiContainerData = ShippedIds() },
        new BooksDownloadManager { _errorHandler = errors },
        new GameManagerQ2(),
        new PlayerManager(),
        new MergeStoreData());

    private static int[] ShippedIds()
    {
        const string Ending = "-" + Data.DefaultLocale;
        var files = Path.Combine(Folders.Shipped, "files");
        return Directory.Exists(files) ? [.. Directory.GetDirectories(files, "*" + Ending).Select(IdOf)] : [];

        // No book has the id 0.
        static int IdOf(string folder) => int.TryParse(Path.GetFileName(folder)[..^Ending.Length], out var id) ? id : 0;
    }
}
