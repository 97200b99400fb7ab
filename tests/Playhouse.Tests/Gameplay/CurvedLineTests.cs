/*
 * Checks the smoothing of a line on its own, then the renderer that feeds it. LineSmoother fills a
 * list that the caller hands in. CurvedLineRenderer gathers the CurvedLinePoint children of its
 * object and writes the result into the LineRenderer beside it once a frame has been played.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class CurvedLineTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A distance of 1 in segments of 0.15 is about 6.7 and gives 7 points, ends included; 0.25 is
    /// about 1.7 and gives the two ends. A segment of 0 adds nothing.
    /// </summary>
    [Theory]
    [InlineData(1, 0.15f, 7)]
    [InlineData(0.25f, 0.15f, 2)]
    [InlineData(1, 0, 2)]
    public void Far_points_get_others_between_them(float distance, float segment, int count)
    {
        var line = new List<Vector3>();
        LineSmoother.SmoothLine([Vector3.Zero, (distance, 0)], segment, line);
        Assert.Equal(count, line.Count);
        Assert.Equal((distance, 0), line[^1]);
        Assert.Equal(line.OrderBy(point => point.X), line);
    }

    [Fact]
    public void It_bends_through_its_points_like_a_smooth_curve()
    {
        Vector3[] points = [(0, 0), (2, 3), (5, -1), (6, 4, 2)];
        var line = new List<Vector3>();
        LineSmoother.SmoothLine(points, 0.01f, line);

        // Intersect keeps the order of the given points, so this passes only if all four are in
        // the line exactly. The IndexOf calls below rely on that.
        Assert.Equal(points, points.Intersect(line));
        var x = Curve.Through([.. points.Select((point, i) => new CurveKey(i, point.X))]);
        var y = Curve.Through([.. points.Select((point, i) => new CurveKey(i, point.Y))]);
        var (second, third) = (line.IndexOf(points[1]), line.IndexOf(points[2]));
        // Halfway between the points with index 1 and 2, hence 1.5 on the curves keyed by index.
        var middle = line[(second + third) / 2];
        Assert.Equal(x.At(1.5f), middle.X, 0.02f);
        Assert.Equal(y.At(1.5f), middle.Y, 0.02f);
    }

    [Fact]
    public void The_line_follows_its_points_without_garbage_and_rests_with_them()
    {
        var rope = _host.Root.Add("Rope", at: (1, 0), new CurvedLineRenderer());
        var end = rope.Add("End", at: (4, 0), new CurvedLinePoint()).Transform;
        var start = rope.Add("Start", at: (0, 0), new CurvedLinePoint());
        _host.Frame();
        var line = rope.Get<LineRenderer>()!;
        // End was added first, so it leads the line, at 1 + 4 = 5 in the world.
        Assert.Equal(((5, 0), (1, 0)), (line.Points[0], line.Points[^1]));

        // A first swing outside the measurement lets buffers grow and code get compiled.
        Swing();
        Assert.Equal(0, Garbage.Of(Swing));
        Assert.Equal(end.Position, line.Points[0]);

        // Emptying the line by hand shows whether it is written again: while no point moves it
        // must stay empty, and a lost point must refill it.
        line.Points.Clear();
        _host.Frame();
        Assert.Empty(line.Points);

        start.DestroyNow();
        _host.Frame();
        Assert.Equal([end.Position], line.Points);
        Assert.Empty(_host.Errors);

        void Swing()
        {
            for (var i = 0; i < 10; i++)
            {
                end.LocalPosition = (4, i % 3);
                _host.Frame();
            }
        }
    }

    [Fact]
    public void A_local_line_without_smoothing_takes_the_points_as_they_are()
    {
        var rope = _host.Root.Add("Rope", at: (1, 0), new CurvedLineRenderer { isLocal = true, isNeedToSmooth = false });
        rope.Add("Start", at: (0, 0), new CurvedLinePoint());
        rope.Add("End", at: (4, 0), new CurvedLinePoint());
        _host.Frame();
        Assert.Equal([(0, 0), (4, 0)], rope.Get<LineRenderer>()!.Points);
        Assert.False(rope.Get<LineRenderer>()!.IsInWorld);
    }
}
