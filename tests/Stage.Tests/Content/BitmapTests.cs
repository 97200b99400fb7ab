/*
 * Covers painting, cutting, scaling and premultiplying pixels, and the record of changed areas
 * that a bitmap keeps for its upload. Small results are compared as text through Draw, which shows
 * red as r, blue as b and everything else as a dot. The later tests edit rows of a large bitmap
 * and then look at what TakeChanges hands over, after which HasChanged must be false.
 */
namespace Stage.Tests;

public sealed class BitmapTests
{
    private static readonly Color32 _red = new(255, 0, 0);
    private static readonly Color32 _blue = new(0, 0, 255);

    [Fact]
    public void Pixels_are_painted_by_rows_from_the_lower_left()
    {
        var bitmap = new Bitmap(4, 3);
        // Edit takes x, y and a length, so this covers x 1 and 2 of the lowest row, which Draw
        // prints last. The pixel at (3, 2) is number 2 * 4 + 3 = 11 of 12, hence the last one.
        bitmap.Edit(1, 0, 2).Fill(_red);
        bitmap[3, 2] = _blue;

        Assert.Equal("...b\n....\n.rr.", Draw(bitmap));
        Assert.Equal(_blue, bitmap.Pixels[^1]);
    }

    /// <summary>
    /// The last case starts at x = 3 and is 2 long: in memory the second pixel would be the first
    /// of the row above, so the bounds of the row must be checked and not just those of the buffer.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 1)]
    [InlineData(0, -1, 1)]
    [InlineData(0, 3, 1)]
    [InlineData(3, 0, 2)]
    public void What_reaches_over_the_edge_never_runs_into_the_next_row(int x, int y, int length) =>
        Assert.Throws<ArgumentOutOfRangeException>(() => new Bitmap(4, 3).Edit(x, y, length).Length);

    [Fact]
    public void A_part_can_be_cut_out_and_reach_outside()
    {
        var bitmap = new Bitmap(4, 3);
        bitmap.Fill(_red);
        bitmap[3, 2] = _blue;

        // The rectangle covers columns 1 to 4 and rows 1 to 3, but the bitmap ends at column 3 and
        // row 2. The right column and the top row therefore stay blank, and the result keeps the
        // size asked for.
        Assert.Equal("....\nrrb.\nrrr.", Draw(Bitmap.Of(bitmap, new Rect(1, 1, 4, 3))));
        Assert.Equal("rb\nrr", Draw(Bitmap.Of(new Sprite(bitmap, new Rect(2, 1, 2, 2)))));
        Assert.Equal("..", Draw(Bitmap.Of(bitmap, new Rect(9, 9, 2, 1))));
    }

    [Fact]
    public void A_much_smaller_copy_leaves_nothing_out()
    {
        var stripes = new Bitmap(64, 32);
        // One column in eight is red, so an average over each area has an alpha of about 255 / 8 =
        // 32. A copy that picked single pixels would give 0 or 255 instead.
        for (var x = 0; x < 64; x += 8)
            for (var y = 0; y < 32; y++)
                stripes[x, y] = _red;

        var small = stripes.Scaled(4, 2);

        Assert.All(small.Pixels.ToArray(), p => Assert.InRange(p.A, 30, 34));
        Assert.Equal((128, 64), (stripes.Scaled(128, 64).Width, stripes.Scaled(128, 64).Height));
    }

    [Fact]
    public void Colors_are_multiplied_with_their_alpha_exactly()
    {
        var (plain, multiplied) = (new Color32[65536], new Color32[65536]);
        // The high byte of i is the alpha and the low byte the red, so the 65536 entries cover
        // each pair of the two. Green runs the other way, and blue wraps around.
        for (var i = 0; i < plain.Length; i++)
            plain[i] = new Color32((byte)i, (byte)(255 - i), (byte)(i * 7), (byte)(i >> 8));

        PremultipliedPixels.Make(plain, multiplied);

        for (var i = 0; i < plain.Length; i++)
        {
            var (from, alpha) = (plain[i], plain[i].A);
            Assert.Equal(new Color32(Part(from.R, alpha), Part(from.G, alpha), Part(from.B, alpha), alpha), multiplied[i]);
        }

        // Adding 127 before the division rounds to the nearest value: 2 * 100 = 200 becomes 327 /
        // 255 = 1, where plain division would give 0.
        static byte Part(int channel, int alpha) => (byte)((channel * alpha + 127) / 255);
    }

