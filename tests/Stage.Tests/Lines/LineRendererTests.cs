namespace Stage.Tests;

public sealed class LineRendererTests : IDisposable
{
    private const float Width = 0.8f;

    private readonly TestHost _host = new();

    public LineRendererTests() => _host.Root.Add("camera", new Camera());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("0 0, 3 0", 1)]
    [InlineData("0 0, 2 0, 2 1.5", 1)]
    [InlineData("0 0, 3 0, 0 2", 1)]
    [InlineData("0 0, 2 2, 4 0, 6 2", 1)]
    [InlineData("0 0, 0 0, 1 0, 1 0, 1.001 0.001, 2 0, 2 0", 1)]
    [InlineData("-2 0, -1.5 1.2, -0.2 1.8, 1.2 1.5, 2 0.2, 1.5 -1.2", 1)]
    [InlineData("1 1", 1)]
    [InlineData("1 1, 1 1", 1)]
    [InlineData("0 0, 2 0, 0 0", 2)]
    [InlineData("0 0, 0.3 0.3, 0.6 0, 0.9 0.3, 1.2 0", 2)]
    [InlineData("0 0, 1 0, 1.2 0.05, 1.25 0.2, 1.2 0.35, 1 0.4, 0 0.4", 3)]
    public void A_line_covers_every_place_near_it_and_twice_only_where_it_comes_again(string points, int most)
    {
        var line = Add(points);
        var triangles = Triangles();

        for (var x = -3.03f; x < 7; x += 0.1f)
        {
            for (var y = -3.02f; y < 4; y += 0.1f)
            {
                var distance = DistanceTo(line.Points, (x, y));
                if (MathF.Abs(distance - Width / 2) < 0.02f)
                    continue;
                var isNear = distance < Width / 2;
                Assert.InRange(triangles.Count(t => Holds(t, (x, y))), isNear ? 1 : 0, isNear ? most : 0);
            }
        }
    }

    [Fact]
    public void Widths_and_colors_are_followed_between_two_points_too()
    {
        var line = Add("0 0, 4 0");
        line.HasRoundEnds = false;
        line.Widths = Curve.Through((0, 0), (0.5f, 1), (1, 0));
        line.Colors = new Gradient((0, Color.White), (0.5f, Color.Black), (1, Color.White));

        var corners = Corners();
        var middle = corners.MinBy(c => MathF.Abs(c.Position.X - 2) - c.Position.Y);

        Assert.Equal(Width / 2, middle.Position.Y, 0.01f);
        Assert.Equal(Color.Black, (Color)middle.Color);
        Assert.Equal(Width / 2, corners.Max(c => c.Position.Y), 0.01f);
    }

    [Theory]
    [InlineData(false, 1f)]
    [InlineData(true, 5f)]
    public void A_picture_is_stretched_or_repeated_along_the_way(bool repeats, float last)
    {
        var line = Add("0 0, 4 0");
        line.HasRoundEnds = false;
        line.RepeatsSprite = repeats;
        line.Sprite = Pictures.Plain(Color.White);

        var corners = Corners();

        Assert.Equal(0, corners.Min(c => c.Uv.X));
        Assert.Equal(last, corners.Max(c => c.Uv.X), 0.001f);
        Assert.Equal(0, corners.MaxBy(c => c.Position.Y).Uv.Y);
    }

    [Theory]
    [InlineData(false, 14, 1.6f)]
    [InlineData(true, 4, 0.8f)]
    public void Points_go_with_their_object_or_stay_in_the_world(bool inWorld, float right, float breadth)
    {
        var line = Add("0 0, 4 0");
        line.HasRoundEnds = false;
        line.IsInWorld = inWorld;
        line.Transform.Position = (6, 0);
        line.Transform.Scale = (2, 2, 0);

        Assert.Equal(breadth, line.WorldBounds.Size.Y, 0.001f);
        line.Transform.Position -= (6, 0);
        Assert.Equal(right - (inWorld ? 0 : 6), Corners().Max(c => c.Position.X), 0.001f);
    }

    [Fact]
    public void Tweens_widen_a_line()
    {
        var line = Add("0 0, 4 0");
        line.WidthTo(2, 1);

        _host.Play(1);

        Assert.Equal(2, line.Width);
    }

    [Fact]
    public void A_copy_has_points_of_its_own()
    {
        var line = Add("0 0, 4 0");
        var copy = line.SceneObject.Copy().Get<LineRenderer>()!;
        copy.Points[1] = (1, 1);

        Assert.Equal((4, 0), line.Points[1]);
        Assert.Equal(Width, copy.Width);
    }

    [Fact]
    public void Points_that_move_make_no_garbage()
    {
        var line = Add("0 0, 1 0, 2 1, 3 0, 4 2, 5 0");
        line.Colors = new Gradient(Color.White, Color.Black);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var frame = 0; frame < 10; frame++)
            {
                line.Points[2] = (2, frame * 0.1f);
                _host.Host.Painter.Draw();
            }
        }));
    }

    [Fact]
    public void A_line_may_have_more_points_than_one_batch_takes()
    {
        var line = Add("0 0");
        line.HasRoundEnds = false;
        for (var i = 1; i <= 40_000; i++)
            line.Points.Add((i * 0.05f, 0));

        Assert.InRange(Triangles().Sum(Area) / Width, 1999, 2001);
    }

    private LineRenderer Add(string points)
    {
        var line = new LineRenderer { Width = Width };
        foreach (var point in points.Split(','))
        {
            var numbers = point.Trim().Split(' ').Select(n => float.Parse(n, System.Globalization.CultureInfo.InvariantCulture)).ToArray();
            line.Points.Add((numbers[0], numbers[1]));
        }
        _host.Root.Add("line", line);
        return line;
    }

    private Vertex[] Corners()
    {
        _host.Frame();
        return _host.Host.Painter.Picture.Vertices.ToArray();
    }

    private List<(Vector2 A, Vector2 B, Vector2 C)> Triangles()
    {
        var corners = Corners();
        var places = _host.Host.Painter.Picture.Indices.ToArray().Select(i => (Vector2)corners[i].Position);
        return [.. places.Chunk(3).Select(t => (t[0], t[1], t[2]))];
    }

    private static float Area((Vector2 A, Vector2 B, Vector2 C) t) => MathF.Abs(Vector2.Cross(t.B - t.A, t.C - t.A)) / 2;

    private static bool Holds((Vector2 A, Vector2 B, Vector2 C) t, Vector2 p)
    {
        float a = Vector2.Cross(t.B - t.A, p - t.A), b = Vector2.Cross(t.C - t.B, p - t.B), c = Vector2.Cross(t.A - t.C, p - t.C);
        return Area(t) > 1e-6f && ((a > 0 && b > 0 && c > 0) || (a < 0 && b < 0 && c < 0));
    }

    private static float DistanceTo(List<Vector3> points, Vector2 place)
    {
        var least = Vector2.Distance(points[0], place);
        for (var i = 1; i < points.Count; i++)
        {
            Vector2 from = points[i - 1], way = points[i] - points[i - 1];
            var share = way == Vector2.Zero ? 0 : Calc.Clamp01(Vector2.Dot(place - from, way) / way.LengthSquared);
            least = MathF.Min(least, Vector2.Distance(from + way * share, place));
        }
        return least;
    }
}
