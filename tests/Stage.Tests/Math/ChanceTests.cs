namespace Stage.Tests;

public sealed class ChanceTests
{
    [Fact]
    public void A_scene_draws_the_same_numbers_in_every_run_whatever_was_drawn_before_it()
    {
        var quiet = Visit(drawnBefore: 0, "pond", "hill", "pond");
        Assert.Equal(quiet, Visit(drawnBefore: 5, "pond", "hill", "pond"));
        Assert.Equal(3, quiet.Distinct().Count());
        Assert.Equal(quiet[0], Assert.Single(Visit(drawnBefore: 1, "pond")));
        Assert.Equal(500_399, quiet[0]);
    }

    /// <returns>The first number that each scene draws.</returns>
    private static int[] Visit(int drawnBefore, params string[] scenes)
    {
        using var host = new TestHost(new HostOptions { Seed = 1 });
        Scenes.Register<Empty>("pond");
        Scenes.Register<Empty>("hill");
        return [.. scenes.Select(scene =>
        {
            for (var i = 0; i < drawnBefore; i++)
                Chance.Half();
            Scenes.Load(scene);
            host.Frame();
            return Chance.Range(0, 1_000_000);
        })];
    }

    private sealed class Empty : SceneDefinition
    {
        protected internal override void Build(SceneObject root) { }
    }
}
