namespace Stage.Tests;

public sealed class TweenCostTests
{
    [Fact]
    public void Endless_tweens_make_no_garbage()
    {
        using var host = new TestHost();
        for (var i = 0; i < 100; i++)
        {
            var thing = host.Root.Add("Thing", new SpriteRenderer());
            thing.Transform.MoveTo((i, 1), 0.1f).Endless(Loop.BackAndForth);
            thing.Transform.TurnBy(360, 0.2f).Endless();
            thing.Get<SpriteRenderer>()!.FadeTo(0, 0.1f).Endless(Loop.BackAndForth);
            new Sequence().Append(thing.Transform.ScaleTo(2, 0.1f)).Interval(0.1f).Endless();
        }
        host.Play(1);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 60; i++)
                host.Host.Tweens.Advance();
        }));
    }
}
