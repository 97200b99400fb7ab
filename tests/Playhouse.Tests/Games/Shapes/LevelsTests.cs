/*
 * Checks how levels are read from XML, written back and loaded from files. Most tests pass a short
 * text through XmlSerializer and compare the outcome with a compact outline or with the XML
 * written from it. The file tests go through Load and Save and use the data folder, which is why a
 * TestHost is there for each case.
 */
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class LevelsTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Names match in any case, and unknown elements such as part and b are passed through to what
    /// they contain. A second Levels element replaces what the first one gave. An element of
    /// another name counts as a level if its type is exactly "Level"; "level" is ignored. A shape
    /// inside a shape goes into the same step, hence 1:1(2).
    /// </summary>
    [Theory]
    [InlineData("<Levels><Level Id='1'><Step Id='1'><Shape/></Step><Step Id='2'/></Level><Level Id='2'/></Levels>", "1:1(1),2(0) 2:")]
    [InlineData("<levels><LEVEL id='1'><step ID='1'/></LEVEL></levels>", "1:1(0)")]
    [InlineData("<page><Levels><Level Id='1'/></Levels><Levels><Level Id='2'/></Levels></page>", "2:")]
    [InlineData("<Levels><part><Level Id='1'/></part><Level Id='2'><Step Id='1'><b><Shape/></b></Step></Level></Levels>", "1: 2:1(1)")]
    [InlineData("<Levels><bonus type='Level' Id='1'/><bonus type='level' Id='2'/></Levels>", "1:")]
    [InlineData("<Levels><Level Id='1'><Step Id='1'><Shape><Shape/></Shape></Step></Level></Levels>", "1:1(2)")]
    [InlineData("<html><body/></html>", "")]
    public void Elements_are_read_where_they_belong(string text, string expected)
    {
        var levels = new Levels();

        Assert.True(XmlSerializer.Deserialize(Xml.Of(text), levels));
        Assert.Equal(expected, Outline(levels));
    }

    /// <summary>
    /// A level is kept only once its end has been read, so the unclosed level 2 is missing. An Id
    /// used twice is an error, and level 2 behind it is no longer read. Levels without an Id get
    /// -2147483648, so two of them collide as well.
    /// </summary>
    [Theory]
    [InlineData("<Levels><Level Id='1'/><Level Id='2'><Step Id='1'/>", "1:")]
    [InlineData("<Levels><Level Id='1'/><Level Id='1'><Step Id='1'/></Level><Level Id='2'/></Levels>", "1:")]
    [InlineData("<Levels><Level/><Level/></Levels>", "-2147483648:")]
    [InlineData("<!DOCTYPE Levels [<!ENTITY id '1'>]><Levels><Level Id='&id;'/></Levels>", "")]
    [InlineData("Welcome to our hotel!", "")]
    public void An_error_ends_the_reading_and_leaves_the_levels_before_it(string text, string expected)
    {
        var levels = new Levels();

        Assert.False(XmlSerializer.Deserialize(Xml.Of(text), levels));
        Assert.Equal(expected, Outline(levels));
        // Single also demands that one failed reading writes exactly one log entry.
        Assert.Contains("\n Stack: \n", Assert.Single(_host.Entries).Text);
    }

    /// <summary>
    /// Line breaks behind the root element are allowed in XML, so the last case fails for its
    /// length alone. Depth 30 makes 31 nested elements, counting the innermost one.
    /// </summary>
    [Theory]
    [InlineData(30, 0, true)]
    [InlineData(1000, 0, false)]
    [InlineData(0, 2_000_000, false)]
    public void What_is_too_deep_or_too_long_is_refused(int depth, int length, bool isRead)
    {
        var text = string.Concat(Enumerable.Repeat("<a>", depth)) + "<a/>" + string.Concat(Enumerable.Repeat("</a>", depth));

        Assert.Equal(isRead, XmlSerializer.Deserialize(Xml.Of(text + new string('\n', length)), new Levels()));
    }

    /// <summary>
    /// A missing Anchor stays Center, but an empty or unknown one becomes TopLeft. Position drops
    /// empty parts and anything after the second number: ";5" gives 5;0 and " 3 ; -1.5 ; 9" gives
    /// 3;-1.5. Unknown attributes such as Weight are not written back.
    /// </summary>
    [Theory]
    [InlineData("",
        "<Shape Color=\"\" Form=\"\" IsHole=\"0\" Speed=\"0\" MoveDirection=\"None\" Size=\"\" Anchor=\"Center\" Position=\"0;0\" />")]
    [InlineData("color='red' FORM='a/;b' isHole='7' speed='50' moveDirection='upleft' size='big' anchor='' position=' 3 ; -1.5 ; 9'",
        "<Shape Color=\"red\" Form=\"a/;b\" IsHole=\"1\" Speed=\"50\" MoveDirection=\"UpLeft\" Size=\"big\" "
        + "Anchor=\"TopLeft\" Position=\"3;-1.5\" />")]
    [InlineData("IsHole='no' Speed='fast' MoveDirection='away' Anchor='middle' Position=';5' Weight='2'",
        "<Shape Color=\"\" Form=\"\" IsHole=\"0\" Speed=\"0\" MoveDirection=\"None\" Size=\"\" Anchor=\"TopLeft\" Position=\"5;0\" />")]
    public void A_shape_reads_its_attributes_and_writes_them_all(string attributes, string written)
    {
        var shape = new ShapeEntity();
        XmlSerializer.Deserialize(Xml.Of($"<Shape {attributes}/>"), shape);

        Assert.Equal(written, Xml.From(shape));
    }

    [Fact]
    public void Saved_levels_are_loaded_again()
    {
        const string text = "<Levels><Level Id=\"4\" Type=\"Names\"><Step Id=\"1\" IsFinal=\"1\" /></Level></Levels>";
        var levels = new Levels();
        XmlSerializer.Deserialize(Xml.Of(text), levels);
        // Save gets the full path, while Load below finds the same file by its path relative to
        // the data folder.
        Assert.True(levels.Save(Path.Combine(Folders.Data, "levels/mine.xml")));

        var loaded = new Levels();
        Assert.True(loaded.Load("levels/mine.xml"));
        Assert.Equal(text, Xml.From(loaded));
    }

    [Fact]
    public void Levels_of_another_game_take_the_place_of_the_old_ones()
    {
        var levels = new Levels();
        Assert.True(levels.Load("levels/colors.xml"));
        // This file can be read but holds no levels. Load must still succeed, so it has to pass
        // over the file and take the levels from elsewhere.
        SafeFile.Write(Path.Combine(Folders.Data, "levels/sizes.xml"), "<html/>");

        Assert.True(levels.Load("levels/sizes.xml"));
        Assert.Equal(LevelType.Sizes, levels[1]!.Type);

        // A load that fails leaves the levels of the last good one in place.
        Assert.False(levels.Load("levels/weights.xml"));
        Assert.Equal(LevelType.Sizes, levels[1]!.Type);
    }

    /// <summary>
    /// Writes each level as its Id, a colon and its steps with their number of shapes: "1:1(1),2(0)
    /// 2:" is a level 1 with two steps and a level 2 without any.
    /// </summary>
    private static string Outline(Levels levels) =>
        string.Join(' ', levels.Select(level =>
            FormattableString.Invariant($"{level.Id}:{string.Join(',', level.Select(step => $"{step.Id}({step.Count})"))}")));
}
