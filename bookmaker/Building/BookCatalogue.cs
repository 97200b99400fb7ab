/*
 * Writes one JSON file with a project for each finished book and a store collection for each group
 * of books. The projects are made first and kept by number, so that the collections can repeat
 * them. Sizes are summed from the files on disk, so the books must be complete in their folders
 * before Write is called.
 */
using System.Globalization;
using System.Text.Json;
using Packer;

namespace Bookmaker;

/// <summary>Lists the finished books as a publisher's server would, for an app that has no server.</summary>
internal static class BookCatalogue
{
    /// <param name="books">Each with the folder that it was made in.</param>
    public static void Write(
        string file, IEnumerable<(Book Book, BookFolder Sources, string Made)> books, IEnumerable<Collection> collections)
    {
        // Two books with one number throw here. A collection may only hold books from this list;
        // another one throws during serialization, because the Select below is lazy.
        var projects = books.ToDictionary(book => book.Book.Number, book => ProjectOf(book.Book, book.Sources, book.Made));
        var catalogue = new
        {
            Projects = projects.Values,
            StoreCollections = collections.Select(collection => new
            {
                ID = collection.Number,
                collection.Name,
                Active = true,
                Projects = collection.Books.Select(book => projects[book.Number]),
            }),
            StoreVersions = Array.Empty<object>(),
        };
        var bytes = JsonSerializer.SerializeToUtf8Bytes(catalogue);
        // An equal file is left alone, so its write time changes only with its content.
        if (!File.Exists(file) || !bytes.AsSpan().SequenceEqual(File.ReadAllBytes(file)))
            WholeFile.Write(file, bytes);
    }

    private static object ProjectOf(Book book, BookFolder sources, string made)
    {
        // Midnight in UTC, so the written date doesn't depend on the time zone of the machine that
        // builds.
        var date = book.Edition.ToDateTime(default, DateTimeKind.Utc);
        // Counts what lies in the book's own folder; covers lie elsewhere and don't add to it.
        var size = new DirectoryInfo(made).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length);
        return new
        {
            ID = book.Number,
            Name = string.Join(' ', sources.Stories[0].Title!),
            Active = true,
            Legacy = true,
            CreatedAt = date,
            UpdatedAt = date,
            // One for all languages.
            Assets = new[]
            {
                new { Locale = sources.Stories[0].Language, Size = size.ToString(CultureInfo.InvariantCulture), UpdatedAt = date },
            },
            Covers = sources.Stories.Select(story => new
            {
                Locale = story.Language,
                Key = $"covers/{BookBuilder.CoverOf(book, story)}",
                UpdatedAt = date,
            }),
        };
    }
}
