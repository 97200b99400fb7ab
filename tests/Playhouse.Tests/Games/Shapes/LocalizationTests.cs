/*
 * Checks that texts are read from a tab-separated table, with one column for each language. Each
 * test starts with the same table in the data folder and a counter on LanguageChanged, then sets
 * Language and looks at the texts.
 */
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class LocalizationTests : IDisposable
{
    /// <summary>
    /// For "de" only two rows count: Hello, and empty with its blank text. The note, the short row
    /// and the one without a tab are left out.
    /// </summary>
    private const string Table = "\uFEFFid\ten\tde\nHello\tHi\tHallo<br>du\n\t # a note\tx\ty\n\nshort\tx\nno tab\nempty\tx\t\n";

    private readonly TestHost _host = new();
    private readonly Localization _texts = new() { Path = "words.txt" };
    private int _changes;

    public LocalizationTests()
    {
        SafeFile.Write(Path.Combine(Folders.Data, "words.txt"), Table);
        _texts.LanguageChanged.Add(_ => _changes++);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Texts_come_in_the_language_that_is_set()
    {
        _texts.Language = "DE";
        _texts.Language = "de";

        Assert.Equal(["Hallo\ndu", "Hallo\ndu", "", "{Start}", ""],
            new[] { "HELLO", "hello", "empty", "Start", "" }.Select(id => _texts[id]));
        Assert.Equal((2, 1, "DE"), (_texts.Count, _changes, _texts.Language));
    }

    [Fact]
    public void A_language_is_found_however_its_accents_are_encoded()
    {
        SafeFile.Write(Path.Combine(Folders.Data, "words.txt"), "id\tfranc\u0327ais\nhello\tSalut");
        _texts.Language = "Fran\u00E7ais";
        Assert.Equal("Salut", _texts["hello"]);
    }

    [Fact]
    public void Without_the_language_or_the_table_there_are_no_texts()
    {
        _texts.Language = "en";
        _texts.Language = "fr";
        // An unknown language drops the texts, but keeps the old name and raises no event.
        Assert.Equal((0, 1, "en"), (_texts.Count, _changes, _texts.Language));

        _texts.Path = "nowhere.txt";
        Assert.False(_texts.Load("en"));
    }
}
