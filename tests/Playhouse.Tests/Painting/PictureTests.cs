using Playhouse.Painting;
using static Playhouse.Tests.Painting.PaintRig;

namespace Playhouse.Tests.Painting;

public sealed class PictureTests
{
    [Fact]
    public void A_pencil_leaves_a_disc_that_ends_at_the_edges()
    {
        using var rig = new PaintRig(9, 8);
        rig.Paint.UsePencil(Red, brushSize: 4);
        rig.Touch(7, 2);
        Assert.Equal(["....#####", "....#####", "....#####", "....#####", "....#####", ".....####", ".........", "........."], rig.Rows);
    }

    [Fact]
    public void Clearing_gives_all_one_color_or_brings_back_what_was_there()
    {
        using var rig = new PaintRig();
        rig.Picture[3, 3] = new Color32(1, 2, 3, 100);
        rig.Picture[4, 3] = default;
        rig.Paint.SetPaintTexture(rig.Picture);
        var before = rig.Picture.Pixels.ToArray();

        rig.Paint.Clear(Red);
        Assert.Equal([Red, new Color32(255, 0, 0, 100), default], rig.Picture.Pixels.Slice(3 * 200 + 2, 3));
        rig.Paint.Clear();
        Assert.Equal(before, rig.Picture.Pixels);
    }

    [Fact]
    public void A_pattern_is_repeated_from_the_lower_left()
    {
        using var rig = new PaintRig(7, 5);
        var tile = new Bitmap(3, 2);
        for (var i = 0; i < 6; i++)
            tile[i % 3, i / 3] = new Color32((byte)i, 0, 0);
        var pattern = rig.Paint.PreReadTex(new Sprite(tile));
        Assert.Equal("0120120 3453453 0120120 3453453 0120120",
            string.Join(' ', pattern.Chunk(7).Select(row => string.Concat(row.Select(pixel => pixel.R)))));
    }

    [Fact]
    public void The_picture_may_come_after_the_pattern()
    {
        using var rig = new PaintRig();
        var paint = new MagicPaint();
        rig.Paint.SceneObject.Destroy();
        rig.Host.Root.Add("Late", new MeshRenderer(), new MeshCollider(), paint);
        paint.UsePattern(Plain(Black), 20);
        paint.Clear();
        rig.Touch(50, 50);
        paint.SetPaintTexture(rig.Picture);
        rig.Touch(50, 50);
        Assert.Equal(Black, rig.Picture[50, 50]);
        Assert.DoesNotContain(rig.Host.Errors, error => error.Contains(nameof(MagicPaint)));
    }

    [Theory]
    [InlineData("""
        .........
        .#######.
        .#.....#.
        .#.###.#.
        .#.#.#.#.
        .#.#...#.
        .#.#####.
        .#.......
        .........
        """, """
        .........
        .#######.
        .#.....#.
        .#.###.#.
        .#.#.#.#.
        .#.#...#.
        .#.#####.
        .#.......
        .........
        """)]
    [InlineData("""
        #.......
        .######.
        .#....##
        .#.##.#.
        .#....#.
        .######.
        ........
        """, """
        ........
        .######.
        .######.
        .######.
        .######.
        .######.
        ........
        """)]
    public void Outside_of_a_drawing_nothing_can_be_painted_but_its_holes_can(string drawing, string paintable)
    {
        var rows = drawing.Split('\n');
        using var rig = new PaintRig(rows[0].Length, rows.Length);
        var mask = new Bitmap(rows[0].Length, rows.Length);
        for (var y = 0; y < mask.Height; y++)
            for (var x = 0; x < mask.Width; x++)
                mask[x, y] = rows[y][x] == '#' ? Black : default;

        rig.Paint.SetOutAreaFromTex(mask);
        rig.Paint.Clear(Red);
        Assert.Equal(paintable.Split('\n'), rig.Rows);
    }

    [Fact]
    public void A_mask_of_another_size_changes_nothing()
    {
        using var rig = new PaintRig();
        rig.Paint.SetOutAreaFromTex(new Bitmap(100, 200));
        Assert.Equal("", rig.Painted);
        Assert.Contains(rig.Host.Entries, entry => entry.Text == "The texture's rect must be the same with the paint texture!");
    }
}
