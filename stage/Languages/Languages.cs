namespace Stage;

/// <summary>
/// The one language that the app speaks now, and the texts of all that it has; voices and pictures follow it. The player's
/// choice outlives the run; until there is one, the system's language holds, then English.
/// </summary>
public static class Languages
{
    private static readonly PerRun<LanguageShelf> _shelf = new(() => new LanguageShelf());

    /// <summary>Two letters. Setting one that the app doesn't have changes nothing.</summary>
    public static string Code
    {
        get => _shelf.Value.Current.Facts.Code;
        set => _shelf.Value.Choose(value);
    }

    /// <summary>In English, like "Russian". Setting one that the app doesn't have changes nothing.</summary>
    public static string Name
    {
        get => _shelf.Value.Current.Facts.Name;
        set => _shelf.Value.Choose(value);
    }

    /// <summary>The codes of all languages that have texts, in the order in which they came.</summary>
    public static IEnumerable<string> Codes => _shelf.Value.All.Select(l => l.Facts.Code);

    /// <summary>Another language is the current one now.</summary>
    public static event Action? Changed
    {
        add => _shelf.Value.Changed.Add(value!);
        remove => _shelf.Value.Changed.Remove(value!);
    }

    public static bool Has(string codeOrName) => _shelf.Value.Find(codeOrName) != null;

    /// <summary>
    /// Adds a table of texts, see <see cref="TextTable"/>. Where two tables have the same term, the later one counts. One for
    /// "default" helps out every language that lacks the term.
    /// </summary>
    public static void Add(string code, string table) => _shelf.Value.Add(code, table);

    /// <summary>Adds the tables that a loaded pack has under this name, one for each language: "texts/de/words" for "words".</summary>
    public static void Load(string name)
    {
        foreach (var (code, table) in Content.Versions(name))
            Add(code, table);
    }

    /// <summary>The term itself when there is no text for it.</summary>
    public static string Text(string term) => _shelf.Value.Text(_shelf.Value.Current, term);

    /// <summary>In a given language, by its code or name.</summary>
    public static string Text(string term, string codeOrName)
    {
        if (_shelf.Value.Find(codeOrName) is { } language)
            return _shelf.Value.Text(language, term);
        if (_shelf.Value.DefaultText(term) is { } text)
            return text;
        Log.Warn($"\"{term}\" is asked for in {codeOrName}, which has no texts");
        return term;
    }

    /// <summary>The text with its places "{0}", "{1}" filled.</summary>
    public static string Format(string term, params ReadOnlySpan<object?> values)
    {
        var text = Text(term);
        try
        {
            return string.Format(null, text, values);
        }
        catch (FormatException)
        {
            Log.Warn($"\"{term}\" asks for more than {values.Length} values in {Name}, or has a lone brace: {text}");
            return text;
        }
    }
}
