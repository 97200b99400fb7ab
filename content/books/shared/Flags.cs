namespace Books;

/// <summary>Each language has two flags, of which one shows that it is chosen: <c>flag-de</c> and <c>flag-de-chosen</c>.</summary>
internal static class Flags
{
    /// <summary>The flag of a language, and how it is drawn in each language of the book.</summary>
    /// <param name="chosen">The language in which the page shows; by itself that of the book.</param>
    public static (string Name, (string Language, string Drawing)[] Drawings) FlagOf(
        this Page page, string language, string? chosen = null)
    {
        var flag = "flag-" + language;
        return (flag, Array.ConvertAll(page.Book.Languages, book => (book, (chosen ?? book) == language ? flag + "-chosen" : flag)));
    }
}
