using System.Text;

namespace Playhouse.Games.Shapes;

/// <summary>
/// Texts of one language from a table: a line for each text, with its id and then, after tabs, its wording in every language of the first
/// line. "&lt;br&gt;" is a line break; lines that begin with "#" are notes.
/// </summary>
public sealed class Localization
{
    public const char Separator = '\t';

    private readonly Dictionary<string, string> _texts = [];

    public EventHandlers<Localization> LanguageChanged { get; } = new();

    /// <summary>The path of the table, as <see cref="FileEx.OpenRead"/> takes it.</summary>
    public string Path { get; set; } = "";

    /// <summary>A language that the table lacks leaves the old one, without texts.</summary>
    public string Language
    {
        get;
        set
        {
            if (value == "" || IsSame(value, field) || !Load(value))
                return;
            field = value;
            LanguageChanged.Raise(this);
        }
    } = "";

    public int Count => _texts.Count;

    public string this[string? textId] => Get(textId);

    /// <summary>An unknown id comes in braces.</summary>
    public string Get(string? textId) =>
        string.IsNullOrEmpty(textId) ? ""
        : TryGetText(textId, out var text) ? text
        : $"{{{textId}}}";

    public bool TryGetText(string textId, out string text) => _texts.TryGetValue(textId.ToLowerInvariant(), out text!);

    public bool Contains(string textId) => _texts.ContainsKey(textId.ToLowerInvariant());

    public void Clear() => _texts.Clear();

    /// <summary>False, and no text is left, when there is no such table or language.</summary>
    public bool Load(string language)
    {
        Clear();
        using var file = FileEx.OpenRead(Path);
        if (file == null)
            return false;
        using var table = new StreamReader(file, Encoding.UTF8);
        var languages = table.ReadLine()?.TrimStart('\uFEFF').Split(Separator) ?? [];
        var column = Array.FindIndex(languages, name => name != "" && IsSame(name, language));
        if (column < 0)
            return false;
        while (table.ReadLine() is { } line)
            Take(line.TrimStart(), column);
        return true;
    }

    private static bool IsSame(string one, string other) => one.Equals(other, StringComparison.InvariantCultureIgnoreCase);

    private void Take(string line, int column)
    {
        var cells = line.Split(Separator);
        if (!line.StartsWith('#') && cells.Length > Math.Max(column, 1))
            _texts[cells[0].ToLowerInvariant()] = cells[column].Replace("<br>", "\n");
    }
}
