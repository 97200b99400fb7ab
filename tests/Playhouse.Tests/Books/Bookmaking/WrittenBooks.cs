extern alias maker;

using maker::Bookmaker;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>The picture books in <c>content/books/</c>.</summary>
internal static class WrittenBooks
{
    public static IEnumerable<Book> All =>
        from type in typeof(Book).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(Book))
        select (Book)Activator.CreateInstance(type)!;
}
