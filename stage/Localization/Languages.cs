namespace Stage;

/// <summary>
/// The one language that the app speaks now, and the texts of all that it has; voices and pictures follow it. The player's
/// choice outlives the run; until there is one, the system's language holds, then English.
/// </summary>
public static class Languages
{
    private static readonly PerRun<LanguageRegistry> _registry = new(() => new LanguageRegistry());

    /// <summary>The language's code of two letters. Setting one that the app doesn't have changes nothing.</summary>
    public static string Code
    {
        get => _registry.Value.Current.Info.Code;
        set => _registry.Value.Choose(value);
    }

    /// <summary>The language's English name, like "Russian". Setting one that the app doesn't have changes nothing.</summary>
    public static string Name
    {
        get => _registry.Value.Current.Info.Name;
        set => _registry.Value.Choose(value);
    }

    /// <summary>The codes of all languages that have texts, in the order in which they came.</summary>
    public static IEnumerable<string> Codes => _registry.Value.All.Select(l => l.Info.Code);

    /// <summary>Raised when another language has become the current one.</summary>
    public static IEventSource<Action> Changed => _registry.Value.Changed;

    public static bool Has(string codeOrName) => _registry.Value.Find(codeOrName) != null;

    /// <summary>
    /// Adds a table of texts, see <see cref="TextTable"/>. Where two tables have the same term, the later one counts. One for
    /// "default" helps out every language that lacks the term.
    /// </summary>
    public static void Add(string code, string table) => _registry.Value.Add(code, table);

    /// <summary>Adds the tables that a loaded pack has under this name, one for each language: "texts/de/words" for "words".</summary>
    public static void Load(string name)
    {
        foreach (var (code, table) in Content.Versions(name))
            Add(code, table);
    }

    /// <summary>A term's text in the current language; the term itself when there is none.</summary>
    public static string Text(string term) => _registry.Value.Text(_registry.Value.Current, term);

    /// <summary>A term's text in a given language, by its code or name.</summary>
    public static string Text(string term, string codeOrName)
    {
        if (_registry.Value.Find(codeOrName) is { } language)
            return _registry.Value.Text(language, term);
        if (_registry.Value.DefaultText(term) is { } text)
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
