using SkiaSharp;

namespace Stage;

/// <summary>The fonts of one run, read when a label first needs them.</summary>
internal sealed class FontRegistry
{
    // Bold, round letters first: most texts are a word or two for children.
    private static readonly string[] _shipped =
        ["OpenSans-ExtraBold", "OpenSans-Bold", "OpenSans-SemiBold", "OpenSans-Regular", "OpenSans_Condensed-Bold"];

    private readonly List<string> _names = [];
    private readonly Dictionary<string, string> _files = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, FontFace?> _faces = new(StringComparer.OrdinalIgnoreCase);
    private FontFace? _lastResort;

    public FontRegistry()
    {
        foreach (var name in _shipped)
            Add(name, FileOf(name));
    }

    /// <summary>The fonts that come with the program.</summary>
    public static IEnumerable<string> ShippedFiles => _shipped.Select(FileOf);

    public IReadOnlyList<string> Names => _names;

    /// <summary>
    /// Works on any thread. Before the first font is read, the system's own are looked through, longer than a few frames take.
    /// </summary>
    public static void Prepare() => _ = SKFontManager.Default;

    public void Add(string name, string file)
    {
        if (!_files.ContainsKey(name))
            _names.Add(name);
        _files[name] = file;
        _faces.Remove(name);
    }

    /// <summary>The font of this name, or the first one for "". If it can't be read, the first that can steps in.</summary>
    public FontFace Get(string name)
    {
        if (Find(name == "" ? _names[0] : name) is { } face)
            return face;
        foreach (var other in _names)
            if (Find(other) is { } next)
                return next;
        return _lastResort ??= new FontFace(SKTypeface.Default);
    }

    private static string FileOf(string name) => Path.Combine(AppContext.BaseDirectory, "fonts", name + ".ttf");

    private FontFace? Find(string name) => _faces.TryGetValue(name, out var face) ? face : _faces[name] = Open(name);

    private FontFace? Open(string name)
    {
        if (!_files.TryGetValue(name, out var file))
            Log.Warn($"There is no font \"{name}\", only {string.Join(", ", _names)}: {_names[0]} steps in");
        else if (SKTypeface.FromFile(file) is { UnitsPerEm: > 0, GlyphCount: > 0 } typeface)
            return new FontFace(typeface);
        else
            Log.Warn($"The font \"{name}\" {(File.Exists(file) ? "is damaged" : "is missing")}: {file}");
        return null;
    }
}
