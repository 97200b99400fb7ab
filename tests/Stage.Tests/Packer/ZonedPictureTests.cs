/*
 * Checks how a drawing with a group of "zones" becomes a picture to color by task: one white
 * sprite for each zone, a list of the zones' colors and label places, a figure of the parts that
 * are never colored, and two icons. Most tests share one pack built from the house below and look
 * at its pixels, shapes or texts. The others build faulty drawings and compare what is told.
 * Drawings measure in pixels from the upper left, while the packed parts measure from the middle
 * with y upwards, often in units of 100 pixels.
 */
using System.Runtime.InteropServices;
using System.Text;
using Packer;
using Playhouse.Games.ColoringByTask;

namespace Stage.Tests;

public sealed class ZonedPictureTests
{
    /// <summary>Sky, ground, a house, and a sun with a spark that is as small as a fingertip.</summary>
    private const string Zones =
        "<rect fill='#8fd3f4' width='1360' height='840'/><path fill='#8CCF5A' d='M-9 500H1400V900H-9Z'/>" +
        "<rect fill='#8fd3f4' x='300' y='300' width='300' height='300'/>" +
        "<g fill='#ffd34e'><circle cx='1100' cy='200' r='100'/><circle cx='900' cy='200' r='15'/></g><path fill='none' d='M700 700H800'/>";

    /// <summary>
    /// The shade reaches beyond the frame on three sides so that its clipping can be seen. The eyes
    /// have a pivot of their own, and the last circle takes the color of the third zone, the house.
    /// </summary>
    private const string Parts =
        "<g id='shade'><rect x='-60' y='600' width='1500' height='300' fill-opacity='.5'/></g>" +
        "<g id='eyes' data-pivot='450 350'>" +
        "<g id='eyes.open'><rect x='400' y='320' width='100' height='60'/></g>" +
        "<g id='eyes.closed'><rect x='400' y='350' width='100' height='9'/></g></g>" +
        "<g id='like-zone-3'><circle cx='60' cy='800' r='25' fill='#8fd3f4'/></g>";

    private static readonly string _house = Picture(Zones, Parts);
    /// <summary>
    /// Built when first asked for and then shared by the tests, which only read it.
    /// </summary>
    private static readonly Lazy<LoadedPack> _pack = new(Build);

    [Fact]
    public void Its_zones_fill_it_and_meet_without_overlapping()
    {
        using var host = new TestHost();
        // Half the drawing's size. The first zone on a pixel leaves its color and a second one
        // turns it black, so white throughout means that each pixel is covered fully and just
        // once. Gaps would stay transparent.
        var covered = new Color32[680 * 420];
        foreach (var zone in ZoneArt())
            foreach (var (i, pixel) in Pixels(zone, 680, 420).Index())
                if (pixel.A > 0)
                    covered[i] = covered[i].A == 0 ? pixel : new Color32(0, 0, 0);

        Assert.Equal([new Color32(255, 255, 255)], covered.Distinct());
    }

    /// <summary>
    /// Places are counted from the middle at (680, 420): (-230, -30) is (450, 450) in the drawing,
    /// inside the house. The last two rows are the sun and its spark, which are one zone.
    /// </summary>
    [Theory]
    [InlineData(-580, 320, 0)]
    [InlineData(0, -200, 1)]
    [InlineData(-230, -30, 2)]
    [InlineData(420, 220, 3)]
    [InlineData(220, 220, 3)]
    public void A_touch_meets_one_zone_in_its_small_pieces_too(float x, float y, int touched)
    {
        using var host = new TestHost();
        var met = ZoneArt().Select(zone =>
        {
            var collider = new PolygonCollider();
            host.Root.Add("Zone", new SpriteRenderer { Sprite = zone }, collider);
            // 100 pixels of the drawing make one unit of the scene.
            return collider.Contains(new Vector2(x, y) / 100);
        });

        Assert.Equal(Enumerable.Range(0, 4).Select(i => i == touched), met);
    }

