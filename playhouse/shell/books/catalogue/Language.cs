using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>All books as those who speak one language get them.</summary>
public sealed class Language
{
    /// <summary>The start of the app from which on books that were never opened count as new.</summary>
    private const int FirstSessionWithNews = 3;

    /// <summary>On one shelf, where each has a cover of its own.</summary>
    private const int MaxBooks = 200;

    private readonly Dictionary<int, BookData> _booksCache = [];
    private readonly Dictionary<int, Collection> _collections = [];

    public Language(StoreData store, string locale)
    {
        Locale = locale;
        foreach (var project in store.Projects ?? [])
            if (project is { Legacy: true } && new BookData(project, locale) is { ProjectID: not 0 } book)
                Add(book);
        foreach (var listed in (store.StoreCollections ?? []).OfType<StoreCollection>())
        {
            var collection = _collections[(int)listed.ID] = new Collection(listed);
            collection.Books = [.. (collection.BooksId ?? []).Select(GetGameFromKey).OfType<BookData>().Take(MaxBooks)];
        }
    }

    public string Locale { get; set; }

    /// <summary>Null for an id that no book has.</summary>
    public BookData? GetGameFromKey(int projectId) => _booksCache.GetValueOrDefault(projectId);

    public Collection? GetCollectionFromKey(int collectionId) => _collections.GetValueOrDefault(collectionId);

    private void Add(BookData book)
    {
        _booksCache[book.ProjectID] = book;
        if (UserPreferences.Instance.Session < FirstSessionWithNews)
            book.IsNew = false;
    }
}
