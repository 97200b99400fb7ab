/*
 * Checks how poses of a drawing become the frames of a clip, and how tracks become keys of a
 * timeline. The constructor adds a mole with parts that can turn; each test then directs a Meadow
 * page, builds it and decodes what came out. Positions in the output are in world units, so
 * expected values are units of the book times 29 / 10.8.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;
using Ease = maker::Bookmaker.Ease;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class ClipTests : IDisposable
{
    private readonly BookSources _sources = new();

    /// <summary>
    /// Leg and body turn about the same point, the hips at (100, 180), and the head about the neck
    /// at (100, 80). The hat is empty, and no timeline is expected for it.
    /// </summary>
    public ClipTests() => _sources.Write("meadow/mole.svg", BookSources.Drawn(
        "<g id=\"leg\" data-pivot=\"100 180\"><rect x=\"80\" y=\"180\" width=\"40\" height=\"20\" fill=\"#8ccf5a\"/></g>" +
        "<g id=\"body\" data-pivot=\"100 180\"><rect x=\"60\" y=\"80\" width=\"80\" height=\"100\" fill=\"#8ccf5a\"/></g>" +
        "<g id=\"head\" data-pivot=\"100 80\"><rect x=\"60\" y=\"20\" width=\"80\" height=\"60\" fill=\"#8ccf5a\"/>" +
        "<g id=\"mouth.smile\"><circle cx=\"100\" cy=\"60\" r=\"5\" fill=\"#3b2a33\"/></g>" +
        "<g id=\"mouth.open\"><circle cx=\"100\" cy=\"60\" r=\"9\" fill=\"#3b2a33\"/></g></g><g id=\"hat\"/>", 200, 200));

    public void Dispose() => _sources.Dispose();

    [Fact]
    public void A_clip_has_a_shape_for_each_look_of_a_part_and_the_head_goes_along_with_the_body()
    {
        // Three poses in one second: the first as drawn, the second with an open mouth and the
        // body turned by 90 degrees, the last with the whole figure lifted by 1.
        _sources.Make(new Meadow(page => page.PlayClip(page.PutClip("mole", (0, 0),
            [(0, []), (0.5f, ["mouth.open", ("body", 90)]), (1, [("whole", 0, 0, 1)])], framesPerSecond: 10))));
        var clip = new TimelineComponent.SwfData((Table)BOR.Decode(_sources.ReadFile("meadow-mole-clip-1.bor"))!);

        // One second at 10 frames gives 10. The four timelines are the leg, the body, and the head
        // once for each mouth.
        Assert.Equal((10, 4), (clip.framesCount, clip.timelines.Length));
        var (leg, smiling, open) = (clip.timelines[0], clip.timelines[2], clip.timelines[3]);
        // The second pose is at 0.5 seconds, which is frame 5, so the mouth changes between frames
        // 4 and 5 without a frame that shows both or neither.
        Assert.Equal((true, false, false, true), (Shows(smiling, 4), Shows(open, 4), Shows(smiling, 5), Shows(open, 5)));
        // The last pose names no mouth, so the smile is back in the last frame.
        Assert.Equal((true, false), (Shows(smiling, 9), Shows(open, 9)));
        // The body lies on its left side, so the neck is at the left of the hips.
        var unit = 29 / 10.8f;
        // The neck is drawn 100 pixels above the hips, 1 unit of the book. A turn by 90 degrees
        // takes (0, 1) to (-1, 0): one unit less in x and no difference in y.
        var (hips, neck) = (leg.GetFrame(5)!, open.GetFrame(5)!);
        Assert.Equal(-unit, neck.translateX - hips.translateX, 0.01f);
        Assert.Equal(0, neck.translateY - hips.translateY, 0.01f);
        Assert.True(leg.GetFrame(9)!.translateY > hips.translateY + 0.8f * unit);

        static bool Shows(TimelineComponent.SwfData.Timeline timeline, int frame) => timeline.GetFrame(frame) != null;
    }

    [Theory]
    [InlineData("wing", 0, "a clip can't bend \"wing\"")]
    [InlineData("head", 0.5f, "needs a pose at second 0")]
    public void What_no_drawing_can_do_fails_the_build(string part, float first, string expected)
    {
        // The first case names a part that the mole lacks; the second has a known part, but its
        // first pose comes at 0.5 seconds.
        Assert.False(_sources.Build(new Meadow(page => page.PutClip("mole", (0, 0), [(first, [(part, 10)]), (1, [])]))));
        Assert.Contains(expected, _sources.Told[0]);
    }

    [Fact]
    public void Tracks_name_the_things_that_they_change_in_the_units_of_the_book()
    {
        var project = _sources.Make(new Meadow(page =>
        {
            var snail = page.Put("snail");
            page.PlayClip(page.Tracks("dawn", Ease.OutQuad).Across(snail, (0, 1), (2, -1)).Turn(snail, (1, 180)));
        }));
        var nodes = project.GetTables("scenes").Single().GetTables("nodes").ToDictionary(node => node.Get("name", ""));
        // The tracks are filed under the id of the node they change, not under its name.
        var tracks = nodes["dawn"].GetTable("components")!.GetTable("timeline")!.GetTable("timeline")!;
        var track = (Table)tracks[nodes["snail"].GetId()]!;
        // A key is the ease, the second and the value. Across takes pairs of second and place, so
        // (2, -1) becomes -29 / 10.8 at second 2.
        Assert.Equal(
            [("Power1.easeOut", 0, 29 / 10.8f), ("Power1.easeOut", 2, -29 / 10.8f)],
            Keys("position.x").Select(key => ((string)key[0]!, (float)key[1]!, (float)key[2]!)));
        // Turn takes degrees, and the book holds radians: 180 becomes pi.
        Assert.Equal(MathF.PI, Keys("rotation.z").Single()[2]);

        IEnumerable<List<object?>> Keys(string property) => ((List<object?>)track[property]!).Cast<List<object?>>();
    }
}
