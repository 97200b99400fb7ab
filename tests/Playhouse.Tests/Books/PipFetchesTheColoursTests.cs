using Director;
using Director.Books;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

/// <summary>Plays the book's toys as a child does, by pointer alone.</summary>
// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class PipFetchesTheColoursTests : IDisposable
{
    private readonly Show _show = new(BooksScene.Key);

    public void Dispose() => _show.Dispose();

    [Fact]
    public void What_was_packed_rides_off_and_earns_a_reward_from_the_parcel()
    {
        Open("pack");
        _show.Drag((285, 500), (1470, 470));
        _show.Drag((825, 470), (1568, 490));
        _show.Drag((555, 460), (700, 800));
        _show.Play(1);
        Assert.True(IsSeen("bun-place"));
        _show.Drag((555, 460), (1680, 460));
        _show.PlayUntil(() => Scenes.Find("far-sledge")!.Transform.Position.X < 25);

        Player.instance!.SwitchToPage("Start Scene");
        WaitFor("Start Scene");
        _show.Tap("parcel");
        _show.Play(0.5f);
        _show.Tap("parcel");
        _show.Play(0.5f);
        Assert.Equal(["method=rewardWithNewStickers"], BookMessages.All);
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void Pip_gets_the_colour_of_a_fish_that_he_swims_to()
    {
        Open("sea");
        Assert.False(IsSeen("stripe-red"));
        _show.Tap((1150, 800));
        _show.PlayUntil(() => IsSeen("stripe-red"));
        Assert.False(IsSeen("stripe-violet"));
    }

    [Fact]
    public void The_wheel_turns_the_sun_down_until_it_is_night()
    {
        Open("night");
        Assert.False(IsSeen("night-land"));
        _show.Drag((470, 630), (600, 500));
        _show.Drag((600, 500), (470, 370));
        _show.PlayUntil(() => IsSeen("night-land"));
        Assert.Empty(_show.Errors);
    }

    private static bool IsSeen(string thing) => Scenes.Find(thing)!.Get<Node>()!.Visible;

    private void Open(string page)
    {
        _show.Tap("pip-fetches-the-colours");
        WaitFor("title");
        Player.instance!.SwitchToPage(page);
        WaitFor(page);
    }

    private void WaitFor(string page) => _show.PlayUntil(
        () => Player.instance!.CurrentScene?.data.Get("name", "") == page && Scenes.Find<PlayerTest>()!.IsOpen);
}
