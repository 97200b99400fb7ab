using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;
using PointerParticle = Playhouse.Games.AnimalMixing.PointerParticle;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class ScaffoldTests : AnimalGameTests
{
    [Theory]
    [InlineData("none")]
    [InlineData("throws")]
    [InlineData("no controller")]
    public void A_scene_with_nothing_to_play_leads_back_to_the_menu(string fault)
    {
        Open("Room A");
        var template = fault switch
        {
            "none" => null,
            "throws" => new Template("Broken", () => throw new InvalidOperationException()),
            _ => new Template("Empty", () => new SceneObject("Empty")),
        };

        GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(AnimalGames.SizesScene, template, canHideLoadingScreen: false);

        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
        Assert.Contains(Running.Host.Errors, error => error.Contains("no game to play"));
    }

    [Theory]
    [InlineData("Middle", null, true)]
    [InlineData("middle", null, false)]
    [InlineData("Slot", "Middle", true)]
    [InlineData("Middle", "Up", false)]
    public void A_zone_goes_by_its_tag_or_else_by_its_exact_name(string name, string? tag, bool isHit)
    {
        var root = OpenEmpty();
        var zone = root.AddZone(name, Rect.Around((2, 1), (2, 2)));
        root.AddZone("Over it", Rect.Around((2, 1), (4, 4)));
        if (tag != null)
            zone.SceneObject.Add(new PositionProperty { tag = tag });

        Assert.Equal(isHit, DragController.RaycastDetect("Middle", (2, 1), out var hit));
        Assert.Equal(isHit ? zone : null, hit);
        Assert.False(DragController.RaycastDetect("Middle", (3.5f, 1), out _));
    }

    [Fact]
    public void A_busy_pool_moves_its_oldest_effect()
    {
        var pool = OpenEmpty()
            .Add(new PoolObject { pools = [new("puff", new Template("Puff", () => new SceneObject("Puff")), sizeCount: 2)] });

        foreach (var x in (float[])[1, 2, 3])
            pool.SpawnObject("puff", (x, 0));
        pool.SpawnObject("unknown", (4, 0));

        Assert.Equal([3, 2], Scenes.Find("puffParent")!.Transform.Children.Select(puff => puff.Position.X));
    }

    [Theory]
    [InlineData(8, 8, -4)]
    [InlineData(8, 16 + 32, 0)]
    [InlineData(8, 16 + 64 + 16, 8)]
    [InlineData(-4, 2, -5)]
    public void Clouds_drift_out_and_come_round_however_often_they_were_started(float from, float seconds, float x)
    {
        var sky = OpenEmpty().Add("Sky");
        var cloud = sky.Add("Cloud", at: (from, 3)).Transform;
        var clouds = sky.Add(new MoveCloud { clouds = [cloud] });
        clouds.FirstMove();
        Running.Play(1);
        cloud.LocalPosition = (from, 3);

        clouds.FirstMove();
        Running.Play(seconds);

        Assert.Equal(x, cloud.Position.X, 0.05f);
    }

    [Fact]
    public void A_vehicle_leaves_from_where_it_stands_and_returns_at_the_far_edge()
    {
        var plane = OpenEmpty().Add("Plane", at: (2, 3))
            .Add(new MoveTransport { directionMove = MoveTransport.DirectionMove.Left, durationMove = 10 });

        plane.TweenMoveTransport();
        Running.Play(7.95f);
        Assert.Equal(-14.5f, plane.Transform.Position.X, 0.1f);

        Running.Play(0.05f + 2.5f);
        Assert.Equal(7.3f, plane.Transform.Position.X, 0.1f);
    }

    [Fact]
    public void A_hint_that_was_started_twice_ends_with_one_stop()
    {
        var root = OpenEmpty();
        root.AddHints();
        Running.Host.Frame();
        var hint = TutorialDrag.instance!;
        hint.PlayFingerAnimation(root.Transform);
        Running.Play(1);
        Assert.Equal(1, hint.finger.Alpha);

        hint.PlayFingerAnimation(root.Transform);
        Running.Play(1);
        hint.StopFingerTutorial();
        Running.Play(1.5f);

        Assert.Equal(0, hint.finger.Alpha);
    }

    [Fact]
    public void The_hand_takes_a_thing_from_where_it_has_gone_back_to()
    {
        var root = OpenEmpty();
        root.AddHints();
        var thing = root.Add("Thing", at: (3, -4));
        Running.Host.Frame();
        var hint = TutorialDrag.instance!;
        hint.PlayFingerAnimation(thing.Transform);
        thing.Transform.Position = (0, 0, 0);
        Running.Play(1);
        Assert.Equal(Screen.All.Center, hint.finger.Position);
    }

    [Theory]
    [InlineData("Party")]
    [InlineData("Robot")]
    [InlineData("Bedtime")]
    public void A_game_can_be_left_while_its_hand_shows(string game)
    {
        Open(game);
        PlayUntil(() => Scenes.FindAll<HintHand>().Exists(hand => hand.Alpha == 1));

        GlobalSceneManager.Instance.LoadScene("Room A");
        PlayUntil(() => Running.IsIn("Room A"));

        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0.05f, true)]
    [InlineData(0.5f, false)]
    public void Only_a_short_tap_bursts(float seconds, bool bursts)
    {
        OpenEmpty();

        Running.Send(PointerInputKind.Down, (900, 500));
        Running.Play(seconds);
        Running.Send(PointerInputKind.Up, (900, 500));

        Assert.Equal(bursts, Scenes.Find<PointerParticle>()!.pressParticle.IsPlaying);
    }

    [Fact]
    public void A_popped_balloon_is_whole_again_on_its_next_rise()
    {
        var balloon = OpenEmpty().Add(Balloons.Make(seconds: 4, lanes: 0)).GetBelow<BalloonPop>()!;
        Running.Play(2);

        Running.Tap(At(balloon.Transform.Position));
        Running.Play(1);
        Assert.Equal("skin.burst", balloon.Get<Figure>()!.Shown("skin"));

        Running.Play(2);
        Assert.Equal("skin.whole", balloon.Get<Figure>()!.Shown("skin"));
    }

    private SceneObject OpenEmpty()
    {
        Open("Room A");
        var template = new Template("Empty", () => new SceneObject("Empty", new NoRules()));
        GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(AnimalGames.SizesScene, template, canHideLoadingScreen: false);
        PlayUntil(() => !Running.IsCovered);
        return Scenes.Find<NoRules>()!.SceneObject;
    }

    private sealed class NoRules : SceneController;
}
