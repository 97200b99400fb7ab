namespace Stage.Tests;

public sealed class TransformTweenTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _thing;

    public TransformTweenTests() => _thing = _host.Root.Add("Thing").Transform;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(350f, 10f, 0f)]
    [InlineData(10f, 350f, 0f)]
    [InlineData(0f, 90f, 45f)]
    public void A_turn_takes_the_shorter_way(float from, float to, float half)
    {
        _thing.Angle = from;
        _thing.TurnTo(to, 1).Ease(Ease.Linear);

        _host.Play(0.5f);
        Assert.Equal(0, Calc.AngleBetween(half, _thing.Angle), 0.01f);
        _host.Play(0.5f);
        Assert.Equal(to, _thing.Angle, 0.01f);
    }

    [Fact]
    public void A_jump_hops_along_the_way()
    {
        _thing.JumpTo((8, 2), height: 3, count: 2, seconds: 1).Ease(Ease.Linear);

        _host.Play(0.25f);
        Assert.Equal(new Vector3(2, 3.5f), Rounded(_thing.Position));
        _host.Play(0.25f);
        Assert.Equal(new Vector3(4, 1), Rounded(_thing.Position));
        _host.Play(0.5f);
        Assert.Equal(new Vector3(8, 2), _thing.Position);
    }

    private static Vector3 Rounded(Vector3 v) => new(MathF.Round(v.X, 3), MathF.Round(v.Y, 3), MathF.Round(v.Z, 3));
}
