/*
 * Makes the files of each book in the output folder and clears away what no longer belongs there.
 * Build takes the books by number, and BringUpToDate chooses the cheapest way for each: leave it
 * if its stamp is unchanged, take its files from the cache, or let Make direct, write and paint
 * it. A fault is told and the next book still gets its turn. Only if all books succeed are
 * leftovers deleted and the catalogue written. In the cache a book is a single byte array, packed
 * by BytesOf and unpacked by FilesOf.
 */
using Packer;

namespace Bookmaker;

/// <summary>Brings finished books, their covers and the catalogue that lists them up to date with their sources.</summary>
public static class BookBuilder
{
    private const string BooksFolder = "files";
    private const string CoversFolder = "covers";

    /// <summary>Tells faults and news a line each; false when a book could not be made.</summary>
    /// <param name="content">The folder that holds <c>books</c> and <c>shared</c>.</param>
    public static bool Build(
        IEnumerable<Book> books, IEnumerable<Collection> collections, string content, string output, BuildCache? cache, Action<string> tell)
    {
        // Held until Build returns, so it spans the deletions and the catalogue too.
        using var turn = FolderLock.Take(output);
        // This and the covers record what belongs in the output. They are filled before a book is
        // made and decide later what is deleted.
        var made = new Dictionary<string, (Book, BookFolder, string)>();
        var covers = new HashSet<string>();
        var isWhole = true;
        foreach (var book in books.OrderBy(book => book.Number))
            try
            {
                var folder = new BookFolder(content, book.Name);
                var name = $"{book.Number}-{folder.Stories[0].Language}";
                if (!made.TryAdd(name, (book, folder, Path.Combine(output, BooksFolder, name))))
                    throw new BookError($"{book.Name}: another book has the number {book.Number} already");
                covers.UnionWith(folder.Stories.Select(story => CoverOf(book, story)));
                TellUnspoken(folder, tell);
                BringUpToDate(book, folder, output, name, cache, tell);
            }
            catch (Exception error)
            {
                // Pages directed in parallel can report the same fault, and in any order.
                // Duplicates are dropped and the rest sorted, so that the same faults read the
                // same in each build.
                foreach (var fault in FaultsOf(error).Distinct().Order(StringComparer.Ordinal))
                    tell(fault);
                isWhole = false;
            }
        // A book whose folder could not be read is missing from the record, so going on would
        // delete its last finished version as a leftover.
        if (!isWhole)
            return false;

        foreach (var folder in Directory.GetDirectories(Path.Combine(output, BooksFolder)))
            if (!made.ContainsKey(Path.GetFileName(folder)))
                Directory.Delete(folder, recursive: true);
        foreach (var cover in Directory.GetFiles(Path.Combine(output, CoversFolder)))
            if (!covers.Contains(Path.GetFileName(cover)))
                File.Delete(cover);
        BookCatalogue.Write(Path.Combine(output, "catalogue.json"), made.Values, collections);
        return true;
    }

    /// <summary>
    /// Book 12 in English gives "12-en.png". Painting, clearing up and the catalogue all take the
    /// name from here, so they agree on it.
    /// </summary>
    internal static string CoverOf(Book book, Story story) => $"{book.Number}-{story.Language}.png";

    /// <summary>In every build, whether the book is made anew or not. The build knows if it can do without voices.</summary>
    private static void TellUnspoken(BookFolder folder, Action<string> tell)
    {
        foreach (var story in folder.Stories)
            if (story.SpokenLines.Where(line => folder.FindVoice(story, line) is null).ToArray() is { Length: > 0 } lines)
                tell($"bookmaker : warning BOOK002: {folder.Name}: nobody has spoken {string.Join(", ", lines)} as "
                    + $"story.{story.Language}.txt has it: run tools/narrate content/books/{folder.Name}");
    }

    /// <summary>Told so that the build shows them as its own errors.</summary>
    private static IEnumerable<string> FaultsOf(Exception error) => error switch
    {
        AggregateException many => many.Flatten().InnerExceptions.SelectMany(FaultsOf),
        PackError drawing => [drawing.ToString()],
        BookError fault => [$"bookmaker : error BOOK001: {fault.Message}"],
        _ => [$"bookmaker : error BOOK099: {error.ToString().ReplaceLineEndings(" ")}"],
    };

