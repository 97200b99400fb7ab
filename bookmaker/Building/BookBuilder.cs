using Packer;

namespace Bookmaker;

/// <summary>Brings the folders of the finished books up to date with their sources.</summary>
public static class BookBuilder
{
    /// <summary>Tells faults and news a line each; false when a book could not be made.</summary>
    /// <param name="content">The folder that holds <c>books</c> and <c>shared</c>.</param>
    public static bool Build(IEnumerable<Book> books, string content, string output, BuildCache? cache, Action<string> tell)
    {
        var made = new HashSet<string>();
        var isWhole = true;
        foreach (var book in books.OrderBy(book => book.Number))
            try
            {
                var folder = new BookFolder(content, book.Name);
                var name = $"{book.Number}-{folder.Stories[0].Language}";
                if (!made.Add(name))
                    throw new BookError($"{book.Name}: another book has the number {book.Number} already");
                BringUpToDate(book, folder, Path.Combine(output, name), cache, tell);
            }
            catch (Exception error)
            {
                foreach (var fault in FaultsOf(error).Distinct().Order(StringComparer.Ordinal))
                    tell(fault);
                isWhole = false;
            }
        if (isWhole && Directory.Exists(output))
            foreach (var other in Directory.GetDirectories(output).Where(folder => !made.Contains(Path.GetFileName(folder))))
                Directory.Delete(other, recursive: true);
        return isWhole;
    }

    /// <summary>Told so that the build shows them as its own errors.</summary>
    private static IEnumerable<string> FaultsOf(Exception error) => error switch
    {
        AggregateException many => many.Flatten().InnerExceptions.SelectMany(FaultsOf),
        PackError drawing => [drawing.ToString()],
        BookError fault => [$"bookmaker : error BOOK001: {fault.Message}"],
        _ => [$"bookmaker : error BOOK099: {error.ToString().ReplaceLineEndings(" ")}"],
    };

    private static void BringUpToDate(Book book, BookFolder folder, string output, BuildCache? cache, Action<string> tell)
    {
        var stamp = new BookStamp(folder, output);
        if (stamp.IsUnchanged())
            return;

        var key = stamp.CacheKey();
        var files = FilesOf(cache?.Find(key)) ?? Make(book, folder, tell);
        cache?.Add(key, BytesOf(files));

        // Without its stamp, a book that is only half written is made again.
        Directory.CreateDirectory(output);
        stamp.Delete();
        foreach (var old in Directory.GetFiles(output, "*", SearchOption.AllDirectories).Where(file => !files.ContainsKey(NameOf(file))))
            File.Delete(old);
        foreach (var (name, bytes) in files)
        {
            var file = Path.Combine(output, name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            WholeFile.Write(file, bytes);
        }
        stamp.Save();

        string NameOf(string file) => Path.GetRelativePath(output, file).Replace(Path.DirectorySeparatorChar, '/');
    }

    private static SortedDictionary<string, byte[]> Make(Book book, BookFolder folder, Action<string> tell)
    {
        book.Direct(folder);
        var (_, files) = BookWriter.Write(book);
        tell($"{book.Name}: {book.AllPages.Count} pages, {files.Count} files, {files.Values.Sum(file => file.LongLength) / 1024} KB");
        return files;
    }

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
        while (reader.BaseStream.Position < bytes.Length)
            files[reader.ReadString()] = reader.ReadBytes(reader.ReadInt32());
        return files;
    }
}
