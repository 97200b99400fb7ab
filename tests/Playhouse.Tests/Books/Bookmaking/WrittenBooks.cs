extern alias maker;

using maker::Bookmaker;
using Playhouse.Shell;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>The picture books in <c>content/books/</c>.</summary>
internal static class WrittenBooks
{
    public static IEnumerable<Book> All =>
        from type in typeof(Book).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(Book))
        select (Book)Activator.CreateInstance(type)!;

    /// <summary>The ids of those that stand in the nook.</summary>
    public static int[] InNook =>
        [.. maker::Books.Collections.All.Single(shelf => shelf.Number == PictureBooks.Tales).Books.Select(book => book.Number)];
}