    [Fact]
    public void A_zones_value_stands_clear_of_lines_and_eyes_but_not_of_shade()
    {
        Assert.True(_pack.Value.Files.TryFind("house-zones", "", out var file));
        var zones = PictureZones.Read(Encoding.UTF8.GetString(file.Bytes.Span));

        // Colors come out in lower case, though the ground's is written in capitals.
        Assert.Equal(["#8fd3f4", "#8ccf5a", "#8fd3f4", "#ffd34e"], zones.Select(z => z.Color));
        (int X, int Y, int Width, int Height)[] expected =
        [
            // Beside a line, clear of the frame.
            (400, -250, 530, 310),
            // Below the eyes.
            (-230, -50, 280, 160),
            (420, 220, 180, 180),
        ];
        // The sky is left out. The ground's label spans 815 to 1345 across, past the line that
        // ends at 800, and 515 to 825 down, right over the shade that starts at 600. The house's
        // label begins at 390, below the eyes that end at 380.
        Assert.Equal(expected, zones.Skip(1).Select(z => (Near(z.LabelX), Near(z.LabelY), Near(z.Width), Near(z.Height))));

        // Rounds to tens, so that the test doesn't hang on the exact pixel found.
        static int Near(float value) => (int)MathF.Round(value / 10) * 10;
    }

    [Fact]
    public void What_is_never_colored_is_a_figure_above_its_middle()
    {
        using var host = new TestHost();
        var pack = _pack.Value;
        Assert.True(pack.Figures.TryFind("house-parts", "", out var figure));

        Assert.Equal(["house-parts", "shade", "eyes", "eyes.open", "eyes.closed", "like-zone-3"], figure.Parts.Select(p => p.Name));
        // The pivot (450, 350) lies 230 to the left of the middle and 70 above it.
        Assert.Equal(new Vector2(-2.3f, 0.7f), figure.Parts[2].Position);
        // Index 55 is the pixel (5, 5) of 10 by 10. The part is packed white, although the drawing
        // gives it the house's blue.
        Assert.Equal(new Color32(255, 255, 255), Pixels(figure.Parts[^1].Sprite!, 10, 10)[55]);
        Assert.Equal(["book/icons", "book/pictures/house"], pack.Folders.Values.Select(f => f.Name).Order());
    }

    [Fact]
    public void No_shade_falls_on_its_frame()
    {
        using var host = new TestHost();
        Assert.True(_pack.Value.Figures.TryFind("house-parts", "", out var figure));
        var shade = figure.Parts[1];
        // The outline is relative to its part, so the part's position has to be added to compare
        // it with the frame.
        var edges = shade.Sprite!.Outline.SelectMany(line => line).Select(point => point + (Vector2)shade.Position).ToArray();

        // The rect runs from -60 to 1440 but is cut at the frame, half of 1360 on either side: 6.8
        // units.
        Assert.Equal(-6.8f, edges.Min(p => p.X), 0.001f);
        Assert.Equal(6.8f, edges.Max(p => p.X), 0.001f);
        Assert.Equal(-4.2f, edges.Min(p => p.Y), 0.001f);
    }

    [Fact]
    public void Its_icons_show_it_white_and_finished()
    {
        using var host = new TestHost();
        var (white, colored) = (Pixels(Art("house-icon"), 544, 336), Pixels(Art("house-icon-colored"), 544, 336));

        Assert.Equal((new Color32(255, 255, 255), new Color32(0x8f, 0xd3, 0xf4)), (white[At(40, 40)], colored[At(40, 40)]));
        // The shade is black at half strength, which halves #8ccf5a to #46672d. The white icon
        // shows plain white here, without any shade.
        Assert.Equal((new Color32(255, 255, 255), new Color32(0x46, 0x67, 0x2d)), (white[At(100, 800)], colored[At(100, 800)]));
        // The circle that follows zone 3 lies above the shade and keeps its full color.
        Assert.Equal((new Color32(255, 255, 255), new Color32(0x8f, 0xd3, 0xf4)), (white[At(60, 800)], colored[At(60, 800)]));
        Assert.Equal((new Color32(0, 0, 0), new Color32(0, 0, 0)), (white[At(450, 350)], colored[At(450, 350)]));

        // Icons are 2/5 of the drawing's size. The row is rounded down before it is multiplied by
        // 544, so the index stays in the right row.
        static int At(int x, int y) => y * 2 / 5 * 544 + x * 2 / 5;
    }

