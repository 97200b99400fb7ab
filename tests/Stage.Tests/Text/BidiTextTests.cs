/*
 * Checks how a script that runs to the left is laid out in lines. Cases are typed with capitals,
 * which Swap turns into Hebrew and then Arabic letters before Show puts them into the scene as a
 * Label. FromTheLeft reads a line back by where its letters stand, and a second Swap restores the
 * capitals, so one expected string serves both scripts.
 */
namespace Stage.Tests;

/// <summary>Capitals stand for the letters of a script that runs to the left: editors would turn real ones round.</summary>
public sealed class BidiTextTests : IDisposable
{
    private const string Capitals = "ABCDEFGH";
    private const string Hebrew = "אבגדהחטמ";
    private const string Arabic = "بتثجحخسش";

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The first letter alone does not settle the direction: "max ABC DEF." runs to the left, "say
    /// AB CD 12 to me!" to the right. The color mark needs small letters, as Swap would turn a
    /// capital F into another script.
    /// </summary>
    [Theory]
    [InlineData("ABC DEF GH", null, "HG FED CBA")]
    [InlineData("ABC DEF GHA BC", "ABC DEF", "FED CBA|CB AHG")]
    [InlineData("AB CD\n\nEF!\none two!", null, "DC BA||!FE|one two!")]
    [InlineData("AB 123 CD", null, "DC 123 BA")]
    [InlineData("AB 12 34, 2.5 CD 10:30 50%.", null, ".50% 10:30 DC 2.5 ,34 12 BA")]
    [InlineData("12 AB", null, "BA 12")]
    [InlineData("AB red car 2 CD", null, "DC red car 2 BA")]
    [InlineData("ABC red car DE", "ABC red", "red CBA|ED car")]
    [InlineData("say AB CD 12 to me!", null, "say 12 DC BA to me!")]
    [InlineData("max ABC DEF.", null, ".FED CBA max")]
    [InlineData("AB <color=#ff0000>CD E</color>F GH", null, "HG FE DC BA")]
    public void The_first_words_are_on_top_and_each_part_of_a_line_runs_its_own_way(string typed, string? room, string seen)
    {
        foreach (var script in (string[])[Hebrew, Arabic])
        {
            // The spare 5 lets the words of the room fit on one line; without a room, 5000 is wide
            // enough that only typed breaks part the lines.
            var width = room == null ? 5000 : Show(Swap(room, Capitals, script)).PreferredWidth + 5;
            var label = Show(Swap(typed, Capitals, script), width);

            Assert.Equal(seen, Swap(string.Join('|', label.Lines.ToArray().Select(line => FromTheLeft(label, line))), script, Capitals));
        }
    }

    [Fact]
    public void Brackets_open_towards_what_they_hold()
    {
        var latin = new ShapedText("(a)", readMarks: false, Fonts.Get("")).Glyphs;
        var hebrew = new ShapedText($"({Hebrew[0]})", readMarks: false, Fonts.Get("")).Glyphs;

        Assert.Equal((latin[2].Id, latin[0].Id), (hebrew[0].Id, hebrew[2].Id));
        // Glyph 0 is what a font shows for a character that it lacks.
        Assert.NotEqual(0, hebrew[1].Id);
    }

    private Label Show(string text, float width = 5000) =>
        _host.Root.Add("sign", new LayoutRect { Size = (width, 500) }).Add(new Label { Text = text, Wraps = true });

    private static string FromTheLeft(Label label, TextLine line) =>
        string.Concat(label.Letters[line.First..line.End].ToArray().OrderBy(letter => letter.Foot.X).Select(letter => letter.Character));

    private static string Swap(string text, string from, string to) =>
        string.Concat(text.Select(c => from.Contains(c) ? to[from.IndexOf(c)] : c));
}
