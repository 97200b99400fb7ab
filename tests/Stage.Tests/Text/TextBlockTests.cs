/*
 * Checks the steps that turn a marked text into lines, apart from any scene. TextMarkup splits off
 * the marks as spans, ShapedText makes glyphs of what is left, and TextBlock breaks these into
 * lines at a given size or looks for the largest size that fits. Shape, WidthOf and Lines are the
 * shared path through these steps. The TestHost is there for the entries that a missing or damaged
 * font leaves behind.
 */
namespace Stage.Tests;

public sealed class TextBlockTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("one two three", 7, "one two|three")]
    [InlineData("one two   three", 7, "one two|three")]
    [InlineData("one two three", 1000, "one two three")]
    [InlineData("one\ntwo three\n\nfour\n", 7, "one|two|three||four|")]
    [InlineData("a merry-go-round", 8, "a merry-|go-round")]
    [InlineData("a submarine", 4, "a|subm|arine")]
    [InlineData("i submarine", 4, "i|subm|arine")]
    [InlineData("", 7, "")]
    public void Lines_end_at_spaces_and_hyphens(string text, int letters, string lines)
    {
        var shaped = Shape(text);
        var block = new TextBlock();
        // The room is measured in letters m, scaled down to come near an average letter. A word
        // too long for a line of its own still starts on a new one and is then split, as in
        // "a|subm|arine".
        block.Fill(shaped, 50, 1, WidthOf(new string('m', letters), 50) * 0.72f, 1);

        Assert.Equal(lines, Lines(text, block));
    }

    [Theory]
    [InlineData("<color=#ff0000>red</color> bear", "red:#ff0000ff:0| bear:own:0")]
    [InlineData("<size=60>big <color=#00ff0080>green</size> x</color>", "big :own:60|green:#00ff0080:60| x:#00ff0080:0")]
    [InlineData("a <b> c </color> < <color=red>", "a <b> c </color> < <color=red>:own:0")]
    [InlineData("<size=60></size>", "")]
    [InlineData("a\r\n\tb", "a\n b:own:0")]
    public void Marks_color_and_size_what_they_enclose(string marked, string expected)
    {
        var spans = new List<TextSpan>();
        var plain = new TextMarkup(marked, isRead: true, spans).Read();

        // Each span reads as text, color and size, where "own" and 0 mean that no mark sets them.
        // Marks may overlap: </size> ends the size while the color inside it goes on. Unknown or
        // unmatched marks stay in the text.
        Assert.Equal(expected, string.Join('|', spans.Select(s =>
            $"{plain[s.Start..s.End]}:{(s.Color is { } color ? ((Color32)color).ToString() : "own")}:{s.Size}")));
    }

    [Fact]
    public void The_largest_fitting_size_breaks_no_word()
    {
        var shaped = Shape("three <size=30>merry</size> submarines");
        var block = new TextBlock();
        // The longest word fills this room at size 40, so the 60 asked for must shrink to about
        // 40. Glyph 6 is the m of "merry", whose marked size has to shrink by the same factor.
        var room = new Vector2(WidthOf("submarines", 40), 1000);

        block.FillLargest(shaped, 60, room, wraps: true, 1);

        Assert.InRange(block.Width, room.X * 0.95f, room.X);
        Assert.Equal(60 / 30f, block.SizeOf(shaped.Glyphs[0]) / block.SizeOf(shaped.Glyphs[6]), 0.01f);
        Assert.False(block.BreaksWords);

        block.FillLargest(shaped, 60, new Vector2(room.X, 80), wraps: true, 1);
        Assert.InRange(block.Height, 70, 80);
    }

    /// <summary>
    /// The search stops at 8, but a text that was meant to be smaller, here 6, is not raised to it.
    /// </summary>
    [Theory]
    [InlineData(60, 8)]
    [InlineData(6, 6)]
    public void A_text_that_never_fits_takes_the_smallest_size_and_never_grows(float largest, float size)
    {
        var shaped = Shape("submarines");
        var block = new TextBlock();

        block.FillLargest(shaped, largest, new Vector2(1, 1), wraps: false, 1);

        Assert.Equal(size, block.SizeOf(shaped.Glyphs[0]));
    }

    [Fact]
    public void Line_spacing_counts_between_lines()
    {
        var shaped = Shape("a\nb\nc");
        var block = new TextBlock();
        block.Fill(shaped, 100, 1, 1000, 1);
        var line = block.Height / 3;
        block.Fill(shaped, 100, 1, 1000, 1.5f);

        // Three lines have two gaps, each wider by half a line: 3 + 2 * 0.5 = 4.
        Assert.Equal(line * 4, block.Height, 0.1f);
    }

    [Theory]
    [InlineData("OpenSans-Bold", null)]
    [InlineData("Scribble", "There is no font \"Scribble\"")]
    [InlineData("torn", "The font \"torn\" is damaged")]
    [InlineData("lost", "The font \"lost\" is missing")]
    public void The_first_font_steps_in_for_one_that_is_not_there(string name, string? complaint)
    {
        var torn = Path.Combine(Folders.Cache, "torn.ttf");
        SafeFile.Write(torn, "no font");
        Fonts.Add("torn", torn);
        Fonts.Add("lost", torn + "x");

        var font = Fonts.Get(name);

        // The second request must give the same font without another entry, so the count below
        // stays at 1.
        Assert.Same(font, Fonts.Get(name));
        Assert.Equal(complaint != null, font == Fonts.Get(""));
        Assert.Equal(complaint == null ? 0 : 1, _host.Entries.Count);
        Assert.All(_host.Entries, e => Assert.StartsWith(complaint!, e.Text));
    }

    private static ShapedText Shape(string text) => new(text, readMarks: true, Fonts.Get(""));

    private static float WidthOf(string text, float size)
    {
        var block = new TextBlock();
        // Without a limit to the width nothing wraps, so this is the width of the text on one
        // line.
        block.Fill(Shape(text), size, 1, float.PositiveInfinity, 1);
        return block.Width;
    }

    /// <summary>The fonts have no ligatures in these words: a glyph is a letter.</summary>
    private static string Lines(string text, TextBlock block)
    {
        var lines = new List<string>();
        // The positions count in the text without marks, so slicing the typed text is only right
        // if it has none.
        foreach (var line in block.Lines)
            lines.Add(text[line.First..line.End]);
        return string.Join('|', lines);
    }
}