    [Fact]
    public void Its_illustrator_learns_all_that_is_wrong_with_its_zones()
    {
        // One drawing collects many faults, since the preview has to list them all rather than
        // stop at the first. The sky is only 1300 wide, which leaves the strip from there to 1360
        // uncovered.
        using var folder = new PackedFolder(("book/pictures/odd.svg", Picture(
            "<rect fill='#8fd3f4' width='1300' height='840'/><path d='M0 0H9'/><circle r='200' fill='url(#g)'/>" +
            "<circle cx='600' r='200' fill='#fff6e3'/><circle cx='1050' r='200' fill='#ff0000' opacity='.5'/>" +
            "<g fill='#ff0000'><circle cy='600' r='200' fill='#0000ff'/></g>" +
            "<circle cx='400' cy='600' r='150' fill='#ff0000' stroke='#000000'/>" +
            "<circle cx='1000' cy='700' r='60' fill='#ff0000'/>" +
            "<circle cx='700' cy='600' r='99' fill='#0000ff' stroke='none'/>", "")));
        var drawing = Path.Combine(folder.Sources, "book/pictures/odd.svg");
        var (found, faults) = AreaPreview.Save(drawing, Path.ChangeExtension(drawing, ".png"));

        // The six colors include the missing one of the path and the "url(#g)".
        Assert.StartsWith("9 zones in 6 colors: ", found);
        string[] expected =
        [
            "<path> number 2 in the group \"zones\" is neither a zone nor a line",
            "<circle> number 3 in the group \"zones\" has fill=\"url(#g)\"",
            "<circle> number 4 in the group \"zones\" is #fff6e3, which looks like white paper",
            "<circle> number 5 in the group \"zones\" has opacity=\".5\"",
            "<g> number 6 in the group \"zones\" is #ff0000, but holds a #0000ff",
            "<circle> number 7 in the group \"zones\" has stroke=\"#000000\"",
            "There is no group \"shade\"",
            "No zone covers (1301, 0)",
            "Zone 2 () has room for 0 pixels",
            "Zone 8 (#ff0000) has room for 1",
            "Zones 1 and 9 meet without a line at (",
        ];
        // Zip stops at the end of the shorter list, so a missing or extra fault would go unseen
        // without this.
        Assert.Equal(expected.Length, faults.Count);
        Assert.All(expected.Zip(faults), pair => Assert.StartsWith(pair.First, pair.Second));
    }

    /// <summary>
    /// Each row swaps one piece of the sound house. In the last one the sun gets no fill and
    /// thereby stops being a zone, which leaves three.
    /// </summary>
    [Theory]
    [InlineData("#8CCF5A", "white", "<path> number 2 in the group \"zones\" has fill=\"white\": ")]
    [InlineData("1360 840", "1400 1050", "A picture to color by task fills its frame: ")]
    [InlineData("id='zones'", "", "A picture to color by task has its zones in <g id=\"zones\">")]
    [InlineData("like-zone-3", "like-zone-2", "\"like-zone-2\" has fill=\"#8fd3f4\", but its zone is #8ccf5a")]
    [InlineData("like-zone-3", "like-zone-5", "There is no zone for \"like-zone-5\"")]
    [InlineData("#ffd34e", "none", "A picture to color by task has 4 zones or more, this one has 3")]
    public void What_cant_be_colored_fails_the_build(string removed, string put, string fault)
    {
        using var folder = new PackedFolder(("book/pictures/house.svg", _house.Replace(removed, put)));

        Assert.False(folder.Build());
        Assert.Contains($"house.svg: error PACK005: {fault}", Assert.Single(folder.Told));
    }

    /// <summary>
    /// The group hands its line down to all zones that don't set their own.
    /// </summary>
    private static string Picture(string zones, string parts) =>
        "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 1360 840'><defs><linearGradient id='g'/></defs>" +
        $"<g id='zones' stroke='#5b4048' stroke-width='9'>{zones}</g>{parts}</svg>";

    private static LoadedPack Build()
    {
        using var folder = new PackedFolder(("book/farm/pictures/house.svg", _house));
        Assert.True(folder.Build(), string.Join('\n', folder.Told));
        return folder.Read("book");
    }

    /// <summary>
    /// Zone names count from 1, whereas the tests count the array from 0.
    /// </summary>
    private static Sprite[] ZoneArt() => [.. Enumerable.Range(1, 4).Select(i => Art($"house-zone-{i}"))];

    private static Sprite Art(string name)
    {
        Assert.True(_pack.Value.Pictures.TryFind(name, "", out var sprite));
        return sprite;
    }

    private static Color32[] Pixels(Sprite sprite, int width, int height)
    {
        var drawn = Flat.Draw(new SceneObject("picture", new SpriteRenderer { Sprite = sprite }), width, height);
        return MemoryMarshal.Cast<byte, Color32>(drawn).ToArray();
    }
}
