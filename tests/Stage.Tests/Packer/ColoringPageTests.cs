/*
 * Checks how drawings in a "pages" folder become pages to color: a map of areas, a picture of the
 * lines and an icon. The tests build a pack from SVG text in a temporary folder, read it back and
 * look at single pixels, or compare the one line that a failed build tells. The area map counts y
 * from the bottom, whereas Draw counts from the top, so the same spot has different numbers in the
 * two.
 */
using System.Runtime.InteropServices;
using Playhouse.Games.ColoringBook;

namespace Stage.Tests;

public sealed class ColoringPageTests
{
    private const string Outlined = "fill='#ffffff' stroke='#5b4048' stroke-width='12'";

    /// <summary>Sky and ground, and a house whose window is smaller than a fingertip.</summary>
    private const string House =
        $"<rect width='1400' height='1050' {Outlined}/><path d='M0 700 H1400' {Outlined}/>" +
        $"<rect x='400' y='300' width='400' height='400' {Outlined}/><circle cx='600' cy='500' r='20' {Outlined}/>";

    [Fact]
    public void Every_pixel_belongs_to_the_nearest_area_that_a_finger_can_hit()
    {
        using var folder = new PackedFolder(("book/animals/pages/house.svg", Page(House)));
        Assert.True(Build(folder).Files.TryFind("house-areas", "", out var file));
        var areas = PageAreas.Read(file.Bytes.Span);
        var (sky, house, ground) = (areas[100, 1000], areas[500, 600], areas[100, 100]);

        Assert.Equal([0, 1, 2], new int[] { sky, house, ground }.Order());
        // The ground line lies at 700 from the top, which is 1050 - 700 = 350 from the bottom: row
        // 350 is still sky, row 349 is ground.
        Assert.Equal((sky, ground), (areas[100, 350], areas[100, 349]));
        Assert.Equal((sky, house), (areas[399, 500], areas[400, 500]));
        // These are the window's middle and its rim. With a radius of 20 it is too small to be an
        // area and falls to the house around it.
        Assert.Equal((house, house), (areas[600, 550], areas[620, 550]));
        // Opposite corners, to show that the map reaches the last column and row.
        Assert.Equal((sky, ground), (areas[0, 1049], areas[1399, 0]));
    }

    [Fact]
    public void Lines_are_clear_cocoa_without_a_trace_of_white_but_for_the_light()
    {
        using var folder = new PackedFolder(("book/animals/pages/house.svg",
            Page($"{House}<circle cx='200' cy='200' r='70' fill='#5b4048'/>"
                + "<g id='light' fill='#ffffff'><circle cx='180' cy='180' r='20'/></g>")));
        var pack = Build(folder);
        var lines = Draw(pack, "house-lines", 1400, 1050);

        Assert.Equal(new Color32(255, 255, 255), lines(180, 180));
        Assert.Equal(new Color32(0x5b, 0x40, 0x48), lines(220, 220));
        // The sky's white fill is gone: this pixel is fully transparent.
        Assert.Equal(default, lines(300, 500));
        // The row runs across the upper rim of the window, where the line fades out. Colors are
        // premultiplied, so red must be the alpha's share of 0x5b. A rest of white would lift it
        // by more than the 1 allowed for rounding.
        foreach (var edge in Enumerable.Range(570, 60).Select(x => lines(x, 483)))
            Assert.InRange(edge.R, edge.A * 0x5b / 255 - 1, edge.A * 0x5b / 255 + 1);
        // The icon is 440 / 1400 of the page, so (126, 150) is about (401, 477) there, on the
        // house's left wall.
        Assert.Equal(new Color32(0x5b, 0x40, 0x48), Draw(pack, "house-icon", 440, 330)(126, 150));
        Assert.Equal(["book/animals/pages", "book/lines/house"], pack.Folders.Values.Select(f => f.Name).Order());
    }

    /// <summary>
    /// In the second row 6 upright and 5 level lines cut the page into 7 * 6 = 42 areas, just over
    /// the limit of 40.
    /// </summary>
    [Theory]
    [InlineData("", "A page to color has 3 areas or more, this one has 1: close the lines around them")]
    [InlineData("<path d='M200 0V1050 M400 0V1050 M600 0V1050 M800 0V1050 M1000 0V1050 M1200 0V1050 "
        + $"M0 200H1400 M0 400H1400 M0 600H1400 M0 800H1400 M0 960H1400' {Outlined}/>",
        "A page to color has up to 40 areas, this one has 42: leave some lines out, or open")]
    [InlineData("<rect x='30' y='20' width='50' height='50' fill='#eeeeee'/>", "The color at (31, 21) is neither white nor cocoa: ")]
    [InlineData("<g id='light'><rect x='30' y='20' width='50' height='50' fill='#ffff00'/></g>",
        "The color at (31, 21) is neither white nor cocoa: ")]
    [InlineData("<g><g id='light'/></g>", "The group \"light\" stands inside of another: move it to the end of the file")]
    public void What_cant_be_colored_fails_the_build(string shapes, string fault)
    {
        using var folder = new PackedFolder(("book/pages/house.svg", Page(shapes)));

        Assert.False(folder.Build());
        Assert.Contains($"house.svg: error PACK005: {fault}", Assert.Single(folder.Told));
    }

    [Fact]
    public void A_page_takes_no_other_drawings_name()
    {
        // The page makes a "house-icon" of its own, which meets the drawing of that name although
        // it lies in another folder.
        using var folder = new PackedFolder(("book/pages/house.svg", Page(House)), ("book/house-icon.svg", Page(House)));

        Assert.False(folder.Build());
        Assert.Contains("house.svg: error PACK002: \"house-icon\" is made from this drawing, and is also the name of ",
            Assert.Single(folder.Told));
    }

    [Fact]
    public void Areas_that_are_cut_off_or_changed_anywhere_are_refused()
    {
        // The number changes after every 7 pixels and runs from 0 to 29, so the packed form has
        // many pieces to damage.
        var packed = new PageAreas(100, 80, [.. Enumerable.Range(0, 8000).Select(i => (byte)(i / 7 % 30))]).Pack();
        for (var i = 0; i < packed.Length; i++)
        {
            var changed = packed.ToArray();
            // Flips one bit in each byte in turn, so no place in the data may go unchecked. The
            // cuts run from nothing to just under half of the length.
            changed[i] ^= 4;

            Assert.Throws<InvalidDataException>(() => PageAreas.Read(packed.AsSpan(0, i / 2)));
            Assert.Throws<InvalidDataException>(() => PageAreas.Read(changed));
        }
    }

    private static string Page(string shapes) => $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 1400 1050'>{shapes}</svg>";

    private static LoadedPack Build(PackedFolder folder)
    {
        Assert.True(folder.Build(), string.Join('\n', folder.Told));
        return folder.Read("book");
    }

    /// <summary>The pixels from the upper left, premultiplied.</summary>
    private static Func<int, int, Color32> Draw(LoadedPack pack, string name, int width, int height)
    {
        using var host = new TestHost();
        Assert.True(pack.Pictures.TryFind(name, "", out var picture));
        Assert.Equal((width, height), ((int)picture.Source.Width, (int)picture.Source.Height));
        var pixels = Flat.Draw(new SceneObject(name, new SpriteRenderer { Sprite = picture }), width, height);
        // The cast is done anew in each call, because a lambda can't capture a span.
        return (x, y) => MemoryMarshal.Cast<byte, Color32>(pixels)[y * width + x];
    }
}
