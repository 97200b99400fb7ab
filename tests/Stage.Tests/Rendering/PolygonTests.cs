namespace Stage.Tests;

public sealed class PolygonTests
{
    [Theory]
    [InlineData("0,0 4,0 4,4 0,4", 16)]
    [InlineData("0,0 0,4 4,4 4,0", 16)]
    [InlineData("0,0 4,0 4,4 2,1 0,4", 10)]
    [InlineData("0,0 2,0 4,0 4,2 4,4 0,4 0,4 0,0", 16)]
    [InlineData("0,0 9,0 9,9 0,9 | 1,1 1,3 3,3 3,1", 77)]
    [InlineData("0,0 9,0 9,9 0,9 | 1,1 1,3 3,3 3,1 | 5,1 7,1 7,3 5,3 | 1,5 3,5 3,7 1,7 | 5,5 7,5 7,7 5,7", 65)]
    [InlineData("0,0 9,0 9,9 0,9 | 1,1 8,1 8,8 1,8 | 2,2 4,2 4,7 2,7 | 5,2 7,2 7,7 5,7", 52)]
    [InlineData("0,0 1,0 1,1 | 5,5 7,5 7,7 5,7", 4.5f)]
    [InlineData("0,0 4,0", 0)]
    [InlineData("", 0)]
    public void Triangles_fill_what_lies_between_the_lines(string paths, float area)
    {
        Assert.Equal(area, AreaOf(Parse(paths)), 0.001f);
    }

    [Fact]
    public void Wild_lines_with_holes_are_filled_exactly()
    {
        var random = new Random(7);
        for (var run = 0; run < 200; run++)
        {
            Vector2[][] paths =
            [
                Star(random, (0, 0), 4, 10, 60),
                Star(random, (-1.8f, 0.3f), 0.3f, 1.6f, 20), Star(random, (1.8f, 0.3f), 0.3f, 1.6f, 20),
                Star(random, (0.1f, -2.5f), 0.1f, 1f, 9),
            ];
            Assert.Equal(Around(paths[0]) - paths[1..].Sum(Around), AreaOf(paths), 0.01f);
        }
    }

    [Fact]
    public void Lines_that_cross_are_filled_somehow() => Assert.InRange(AreaOf(Parse("0,0 4,4 4,0 0,4")), 8, 16);

    [Fact]
    public void A_picture_lies_on_it_in_its_own_size()
    {
        using var host = new TestHost();
        var picture = new Sprite(new Texture(200, 100, new byte[80000]), new Rect(100, 0, 100, 100)) { Pivot = (0, 0) };
        host.Root.Add("camera", new Camera());
        host.Root.Add("hill", new PolygonRenderer { Points = [(0, 0), (1, 0), (0.5f, 2)], Sprite = picture });

        host.Frame();

        var corners = host.Host.Painter.Picture.Vertices.ToArray();
        Assert.Equal([(0.5f, 1), (1, 1), (0.75f, -1)], corners.Select(c => c.Uv));
        Assert.Equal([(0, 0), (1, 0), (0.5f, 1)], corners.Select(c => c.Share));
    }

    private static float AreaOf(Vector2[][] paths)
    {
        var mesh = new PolygonRenderer { Paths = paths }.Mesh;
        var corners = mesh.Vertices.ToArray();
        return mesh.TrianglesOf(0).ToArray().Chunk(3).Sum(t => Around([.. t.Select(c => (Vector2)corners[c].Position)]));
    }

    private static float Around(Vector2[] line) =>
        MathF.Abs(line.Select((p, i) => Vector2.Cross(p, line[(i + 1) % line.Length])).Sum()) / 2;

    private static Vector2[] Star(Random random, Vector2 center, float least, float most, int count) =>
        [.. Enumerable.Range(0, count).Select(i =>
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / count);
            return center + new Vector2(x, y) * (least + random.NextSingle() * (most - least));
        })];

    private static Vector2[][] Parse(string paths) =>
        [.. paths.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(path => path.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(point => point.Split(',')).Select(p => new Vector2(int.Parse(p[0]), int.Parse(p[1]))).ToArray())];
}
