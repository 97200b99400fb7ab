namespace Stage.Tests;

public sealed class LanguageTests : IDisposable
{
    private readonly TestHost _host = new();

    public LanguageTests()
    {
        Languages.Add("en", """
            # The menu
            play = Play
            bears = {0} bears and {1} hats
            two lines = First\nsecond = last \\o/
            """);
        Languages.Add("ru", "play = Играть");
        Languages.Add("he", "play = לשחק");
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_table_holds_a_text_a_line()
    {
        Assert.Equal("Play", Languages.Text("play"));
        Assert.Equal("Играть", Languages.Text("play", "Russian"));
        Assert.Equal("First\nsecond = last \\o/", Languages.Text("two lines"));
        Assert.Equal("3 bears and 2 hats", Languages.Format("bears", 3, 2));
        Assert.Empty(_host.Entries);
    }

    [Fact]
    public void What_has_no_text_shows_its_term_and_is_reported_once()
    {
        Assert.Equal("stop", Languages.Text("stop"));
        Assert.Equal("stop", Languages.Text("stop"));
        Assert.Equal("play", Languages.Text("play", "fr"));
        Assert.Equal("{0} bears and {1} hats", Languages.Format("bears", 3));
        Languages.Add("en", "no text here");

        Assert.Equal(
            [
                "\"stop\" has no text in English",
                "\"play\" is asked for in fr, which has no texts",
                "\"bears\" asks for more than 1 values in English, or has a lone brace: {0} bears and {1} hats",
                "Line 1 of a table of texts has no \"term = text\": no text here",
            ],
            _host.Entries.Select(e => e.Text));
        // Elsewhere the first of them fails a test.
        _host.Entries.Clear();
    }

    [Fact]
    public void A_default_table_helps_out_and_is_no_language()
    {
        Languages.Add("default", "play = plain\ncover = a bear");
        Languages.Code = "default";

        Assert.Equal("en Play, a bear", $"{Languages.Code} {Languages.Text("play")}, {Languages.Text("cover")}");
        Assert.Equal("a bear, a bear, plain",
            $"{Languages.Text("cover", "ru")}, {Languages.Text("cover", "fr")}, {Languages.Text("play", "default")}");
        Assert.False(Languages.Has("default"));
        Assert.Empty(_host.Entries);
    }

    [Theory]
    [InlineData("ru", "ru Russian, 1 change")]
    [InlineData("Hebrew", "he Hebrew, 1 change")]
    [InlineData("fr", "en English, 0 change")]
    [InlineData("English", "en English, 0 change")]
    public void Code_and_name_both_choose(string chosen, string expected)
    {
        var changes = 0;
        Languages.Changed.Add(() => changes++);

        Languages.Code = chosen;
        Languages.Name = chosen;

        Assert.Equal(expected, $"{Languages.Code} {Languages.Name}, {changes} change");
    }

    [Theory]
    [InlineData("ru-RU", null, "ru")]
    [InlineData("fr-FR", null, "en")]
    [InlineData("ru-RU", "he", "he")]
    public void The_choice_of_an_earlier_run_holds_then_the_system(string system, string? earlier, string expected)
    {
        if (earlier != null)
            Languages.Code = earlier;
        var home = Path.GetDirectoryName(Folders.Data);
        _host.Host.Dispose();
        using var next = new TestHost(new HostOptions { Device = new() { HomeFolder = home, SystemLanguage = system } });

        foreach (var code in (string[])["he", "en", "ru"])
            Languages.Add(code, "");

        Assert.Equal(expected, Languages.Code);
    }

    [Fact]
    public void Labels_follow_the_language()
    {
        var label = new Label();
        var sign = _host.Root.Add("Sign", label, new LocalizedLabel { Term = "play" });
        Assert.Equal("Play", label.Text);

        Languages.Code = "ru";
        Assert.Equal("Играть", label.Text);

        sign.Active = false;
        Languages.Code = "en";
        Assert.Equal("Играть", label.Text);
        sign.Active = true;
        Assert.Equal("Play", label.Text);
    }
}
