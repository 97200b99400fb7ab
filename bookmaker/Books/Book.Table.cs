namespace Bookmaker;

// A book that lies on a table, opens its cover, and has pages that are turned by hand.
public abstract partial class Book
{
    private static readonly string[] _settings =
    [
        "cover-front", "cover-back", "cover-inside-left", "cover-inside-right", "cover-binding", "cover-page-side",
        "background", "table", "floor",
    ];

    /// <summary>
    /// It lies on a table, in front of the reader. Its pages are spreads and stand-up pages, and its folder <c>settings</c> has a drawing
    /// of each side of its cover and of what lies around.
    /// </summary>
    public virtual bool LiesOnTable => false;

    /// <summary>The keys of the pictures around its pages, and the pictures.</summary>
    internal (Table Keys, IReadOnlyList<(string Name, Func<byte[]> File)> Files) Surroundings()
    {
        var missing = _settings.Where(name => Folder.FindSetting(name) is null).Select(name => $"settings/{name}.svg").ToArray();
        if (missing.Length > 0)
            throw new BookError($"{Name}: a book that lies on a table needs more drawings: {string.Join(", ", missing)}");
        var (keys, files) = (new Table(), new List<(string, Func<byte[]>)>());
        foreach (var name in _settings)
        {
            var others = Languages.Where(language => Folder.FindSetting($"{name}.{language}") != null).ToArray();
            keys[name] = others.Length == 0 ? name
                : TableOf([("default", name), .. others.Select(language => (language, (object?)$"{name}-{language}"))]);
            files.Add(PictureOf(name, name));
            files.AddRange(others.Select(language => PictureOf($"{name}.{language}", $"{name}-{language}")));
        }
        return (keys, files);
    }

    private (string, Func<byte[]>) PictureOf(string drawing, string key) =>
        (key + ".jpg", () => PictureWriter.ToJpeg(BookFolder.LoadWhole(Folder.FindSetting(drawing)!).Picture));
}
