namespace Stage.Tests;

public sealed class SwingTweenTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _thing;

    public SwingTweenTests() => _thing = _host.Root.Add("Thing", at: (3, 2)).Transform;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_shakes_stays_within_its_strength_and_ends_where_it_was(bool turns)
    {
        var tween = turns ? _thing.ShakeTurn(20, 0.5f) : _thing.Shake(0.5f, 0.5f, swings: 30, randomness: 0);
        var way = 0f;
        while (tween.IsRunning)
        {
            _host.Frame();
            way = Math.Max(way, turns ? 180 - MathF.Abs(180 - _thing.Angle) : Vector3.Distance(_thing.Position, (3, 2)));
        }

        Assert.InRange(way, turns ? 5 : 0.2f, turns ? 20.01f : 0.501f);
        Assert.Equal((3, 2), _thing.Position);
        Assert.Equal(0, _thing.Angle, 0.001f);
    }

    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(0, 0.5f)]
    public void What_shakes_along_one_line_does_so_with_full_strength(float x, float y)
    {
        _thing.Shake((x, y), 0.5f, randomness: 0, fades: false);
        _host.Play(0.05f);

        var way = _thing.Position - (3, 2);
        Assert.Equal((x > 0, y > 0), (MathF.Abs(way.X) > 0.2f, MathF.Abs(way.Y) > 0.2f));
    }

    [Fact]
    public void A_punch_goes_its_way_first_and_then_to_the_other_side()
    {
        _thing.PunchScale((0.2f, -0.1f), 0.3f, swings: 10, elasticity: 1);

        _host.Play(0.075f);
        Assert.True(_thing.Scale is { X: > 1.15f, Y: < 0.95f });
        _host.Play(0.075f);
        Assert.True(_thing.Scale is { X: < 0.95f, Y: > 1 });
        _host.Play(0.2f);
        Assert.Equal(Vector3.One, _thing.Scale);
    }
}
