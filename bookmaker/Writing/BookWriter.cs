/*
 * Turns a book into its finished files: first the numbers, then the pages, then their pictures and
 * the sounds, and last the packed data. IdAssigner must run before the pages are written, since
 * their nodes carry its numbers. Pages and pictures are made in parallel, but the calling thread
 * alone fills the dictionary.
 */
namespace Bookmaker;

/// <summary>Writes a whole book as the files of its folder.</summary>
internal static class BookWriter
{
    public const string ProjectFile = "out.datalzf";

    /// <summary>The book's data, and its pictures and sounds.</summary>
    public static (Table Project, SortedDictionary<string, byte[]> Files) Write(Book book)
    {
        new IdAssigner().Assign(book.AllPages);
        // The order is kept, so the scenes follow the pages of the book.
        var pages = book.AllPages.AsParallel().AsOrdered()
            .Select(page => new PageWriter(page))
            .Select(page => (Table: page.Write(), page.Files))
            .ToArray();
        var files = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        var (settings, surroundings) = book.LiesOnTable ? book.Surroundings() : default;
        // Pages may share a picture, so each name is made into a file once.
        var pictures = pages.SelectMany(page => page.Files).Concat(surroundings ?? []).DistinctBy(file => file.Name).ToArray();
        foreach (var (name, file) in pictures.AsParallel().Select(picture => (picture.Name, picture.File())))
            files[name] = file;
        foreach (var (name, sound) in book.Sounds)
            files[name] = sound();

        var project = new Table
        {
            ["uuid"] = book.Name,
            ["type"] = book.LiesOnTable ? "3d" : "2d",
            ["converter_version"] = 0,
            ["locales"] = book.Languages.ToList<object?>(),
            ["built_at"] = DateTime.UtcNow,
            ["files"] = files.Keys.ToList<object?>(),
            ["scenes"] = pages.Select(object? (page) => page.Table).ToList(),
        };
        if (settings != null)
            project["settings"] = settings;
        // Added after the list of files was made, so the data does not list itself.
        files[ProjectFile] = LzfWriter.Pack(BOR.Encode(project));
        return (project, files);
    }
}
