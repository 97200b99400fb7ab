namespace Stage.Tests;

public sealed class PathTweenTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _thing;

    public PathTweenTests() => _thing = _host.Root.Add("parent", at: (10, 0)).Add("thing", at: (1, 0)).Transform;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false, false, 14)]
    [InlineData(true, false, 4)]
    [InlineData(true, true, 5)]
    public void A_thing_flies_from_where_it_is_through_all_points(bool isLocal, bool isRelative, float end)
    {
        var offset = isLocal ? 0 : 10;
        Vector3[] points = [(offset + 2, 1), (offset + 4, 0)];
        var tween = isLocal ? _thing.MoveLocalAlong(points, 1) : _thing.MoveAlong(points, 1);
        if (isRelative)
            tween.Relative();
        tween.Ease(Ease.Linear);

        _host.Play(0.5f);
        Assert.True((isLocal ? _thing.LocalPosition : _thing.Position).Y > 0.9f);
        _host.Play(0.5f);
        Assert.Equal((end, 0), isLocal ? _thing.LocalPosition : _thing.Position);

        tween.Restart();
        Assert.Equal((1, 0), _thing.LocalPosition);
    }

    [Theory]
    [InlineData(0, 90)]
    [InlineData(90, 0)]
    public void It_turns_the_way_that_it_goes(float nose, float atStart)
    {
        _thing.MoveAlong([(11, 4), (15, 4), (15, 0)], 1, PathKind.Bezier).TurnedAlong(nose).Ease(Ease.Linear);

        _host.Frame();
        Assert.Equal(0, Calc.AngleBetween(atStart, _thing.Angle), 8f);
        _host.Play(0.5f);
        Assert.Equal(0, Calc.AngleBetween(atStart - 90, _thing.Angle), 8f);
        _host.Play(1);
        Assert.Equal(0, Calc.AngleBetween(atStart - 180, _thing.Angle), 8f);
    }

    [Fact]
    public void It_goes_round_a_closed_path_that_moves()
    {
        var path = new CurvedPath { Points = [(2, 0), (0, 2), (-2, 0), (0, -2)], IsClosed = true };
        _host.Root.Add("path", path);
        _thing.MoveAlong(path, 1).TurnedAlong().Ease(Ease.Linear).Endless();

        _host.Play(1.5f);
        path.Transform.Position = (0, 5);
        _host.Play(0.5f);

        Assert.Equal(2, _thing.Position.X, 0.01f);
        Assert.Equal(5, _thing.Position.Y, 0.01f);
        Assert.Equal(90, _thing.Angle, 6f);
    }

    [Fact]
    public void Loops_that_add_up_go_on_from_the_end()
    {
        _thing.MoveLocalAlong([(2, 1), (3, 0)], 0.5f).Loops(3, Loop.Incremental);
        _host.Play(2);
        Assert.Equal(7, _thing.LocalPosition.X, 0.001f);
    }

    [Fact]
    public void A_flight_makes_no_garbage()
    {
        _thing.MoveAlong([(12, 1), (14, 0)], 1).TurnedAlong().Endless();
        _host.Play(0.2f);
        Assert.Equal(0, Garbage.Of(() => _host.Play(0.2f)));
    }
}
