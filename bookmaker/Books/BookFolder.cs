using System.Collections.Concurrent;
using Packer;

namespace Bookmaker;

/// <summary>The sources of one book, and what it may take from the shared ones.</summary>
internal sealed class BookFolder
{
    private readonly string _own;
    private readonly string _content;
    private readonly ConcurrentDictionary<(string File, float Scale), Lazy<Figure>> _figures = [];

    /// <param name="content">The folder that holds <c>books</c> and <c>shared</c>.</param>
    public BookFolder(string content, string name)
    {
        (_content, Name) = (content, name);
        _own = Path.Combine(content, "books", name);
        Stories = Story.ReadAll(_own);
        if (Stories.Count == 0)
            throw new BookError($"{name}: there is no story: write content/books/{name}/story.en.txt");
    }

    public string Name { get; }

    /// <summary>The first tells what holds for languages that the book lacks.</summary>
    public IReadOnlyList<Story> Stories { get; }

    /// <summary>Every file that the finished book may depend on. Stage directions are a part of the bookmaker itself.</summary>
    public IEnumerable<FileInfo> Sources =>
        Places().SelectMany(place => new DirectoryInfo(place).EnumerateFiles("*", SearchOption.AllDirectories))
            .Where(file => file.Extension is ".svg" or ".opus" or ".times" or ".txt")
            .DistinctBy(file => file.FullName)
            .OrderBy(PathOf, StringComparer.Ordinal);

    public string PathOf(FileInfo source) => Path.GetRelativePath(_content, source.FullName);

    /// <summary>A drawing by its file's name, which may leave out the page's: "backdrop" for spring-backdrop.svg.</summary>
    public string? FindDrawing(string page, string name) =>
        Find(page, name, ".svg") ?? Find(page, $"{page}-{name}", ".svg");

    public string? FindCover() => Path.Combine(_own, "cover.svg") is var file && File.Exists(file) ? file : null;

    /// <summary>A picture around the pages of a book that lies on a table.</summary>
    public string? FindSetting(string name) => Path.Combine(_own, "settings", name + ".svg") is var file && File.Exists(file) ? file : null;

    public string? FindSound(string name) => Find("sounds", name, ".opus") ?? Find("tunes", name, ".opus");

    /// <summary>Null if nobody has spoken the line as it is written now.</summary>
    public Recording? FindVoice(Story story, string line) =>
        Recording.Find(Path.Combine(_own, "voice", story.Language, line + ".opus"), story.Find(line)!);

    /// <summary>Pages may ask for it at the same time.</summary>
    public Figure Load(string file, float scale) =>
        _figures.GetOrAdd((file, scale), _ => new Lazy<Figure>(() => Read(file, scale))).Value;

    public static Shape LoadWhole(string file)
    {
        var svg = SvgDrawing.Load(Path.GetFileNameWithoutExtension(file), file);
        return new Shape(Rasterizer.Whole(svg, svg.AsShown(), 1), svg.Root.Pivot!.Value);
    }

    private static Figure Read(string file, float scale)
    {
        var svg = SvgDrawing.Load(Path.GetFileNameWithoutExtension(file), file);
        if (svg.HasParts)
            return new Figure(DrawingMaker.Make(svg, "", scale, isWhole: false).Nodes);
        var picture = Rasterizer.Cut(svg, svg.AsShown(), scale)
            ?? throw new PackError(PackError.Unreadable, file, "The drawing shows nothing");
        return new Figure([new Node(svg.Root.Name, -1, 0, 0, picture, Hidden: false, Run: false) { Pivot = svg.Root.Pivot!.Value }]);
    }

    /// <summary>The nearest one: in that folder of the book, elsewhere in it, among what books share, among what all games share.</summary>
    private string? Find(string folder, string name, string extension) => Places(folder)
        .Select(place => Directory.EnumerateFiles(place, name + extension, SearchOption.AllDirectories).Min(StringComparer.Ordinal))
        .FirstOrDefault(file => file != null);

    private IEnumerable<string> Places(string? nearest = null)
    {
        string[] places =
            [Path.Combine(_own, nearest ?? "."), _own, Path.Combine(_content, "books", "shared"), Path.Combine(_content, "shared")];
        return places.Where(Directory.Exists);
    }
}
