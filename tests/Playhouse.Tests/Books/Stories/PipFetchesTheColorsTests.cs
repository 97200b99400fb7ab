using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class PipFetchesTheColorsTests() : BookPlay("pip-fetches-the-colors")
{
    /// <summary>Down the track, from where the sled stands.</summary>
    private static readonly (float X, float Y)[] _track =
    [
        (440, 812), (620, 844), (1000, 836), (1330, 808), (1506, 760), (1500, 670), (1300, 626), (1000, 620), (700, 622), (450, 588),
        (400, 492), (580, 420), (900, 402), (1160, 410), (1520, 414),
    ];

    /// <summary>The moon, the star, the sky from above and the hills on Grandma's curtain.</summary>
    private static readonly (float X, float Y)[] _areas =
        [(934, 931), (459, 928), (696, 970), (592, 828), (601, 724), (630, 619), (430, 562), (886, 543)];

    [Fact]
    public void Pip_fetches_the_colors_and_each_finished_toy_earns_a_reward_from_the_parcel()
    {
        Open("title");
        WaitFor("Start Scene");

        Turn("pack");
        _show.Drag((285, 500), (1470, 470));
        _show.Drag((825, 470), (1568, 490));
        _show.Drag((555, 460), (700, 800));
        _show.Play(1);
        Assert.True(IsSeen("bun-place"));
        _show.Drag((555, 460), (1680, 460));
        _show.PlayUntil(() => Scenes.Find("far-sledge")!.Transform.Position.X < 25);

        Turn("slope");
        _show.Press(_track[0]);
        foreach (var point in _track[1..])
            _show.Move(point, seconds: 0.4f);
        _show.Release();
        _show.PlayUntil(() => Scenes.FindAll<Node>().Count(IsMark) == 3);

        Turn("sea");
        Assert.False(IsSeen("stripe-red"));
        _show.Tap((1150, 800));
        _show.PlayUntil(() => IsSeen("stripe-red"));
        Assert.False(IsSeen("stripe-violet"));

        Turn("curtain");
        _show.Tap("pot-blue");
        Assert.True(SetColorAction.selectedColor is { R: < 100, B: > 200 });
        foreach (var area in _areas)
            _show.Tap(area);
        _show.Drag((1300, 420), (1700, 380));

        Turn("night");
        Assert.False(IsSeen("night-land"));
        TurnWheel();
        _show.PlayUntil(() => IsSeen("night-land"));
        _show.Play(2);
        var night = Scenes.Find("sun")!.Transform.Position.Y;
        TurnWheel();
        _show.Play(2);
        Assert.Equal(night, Scenes.Find("sun")!.Transform.Position.Y, 0.5f);

        Turn("lights");
        Assert.True(IsSeen("hill-left.blue"));
        Assert.False(IsSeen("hill-left.red"));
        Assert.True(IsSeen("blue"));
        Assert.False(IsSeen("red"));
        _show.Tap("PlayButton");
        _show.Play(0.5f);
        Assert.True(IsSeen("PauseButton"));
        _show.Tap("to-igloo");
        WaitFor("Start Scene");
        for (var i = 0; i < 5; i++)
        {
            _show.Tap("parcel");
            _show.Play(0.5f);
        }
        Assert.Equal(Enumerable.Repeat("method=rewardWithNewStickers", 4), _messages.All);
        GoHome();
    }

    private static bool IsSeen(string thing) => Scenes.Find(thing)!.Get<Node>()!.Visible;

    private static bool IsMark(Node node) => node.Visible && node.SceneObject.Name.StartsWith("card-", StringComparison.Ordinal);

    private void TurnWheel()
    {
        _show.Drag((470, 630), (600, 500));
        _show.Drag((600, 500), (470, 370));
    }
}
