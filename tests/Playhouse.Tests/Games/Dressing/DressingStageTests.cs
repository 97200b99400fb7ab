/*
 * Tests the stage on which a hero is picked: the jump before the loading screen, the ways to the
 * dressing room and home, the hint hand, the footlights and the boredom of the heroes. Most tests
 * open the game directly, tap objects by name, play some seconds and read an animator state, a
 * sound or a signal. Pick and GoToStage lead to the dressing room and back, and return when the
 * new room is loaded and uncovered.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Dressing;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Dressing;

public sealed class DressingStageTests : GameTests
{
    private static ScenesManagerDressing Rooms => ScenesManagerDressing.instance!;

    private static string[] Seen => [.. Scenes.FindAll<DressingHero>().Select(hero => $"{hero.Name}")];

    private static HintHand Hand => Scenes.Find<DressingTutorialVisualization>()!._hand;

    [Fact]
    public void Two_heroes_are_visited_one_after_the_other_and_then_home()
    {
        Enter(GamesType.DressingGame);
        foreach (var hero in (string[])["Tiger", "Raccoon"])
        {
            // Checked again on the second turn, so the way back must bring all four heroes in the
            // same order.
            Assert.Equal(["Raccoon", "Cat", "Tiger", "Panda"], Seen);
            Pick(hero);
            Assert.Equal([hero], Seen);
            GoToStage();
        }
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void The_picked_hero_jumps_before_the_loading_screen_comes_and_no_other_is_picked_meanwhile()
    {
        Open("DressingGame");
        Running.Tap("Cat");
        // No time has passed since the cat was tapped, so this tap comes before its jump has led
        // anywhere and must be ignored.
        Running.Tap("Panda");
        Running.Play(0.4f);
        Assert.Equal("Jump", AnswerOf("Cat"));
        Assert.NotEqual("Jump", AnswerOf("Panda"));
        Assert.False(Running.IsCovered);

        PlayUntil(() => Rooms is { CurrentSceneName: SceneName.Dressing, IsLoading: false });
        Assert.Equal(["Cat"], Seen);
    }

    [Fact]
    public void Who_leaves_while_a_hero_jumps_comes_through_no_other_room_on_the_way_home()
    {
        Open("DressingGame");
        // Counts room changes. One that the jump still started after the corner was tapped would
        // raise it.
        var left = 0;
        Rooms.LoadSceneStart.Add(() => left++);
        var menu = Scenes.Load(GlobalSceneManager.Menu);
        // The menu is held back for a second, which gives a late room change time to show itself.
        menu.MayActivate = false;
        Running.Tap("Cat");
        Running.Tap(Corner.Button);
        Running.Play(1);
        Assert.Equal(0, left);

        menu.MayActivate = true;
        PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
        AssertNothingFailed();
    }

    [Fact]
    public void Who_comes_back_dressed_is_pleased_to_be_seen()
    {
        Open("DressingGame");
        Pick("Panda");
        var panda = DressingEvents.instance!.Hero!;
        // Put on directly, without the rings, since what matters here is how the panda greets the
        // stage afterwards.
        panda.ApplyCloth(ClothName.HatCrown, panda._clothesContainer.hats);
        GoToStage();
        PlayUntil(() => AnswerOf("Panda") == "Pleased", 1);
    }

    [Fact]
    public void The_hand_taps_a_hero_after_five_seconds_without_a_touch()
    {
        Open("DressingGame");
        // This touch starts the wait anew. Nothing may show after 4.9 seconds, and after 6.5 the
        // hand must be almost opaque.
        Running.Tap("lamp-1");
        Running.Play(4.9f);
        Assert.Equal(0, Hand.Alpha);
        Running.Play(1.6f);
        Assert.True(Hand.Alpha > 0.9f);
        // The hand lives in screen units and the colliders in the world, so its position is
        // converted first.
        Assert.Contains(Scenes.FindAll<HeroSpot>(), spot => spot.Get<Collider>()!.Contains(Camera.Main!.ToWorld(Hand.Position)));

        Running.Press("lamp-1");
        Running.Play(0.4f);
        Assert.Equal(0, Hand.Alpha);
    }

    [Fact]
    public void The_footlights_sing_a_scale_and_the_chick_echoes_the_last_of_them()
    {
        Open("DressingGame");
        // The conductor has no note of its own here: touched after lamp-8, it must play lamp-8
        // again.
        foreach (var (touched, heard) in ((string, string)[])[("lamp-3", "lamp-3"), ("lamp-8", "lamp-8"), ("stage-conductor", "lamp-8")])
        {
            Running.Tap(touched);
            var sources = Scenes.Find<SoundItemPlayer>()!.SceneObject.GetAllBelow<SoundSource>();
            // Single throws unless exactly one source is playing, so the note before must have
            // ended within its second.
            Assert.Equal(heard, sources.Single(source => source.IsPlaying).Clip!.Name);
            Running.Play(1);
        }
    }

    [Fact]
    public void Now_and_then_a_hero_gets_bored_and_at_times_two()
    {
        Open("DressingGame");
        var bored = new List<int>();
        for (var i = 0; i < 30; i++)
        {
            var count = 0;
            void Count(HeroName hero) => count++;
            Signals.Get<SetHeroBoredSignal>().AddListener(Count);
            Running.Play(9);
            Signals.Get<SetHeroBoredSignal>().RemoveListener(Count);
            bored.Add(count);
        }
        // Thirty stretches of 9 seconds must give both counts and no other. One stretch without a
        // bored hero would add a 0 and fail.
        Assert.Equal([1, 2], bored.Distinct().Order());
    }

    [Fact]
    public void Every_hero_and_every_copy_has_all_clothes()
    {
        Open("DressingGame");
        // Search.All is needed for the eight: the four heroes on the stage and the copies of them.
        var containers = Scenes.FindAll<ClothesContainer>(Search.All);
        Assert.Equal(8, containers.Count);
        Assert.All(containers, clothes =>
            Assert.Equal((21, 14, 18), (clothes.hats.Length, clothes.faceAttributes.Length, clothes.bodyCostumes.Length)));
        AssertNothingFailed();
    }

    private void Pick(string hero)
    {
        Running.Tap(hero);
        // The room's name has to be part of the condition, because during the jump the stage is
        // neither loading nor covered.
        PlayUntil(() => Rooms is { CurrentSceneName: SceneName.Dressing, IsLoading: false } && !Running.IsCovered);
    }

    private void GoToStage()
    {
        Running.Play(1);
        Running.Tap(Corner.Button);
        PlayUntil(() => Rooms is { CurrentSceneName: SceneName.Menu, IsLoading: false } && !Running.IsCovered);
    }

    /// <summary>
    /// Reads the reactions layer, where jumps and pleasure appear. A name without an animator ends
    /// in an exception.
    /// </summary>
    private static string? AnswerOf(string hero) =>
        Scenes.FindAll<HeroAnimator>().Find(found => found.SceneObject.Name == hero)!
            ._animator.Layers[FriendStateMachine.ReactionsLayer].StateName;
}
