/*
 * Reads one category out of a decoded table. A value of the wrong type doesn't throw: the title
 * becomes null, and the kind Undefined.
 */
namespace Playhouse.Shell;

/// <summary>Books of one kind, as decoded data lists them.</summary>
public sealed class Category
{
    internal string? title;
    internal BookType BookType;
    internal string?[]? booksID;

    /// <summary>Filled by whoever shows them.</summary>
    internal BookData[]? books;

    public Category() { }

    public Category(Table data)
    {
        title = data["title"] as string;
        BookType = data["book_type"] switch
        {
            "2d_book" => BookType.Book2D,
            "3d_book" => BookType.Book3D,
            "audiobook" => BookType.AudioBook,
            "interactive_cartoon" => BookType.InteractiveCartoon,
            "all" => BookType.AllBooks,
            _ => BookType.Undefined,
        };
        // A value that isn't a list gives null, while an entry that isn't a string keeps its place
        // as null: "a", 5, "b" becomes "a", null, "b".
        booksID = data["books"] is IEnumerable<object?> ids ? [.. ids.Select(id => id as string)] : null;
    }
}