    private static void BringUpToDate(Book book, BookFolder folder, string output, string name, BuildCache? cache, Action<string> tell)
    {
        var place = Path.Combine(output, BooksFolder, name);
        var stamp = new BookStamp(folder, place);
        if (stamp.IsUnchanged())
            return;

        var key = stamp.CacheKey();
        // Without a cache, or without an entry in it, FilesOf gets null and passes it on, which
        // leads to Make. Both ways yield the same form: bytes by path in the output folder.
        if (FilesOf(cache?.Find(key)) is not { } files)
        {
            files = Make(book, folder, name, tell);
            // A file that was saved meanwhile would leave a book under the key of other sources.
            if (stamp.CacheKey() == key)
                cache?.Add(key, BytesOf(files));
        }

        // Without its stamp, a book that is only half written is made again.
        Directory.CreateDirectory(place);
        stamp.Delete();
        // Looks only into the book's own folder. Covers of a language that was dropped are left
        // for Build to delete.
        foreach (var old in Directory.GetFiles(place, "*", SearchOption.AllDirectories).Where(file => !files.ContainsKey(NameOf(file))))
            File.Delete(old);
        foreach (var (path, bytes) in files)
        {
            var file = Path.Combine(output, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            WholeFile.Write(file, bytes);
        }
        // Comes after the last file, so a build that breaks off before leaves no stamp and the
        // book isn't skipped next time.
        stamp.Save();

        // Gives a file on disk the form of Make's keys. On Windows "files\12-en\a" becomes
        // "files/12-en/a"; with backslashes no file would match, and each would be deleted as old.
        string NameOf(string file) => Path.GetRelativePath(output, file).Replace(Path.DirectorySeparatorChar, '/');
    }

    /// <summary>The book and its covers, by their paths in the output folder.</summary>
    private static SortedDictionary<string, byte[]> Make(Book book, BookFolder folder, string name, Action<string> tell)
    {
        // Has to precede the writing: until then the book has no folder, no pages and no sounds.
        book.Direct(folder);
        var (_, files) = BookWriter.Write(book);
        var made = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        foreach (var (file, bytes) in files)
            made[$"{BooksFolder}/{name}/{file}"] = bytes;
        foreach (var story in folder.Stories)
            made[$"{CoversFolder}/{CoverOf(book, story)}"] = CoverPainter.Paint(book, folder, story);
        // Covers are not in these counts, and the division drops the rest: 2047 bytes are told as
        // 1 KB.
        tell($"{book.Name}: {book.AllPages.Count} pages, {files.Count} files, {files.Values.Sum(file => file.LongLength) / 1024} KB");
        return made;
    }

    /// <summary>
    /// Puts name, length and content of each file one after another, without a count in front. The
    /// writer prefixes the name with its own length, so "a/b" with 5 bytes of content takes 1 + 3 +
    /// 4 + 5 = 13 bytes. FilesOf must read in the same order.
    /// </summary>
    private static byte[] BytesOf(SortedDictionary<string, byte[]> files)
    {
        var bytes = new MemoryStream();
        var writer = new BinaryWriter(bytes);
        foreach (var (name, file) in files)
        {
            writer.Write(name);
            writer.Write(file.Length);
            writer.Write(file);
        }
        return bytes.ToArray();
    }

    private static SortedDictionary<string, byte[]>? FilesOf(byte[]? bytes)
    {
        if (bytes is null)
            return null;
        var files = new SortedDictionary<string, byte[]>(StringComparer.Ordinal);
        var reader = new BinaryReader(new MemoryStream(bytes));
        // The end of the array ends the list, as no count is stored. C# evaluates the index before
        // the right side, so the name is read before length and content, as BytesOf wrote them.
        while (reader.BaseStream.Position < bytes.Length)
            files[reader.ReadString()] = reader.ReadBytes(reader.ReadInt32());
        return files;
    }
}
