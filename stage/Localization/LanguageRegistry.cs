using System.Text;

namespace Stage;

/// <summary>All languages that have texts in this run, and the one that the app speaks now.</summary>
internal sealed class LanguageRegistry
{
    private readonly string _choiceFile = Path.Combine(Folders.Data, "language.txt");
    private readonly Dictionary<string, string> _defaults = [];
    private string? _choice;

    public LanguageRegistry() => _choice = SafeFile.ReadText(_choiceFile);

    public List<LanguageTexts> All { get; } = [];

    /// <summary>The language that the app speaks. Before any table has come it has no texts.</summary>
    public LanguageTexts Current { get; private set; } = new("en");

    public SceneEvent Changed { get; } = new();

    public LanguageTexts? Find(string codeOrName) => All.Find(l => l.Info.IsCalled(codeOrName));

    public void Add(string code, string table)
    {
        if (code == "default")
        {
            TextTable.Read(table, _defaults);
            return;
        }
        var language = Find(code);
        if (language == null)
            All.Add(language = new LanguageTexts(code));
        TextTable.Read(table, language.Texts);
        TakeBest();
    }

    public void Choose(string codeOrName)
    {
        if (Find(codeOrName) is not { } language || language.Info.Code == _choice)
            return;
        _choice = language.Info.Code;
        SafeFile.Save(_choiceFile, () => () => Encoding.UTF8.GetBytes(language.Info.Code));
        TakeBest();
    }

    /// <summary>What holds for all languages that have no text of their own.</summary>
    public string? DefaultText(string term) => _defaults.GetValueOrDefault(term);

    public string Text(LanguageTexts language, string term)
    {
        if ((language.Texts.GetValueOrDefault(term) ?? DefaultText(term)) is { } text)
            return text;
        if (language.Missing.Add(term))
            Log.Warn($"\"{term}\" has no text in {language.Info.Name}");
        return term;
    }

    private void TakeBest()
    {
        var best = Find(_choice ?? "") ?? Find(ThisDevice.Language) ?? Find("en") ?? All[0];
        if (best == Current)
            return;
        var isNews = best.Info != Current.Info;
        Current = best;
        Host.Current.Content.Names.Language = best.Info.Code;
        if (isNews)
            Changed.Raise();
    }
}
