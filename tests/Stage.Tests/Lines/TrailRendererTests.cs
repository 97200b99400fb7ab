namespace Stage.Tests;

public sealed class TrailRendererTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly TrailRenderer _trail = new() { Width = 0.2f, Life = 0.5f, HasRoundEnds = false };

    public TrailRendererTests()
    {
        _host.Root.Add("camera", new Camera());
        _host.Root.Add("star", _trail);
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0.5f, 2)]
    [InlineData(float.PositiveInfinity, 4)]
    public void A_trail_is_as_long_as_its_life(float life, float length)
    {
        _trail.Life = life;
        Fly(4, seconds: 1);

        Assert.Equal(length, Seen().Width, 0.08f);
        Assert.Equal(4, Seen().Right, 0.001f);
    }

    [Fact]
    public void Points_keep_their_least_distance()
    {
        _trail.Life = 10;
        _trail.PointDistance = 0.4f;
        Fly(4, seconds: 1);

        Assert.InRange(_host.Host.Painter.Picture.Vertices.Length / 3, 9, 12);
    }

    [Fact]
    public void Of_a_trail_that_stays_for_ever_only_what_is_seen_is_drawn()
    {
        _trail.Life = float.PositiveInfinity;
        Fly(80, seconds: 4);
        Assert.InRange(_host.Host.Painter.Picture.Vertices.Length, 3, 600);

        _host.Root.GetBelow<Camera>()!.Transform.Position = (40, 0);
        _host.Frame();
        Assert.InRange(Seen().X, 10, 31);
        Assert.InRange(Seen().Right, 49, 70);
    }

    [Fact]
    public void What_was_drawn_fades_when_the_object_draws_no_more_and_a_new_piece_begins_apart()
    {
        Fly(2, seconds: 0.2f);
        _trail.Emits = false;
        _trail.Transform.Position = (4, 0);
        _host.Frame();
        Assert.Equal(2, Seen().Right, 0.001f);

        _trail.Emits = true;
        Fly(1, seconds: 0.1f);
        var gap = _host.Host.Painter.Picture.Vertices.ToArray().Where(v => v.Position.X is > 2.01f and < 3.99f);
        Assert.Empty(gap);
        Assert.Equal(5, Seen().Right, 0.001f);

        _host.Play(0.5f);
        Assert.True(Seen().X > 3.9f);
    }

    [Theory]
    [InlineData("clear")]
    [InlineData("deactivate")]
    public void A_jump_leaves_no_line_when_the_trail_begins_anew(string how)
    {
        Fly(2, seconds: 0.2f);
        _trail.SceneObject.Active = how != "deactivate";
        _trail.Transform.Position = (-5, 0);
        _trail.SceneObject.Active = true;
        if (how == "clear")
            _trail.Clear();
        _host.Frame();
        Fly(1, seconds: 0.1f);

        Assert.Equal(-5, Seen().X, 0.001f);
        Assert.Equal(-4, Seen().Right, 0.001f);
    }

    [Fact]
    public void A_trail_stands_while_game_time_stands()
    {
        Fly(2, seconds: 0.2f);
        Clock.Scale = 0;
        _host.Play(5);

        Assert.Equal(2, Seen().Width, 0.001f);
    }

    [Fact]
    public void A_copy_begins_without_a_trail()
    {
        Fly(2, seconds: 0.2f);
        var copy = _trail.SceneObject.Copy().Get<TrailRenderer>()!;

        Assert.Equal((0, _trail.Life), (copy.WorldBounds.Size.X, copy.Life));
    }

    [Fact]
    public void A_steady_flight_makes_no_garbage()
    {
        Fly(4, seconds: 1);
        Assert.Equal(0, Garbage.Of(() => Fly(1, seconds: 0.5f)));
    }

    private void Fly(float way, float seconds)
    {
        var frames = (int)MathF.Round(seconds * 60);
        for (var i = 0; i < frames; i++)
        {
            _trail.Transform.Position += new Vector3(way / frames, 0);
            _host.Frame();
        }
    }

    private Rect Seen()
    {
        var (min, max) = (new Vector2(99, 99), new Vector2(-99, -99));
        foreach (var corner in _host.Host.Painter.Picture.Vertices)
            (min, max) = (Vector2.Min(min, corner.Position), Vector2.Max(max, corner.Position));
        return Rect.Between(min, max);
    }
}
