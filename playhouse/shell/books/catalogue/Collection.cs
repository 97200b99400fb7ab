using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Books that stand together on a shelf.</summary>
public sealed class Collection(StoreCollection collection)
{
    public int CollectionId { get; } = (int)collection.ID;

    /// <summary>The ids of all its projects, also of those that this language or version lacks.</summary>
    public int[]? BooksId { get; } =
        collection.Projects == null ? null : [.. collection.Projects.OfType<Project>().Select(project => (int)project.ID)];

    public BookData[] Books { get; internal set; } = [];
}
