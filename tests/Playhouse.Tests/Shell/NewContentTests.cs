using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

public sealed class NewContentTests : IDisposable
{
    private readonly RunningApp _app = new();

    public void Dispose() => _app.Dispose();

    // Each run is a version, "+" when that calls the game new, and "!" when the child enters it.
    [Theory]
    [InlineData("1 1+", "old old")]
    [InlineData("1+ 1 2 3", "new new new new")]
    [InlineData("1+! 1+ 2", "new old old")]
    [InlineData("1+ 2! 3", "new new old")]
    [InlineData("1+! 2+", "new new")]
    public void A_game_is_new_from_the_version_that_says_so_until_it_is_entered(string runs, string seen)
    {
        var states = runs.Split(' ').Select(run =>
        {
            var island = Start(version: run[..1], isNew: run.Contains('+'));
            var state = island.view.HasMarker ? "new" : "old";
            if (run.Contains('!'))
                island.OnEntered();
            return state;
        });
        Assert.Equal(seen, string.Join(" ", states));
    }

    [Fact]
    public void The_badge_pops_in_once_a_version_and_is_simply_there_at_later_starts()
    {
        Assert.Equal(("hidden", "pop"), BeforeAndInFront("1"));
        Assert.Equal(("peek", "peek"), BeforeAndInFront("1"));
        Assert.Equal(("hidden", "pop"), BeforeAndInFront("2"));

        (string, string) BeforeAndInFront(string version)
        {
            var island = Start(version, isNew: true);
            var badge = island.SceneObject.GetBelow<Animator>()!;
            var before = State(badge);
            island.Animate();
            _app.Play(0.1f);
            return (before, State(badge));
        }

        static string State(Animator badge) => badge.Machine!.States.Single(state => badge.IsIn(state.Id)).Name;
    }

    private NewContentGamePlatform Start(string version, bool isNew)
    {
        var island = _app.Start("Room A", version).Host.Root.Add("Island");
        var mark = island.Add(new NewContentGamePlatform
        {
            isNewForCurrentVersion = isNew,
            view = island.Add(NewBadge.View(island, default, 1)),
        });
        _app.Play(0.1f);
        return mark;
    }
}
