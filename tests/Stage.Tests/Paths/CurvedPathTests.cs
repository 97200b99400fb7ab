namespace Stage.Tests;

public sealed class CurvedPathTests : IDisposable
{
    private static readonly Vector3[] _bow = [(0, 0), (0, 2), (4, 2), (4, 0)];

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(PathKind.Smooth, false)]
    [InlineData(PathKind.Smooth, true)]
    [InlineData(PathKind.Bezier, false)]
    public void Equal_shares_are_equally_long(PathKind kind, bool isClosed)
    {
        var path = Add(new CurvedPath { Points = _bow, Kind = kind, IsClosed = isClosed });

        var places = Enumerable.Range(0, 21).Select(i => path.At(i / 20f)).ToArray();
        var steps = places.Zip(places[1..], Vector3.Distance).ToArray();

        Assert.InRange(steps.Min() / steps.Max(), 0.93f, 1);
        Assert.Equal(path.Length, steps.Sum(), path.Length * 0.02f);
        Assert.Equal(_bow[0], places[0]);
        Assert.Equal(isClosed ? _bow[0] : _bow[^1], places[^1]);
    }

    [Fact]
    public void A_smooth_path_runs_through_all_points_also_when_some_lie_close_together_or_twice()
    {
        var path = Add(new CurvedPath { Points = [(0, 0), (0, 0), (9, 0), (9.1f, 0.1f), (9, 0.2f), (9, 0.2f), (0, 1)] });

        foreach (var point in path.Points)
            Assert.Equal(0, Vector3.Distance(point, path.At(path.ShareNear(point))), 0.02f);
        Assert.InRange(path.Length, 18, 19.5f);
    }

    [Theory]
    [InlineData(1.25f, PathEnd.Stop, 4)]
    [InlineData(-0.25f, PathEnd.Stop, 0)]
    [InlineData(1.25f, PathEnd.Loop, 1)]
    [InlineData(-0.25f, PathEnd.Loop, 3)]
    public void Shares_beyond_the_ends_stop_or_go_round(float share, PathEnd end, float x)
    {
        var path = Add(new CurvedPath { Points = [(0, 0), (4, 0)] });
        Assert.Equal(x, path.At(share, end).X, 0.001f);
    }

    [Fact]
    public void A_path_moves_and_grows_with_its_object()
    {
        var path = Add(new CurvedPath { Points = [(0, 0), (4, 0)] });
        Assert.Equal(0.25f, path.ShareNear((1, 2)), 0.001f);

        path.Transform.Position = (1, 1);
        path.Transform.Scale = (0.5f, 0.5f, 1);

        Assert.Equal(2, path.Length, 0.001f);
        Assert.Equal(0, path.ShareNear((1, 2)), 0.001f);
        Assert.Equal(0, Vector3.Distance((3, 1), path.At(path.ShareNear((7, 4)))), 0.001f);
    }

    [Fact]
    public void The_nearest_place_lies_on_the_curve()
    {
        Vector3[] circle =
            [(2, 0), (2, 1.1f), (1.1f, 2), (0, 2), (-1.1f, 2), (-2, 1.1f), (-2, 0), (-2, -1.1f), (-1.1f, -2), (0, -2), (1.1f, -2), (2, -1.1f)];
        var path = Add(new CurvedPath { Points = circle, Kind = PathKind.Bezier, IsClosed = true });

        foreach (var share in new[] { 0.002f, 0.03f, 0.125f, 0.51f, 0.6f, 0.998f })
            Assert.Equal(share, path.ShareNear(path.At(share) * 2), 0.001f);
    }

    [Fact]
    public void Empty_and_single_points_are_a_place()
    {
        var path = Add(new CurvedPath());
        path.Transform.Position = (3, 1);
        Assert.Equal((0, (3, 1)), (path.Length, path.At(0.5f)));

        path.Points = [(1, 1), (1, 1)];
        path.IsClosed = true;
        Assert.Equal((0, (4, 2), 0), (path.Length, path.At(1), path.ShareNear((9, 9))));
    }

    [Fact]
    public void A_bezier_path_with_a_handle_too_few_says_so()
    {
        var path = Add(new CurvedPath { Points = [(0, 0), (1, 1), (2, 0)], Kind = PathKind.Bezier });
        Assert.Contains("two handles", Assert.Throws<ArgumentException>(() => path.Length).Message);
    }

    private CurvedPath Add(CurvedPath path)
    {
        _host.Root.Add("path", path);
        return path;
    }
}
