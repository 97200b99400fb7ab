/*
 * Checks that the pieces of a jigsaw, laid in their places, cover the picture once everywhere. It
 * builds a Torn page, reads the cut and the outlines from the output, and adds up the opacity of
 * all pieces at each pixel of 1024 by 768.
 */
extern alias maker;

using maker::Bookmaker;
using Playhouse.Books;

namespace Playhouse.Tests.Books.Bookmaking;

public sealed class JigsawPageTests : IDisposable
{
    private readonly BookSources _sources = new();

    public void Dispose() => _sources.Dispose();

    [Theory]
    [InlineData(3, 2)]
    [InlineData(4, 3)]
    public void Its_pieces_cover_the_picture_without_gaps_and_never_twice(int columns, int rows)
    {
        _sources.Write("torn/picture.svg", BookSources.Drawn("<rect width=\"1024\" height=\"768\" fill=\"#8fd3f4\"/>", 1024, 768));
        var scene = _sources.Make(new Torn(columns, rows)).GetTables("scenes").Single();
        var folder = $"jigsaw/{scene["jigsaw_type"]}";
        var cut = (Table)BOR.Decode(_sources.ReadFile($"{folder}/data.bor"))!;
        var outlines = PictureFile.Read(_sources.ReadFile($"{folder}/0.webp"));

        var covered = new int[1024 * 768];
        foreach (var piece in cut.GetTables("pieces"))
        {
            var (width, height) = (piece.GetInt("w", 0), piece.GetInt("h", 0));
            // A piece's place is its middle, measured from the middle of the picture. With x = 0
            // and w = 200 its left edge is at -100 + 512 = 412.
            var (left, bottom) = (piece.GetInt("x", 0) - width / 2 + 512, piece.GetInt("y", 0) - height / 2 + 384);
            var corner = Vector2.Scale(piece.GetArray<Vector2>("uv0")![0], new Vector2(outlines.Width, outlines.Height));
            // What reaches over the edge of the picture is left out: with bottom = -10 the first
            // row read is 10.
            for (var y = Math.Max(0, -bottom); y < Math.Min(height, 768 - bottom); y++)
                for (var x = Math.Max(0, -left); x < Math.Min(width, 1024 - left); x++)
                    covered[(bottom + y) * 1024 + left + x] += outlines[(int)MathF.Round(corner.X) + x, (int)MathF.Round(corner.Y) + y].A;
        }
        Assert.Equal(columns * rows, cut.GetTables("pieces").Count());
        // One opaque piece gives 255. Where two soft edges meet they must add up to about that; a
        // gap would pull the minimum down, and an overlap would push the maximum up.
        Assert.All([covered.Min(), covered.Max()], sum => Assert.InRange(sum, 240, 270));
    }

    private sealed class Torn(int columns, int rows) : JigsawPage
    {
        protected override void Direct()
        {
            Cut("picture", columns, rows);
            Button("snail", Does.ClosePopup, at: (0, 0));
        }
    }
}
