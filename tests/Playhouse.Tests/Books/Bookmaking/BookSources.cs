/*
 * Builds a small book in two languages out of sources in a temporary folder, and hands the results
 * to the tests. The constructor writes the stories, voice timings, drawings and sounds; a test may
 * then change them with Write and Delete. Build runs BookBuilder over them with the pages it is
 * given, and Make also demands success and decodes the data. Files, Covers, Catalogue and ReadFile
 * look into the output folder, so a build has to come first. Dispose removes sources and output
 * together, as the output lies in the same folder.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;

namespace Playhouse.Tests.Books.Bookmaking;

/// <summary>Sources of a small book in a folder of their own, and the book that was made of them.</summary>
internal sealed class BookSources : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("books").FullName;

    public BookSources()
    {
        Write("story.en.txt", "language en\nmeadow = Hello there, snail!  # For everybody.\n");
        Write("story.de.txt", "language de\nmeadow = Hallo, Schnecke!\n");
        Write("voice/en/meadow.times", "0 0.4 Hello\n0.4 0.9 there,\n0.9 1.5 snail!\n");
        Write("voice/de/meadow.times", "0 0.4 Hallo,\n0.5 1.2 Schnecke!\n");
        Write("meadow/meadow-backdrop.svg", Drawn("<rect width=\"1920\" height=\"1080\" fill=\"#8fd3f4\"/>", 1920, 1080));
        Write("meadow/snail.svg", Drawn(
            "<rect x=\"100\" y=\"100\" width=\"200\" height=\"100\" fill=\"#8ccf5a\"/>" +
            "<g id=\"head\" data-pivot=\"300 100\"><rect x=\"300\" y=\"0\" width=\"50\" height=\"100\" fill=\"#8ccf5a\"/>" +
            "<g id=\"mouth.smile\"><circle cx=\"330\" cy=\"60\" r=\"5\" fill=\"#3b2a33\"/></g>" +
            "<g id=\"mouth.open\"><circle cx=\"330\" cy=\"60\" r=\"9\" fill=\"#3b2a33\"/></g></g>", 400, 200));
        Write("cover.svg", Drawn("<rect width=\"600\" height=\"760\" fill=\"#8fd3f4\"/>", 600, 760));
        Write("paper.svg", Drawn("<rect width=\"1920\" height=\"300\" fill=\"#fff6e3\"/>", 1920, 300));
        foreach (var sound in (string[])["sounds/pop.opus", "voice/en/meadow.opus", "voice/de/meadow.opus"])
            Copy("tap.opus", sound);
    }

    /// <summary>What the last build told, a line each.</summary>
    public List<string> Told { get; private set; } = [];

    /// <summary>The folder in which finished books are kept for other clones; null keeps none.</summary>
    public string? Cache { get; set; }

    private string Output => Path.Combine(_folder, "made");

    /// <summary>
    /// The folder's name joins SmallBook's number and the language: 7 and en. Names inside
    /// subfolders aren't listed, though ReadFile can reach them by a path such as
    /// "jigsaw/…/data.bor".
    /// </summary>
    public IEnumerable<string> Files =>
        Directory.GetFiles(Path.Combine(Output, "files", "7-en")).Select(file => Path.GetFileName(file)!).Order(StringComparer.Ordinal);

    public IEnumerable<string> Covers =>
        Directory.GetFiles(Path.Combine(Output, "covers")).Select(file => Path.GetFileName(file)!).Order(StringComparer.Ordinal);

    public string Catalogue => File.ReadAllText(Path.Combine(Output, "catalogue.json"));

    public static string Drawn(string shapes, int width, int height) =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {width} {height}\">{shapes}</svg>";

    public void Write(string name, string text) => File.WriteAllText(PlaceOf(name), text);

    public void Delete(string name) => File.Delete(PlaceOf(name));

    /// <summary>
    /// May be called again after a change of the sources: it makes a new book but uses the same
    /// output folder.
    /// </summary>
    public bool Build(params Page[] pages)
    {
        var (book, told) = (new SmallBook(pages), new List<string>());
        // Set before the build runs, so that the messages can be read even if the build throws,
        // and none of an earlier build are left among them.
        Told = told;
        var cache = Cache is null ? null : new Packer.BuildCache(Cache, limit: long.MaxValue);
        return BookBuilder.Build([book], [new Collection(3, "Small books", [book])], _folder, Output, cache, told.Add);
    }

    public byte[] ReadFile(string name) => File.ReadAllBytes(Path.Combine(Output, "files", "7-en", name));

    /// <summary>The book's data, as the player reads it.</summary>
    public Table Read() => (Table)BOR.Decode(Lzf.Decompress(ReadFile("out.datalzf")))!;

    public Table Make(params Page[] pages)
    {
        // The messages of the build become the text of the failure, so a test shows why its book
        // wasn't made.
        Assert.True(Build(pages), string.Join('\n', Told));
        return Read();
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private string PlaceOf(string name)
    {
        // The folder "small-book" is also the name by which messages of the build call this book.
        var file = Path.Combine(_folder, "books", "small-book", name);
        // Creating a folder that exists does nothing, so Write and Copy can name any subfolder
        // without preparing it.
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        return file;
    }

    private void Copy(string sound, string name) => File.Copy(Path.Combine(AppContext.BaseDirectory, "Books", sound), PlaceOf(name));

    private sealed class SmallBook(Page[] pages) : Book
    {
        public override int Number => 7;

        public override DateOnly Edition => new(2026, 2, 28);

        /// <summary>
        /// One spread among the pages is enough to make it a book on a table.
        /// </summary>
        public override bool LiesOnTable => pages.Any(page => page.IsSpread);

        public override IEnumerable<Page> Pages => pages;
    }
}
