using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HallArrivalTests : HallTests
{
    [Fact]
    public void On_the_first_visit_the_hall_is_panned_to_the_raccoon_and_answers_only_then()
    {
        Open(School);
        var told = new List<string>();
        Signals.Get<StartSceneAnimationMenuScrolledSignal>().AddListener(() => told.Add("panned"));
        foreach (var door in Scenes.FindAll<MainMenuDoorsInvoker>())
            door.LoadGame.Add(() => told.Add("knocked"));
        Assert.InRange(CameraX, 14, 16);
        Assert.True(GameDataPrefs.HasShownStartScene);

        Running.Storm(40, seed: 3);
        PlayUntil(() => told.Contains("panned"), seconds: 3.1f);
        Assert.Equal(0, CameraX, tolerance: 0.01f);
        Assert.True(Scenes.Find("Stars of arrival")!.Active);
        Running.Tap("hall-door-flight");
        Running.Drag((500, 60), (1300, 60));
        Assert.Equal(["panned"], told);

        Signals.Get<StartSceneAnimationEndSignal>().Dispatch();
        Running.Frame();
        Running.Tap("hall-door-flight");
        Assert.Equal(["panned", "knocked"], told);
    }

    [Fact]
    public void The_child_waits_no_four_seconds_and_the_raccoon_greets_it_only_then()
    {
        Open(School);
        var animator = Scenes.FindAll<HeroAnimator>(Search.All)[0].Get<Animator>()!;

        Running.Play(3.9f);
        Running.Tap((960, 400));
        Running.Play(0.2f);
        Assert.Equal("giggles", animator.Layers[animator.LayerIndex("Hall")].StateName);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Leaving_during_the_arrival_leaves_everything_answering(bool byKey)
    {
        Open(School);
        Running.Play(1);

        Running.GoHome(byKey);
        Running.JumpTo(School);
        PlayUntil(() => !Running.IsCovered);

        Assert.Equal(0, CameraX, tolerance: 0.01f);
        Running.Drag((500, 60), (1300, 60));
        Assert.InRange(CameraX, -16, -5);
    }

    [Fact]
    public void The_game_says_its_name_to_a_child_who_comes_from_outside()
    {
        OpenHall();
        var log = LogSounds();
        Running.Play(3);
        Assert.Equal(["say-magic-school.en"], log.Said);

        MSScenesManager.instance!.LoadScene(SceneName.Menu);
        Running.Play(5);

        Assert.Single(log.Said);
    }

    [Theory]
    [InlineData(SceneName.Potions, "potions")]
    [InlineData(SceneName.Crystals, "crystals")]
    [InlineData(SceneName.MagicWands, "wands")]
    [InlineData(SceneName.FlightOnBroom, "flight")]
    [InlineData(SceneName.Dressing, "wardrobe")]
    public void Each_room_says_its_name_and_has_its_tune(SceneName room, string name)
    {
        OpenHall();
        var sounds = LogSounds();
        MSScenesManager.instance!.LoadScene(room);
        PlayUntil(() => !sounds.Missing($"say-magic-{name}.en", $"magic-{name}").Any());
    }

    [Fact]
    public void A_raccoon_that_never_arrives_keeps_the_child_waiting_only_for_a_while()
    {
        Open(School);

        Running.Play(16);

        Running.Drag((500, 60), (1300, 60));
        Assert.InRange(CameraX, -16, -5);
    }
}