    [Fact]
    public void Painting_makes_no_garbage()
    {
        using var host = new TestHost();
        var bitmap = new Bitmap(256, 256);
        host.Root.Add("camera", new Camera());
        host.Root.Add("painting", new SpriteRenderer { Sprite = new Sprite(bitmap) });
        bitmap.Fill(_blue);
        // One frame is drawn before the measurement, so that what is set up only once isn't
        // counted as garbage.
        host.Frame();

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var frame = 0; frame < 10; frame++)
            {
                for (var y = 0; y < 100 + frame; y++)
                    bitmap.Edit(frame, y, 100).Fill(_red);
                host.Host.Painter.Draw();
            }
        }));
        // Draw has taken the changes of the last round; otherwise the bitmap would still report
        // some.
        Assert.False(bitmap.HasChanged);
    }

    /// <summary>
    /// Each area is x, y, width and height. In the third case, 10..110 by 20..50 and 60..160 by
    /// 40..70 join to 10..160 by 20..70, which is "10 20 150 50". In the fourth, the last area
    /// touches both earlier ones and so merges all three.
    /// </summary>
    [Theory]
    [InlineData("10 20 100 30", "10 20 100 30")]
    [InlineData("10 20 100 30, 1250 1000 100 30", "10 20 100 30, 1250 1000 100 30")]
    [InlineData("10 20 100 30, 1250 1000 100 30, 60 40 100 30, 1260 960 90 30", "10 20 150 50, 1250 960 100 70")]
    [InlineData("100 100 50 50, 400 100 50 50, 150 100 250 50", "100 100 350 50")]
    [InlineData("10 20 100 30, 0 0 1400 1050, 1250 1000 100 30", "0 0 1400 1050")]
    public void Near_changes_are_uploaded_together_and_far_ones_apart(string painted, string uploaded)
    {
        var bitmap = new Bitmap(1400, 1050);
        foreach (var area in painted.Split(", ").Select(a => a.Split(' ').Select(int.Parse).ToArray()))
            for (var y = area[1]; y < area[1] + area[3]; y++)
                bitmap.Edit(area[0], y, area[2]);

        Assert.Equal(uploaded, string.Join(", ", bitmap.TakeChanges().ToArray().Select(a => $"{a.Left} {a.Bottom} {a.Width} {a.Height}")));
        Assert.False(bitmap.HasChanged);
    }

    [Fact]
    public void Changes_all_over_the_picture_are_all_uploaded()
    {
        var bitmap = new Bitmap(1400, 1050);
        // Fixed multipliers scatter the 400 points, the same in each run.
        var places = Enumerable.Range(0, 400).Select(i => (X: i * 7919 % 1400, Y: i * 104729 % 1050)).ToArray();
        foreach (var (x, y) in places)
            bitmap[x, y] = _red;

        var areas = bitmap.TakeChanges().ToArray();
        // How the points are grouped is left open; what counts is that each lies within some
        // uploaded area.
        Assert.All(places, p => Assert.Contains(areas, a => a.Contains(new PixelArea(p.X, p.Y, p.X + 1, p.Y + 1))));
    }

    /// <summary>The top row first, as one looks at it.</summary>
    private static string Draw(Bitmap bitmap) => string.Join('\n', Enumerable.Range(0, bitmap.Height).Reverse().Select(y =>
        string.Concat(Enumerable.Range(0, bitmap.Width).Select(x => bitmap[x, y] == _red ? 'r' : bitmap[x, y] == _blue ? 'b' : '.'))));
}
