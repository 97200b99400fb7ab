/*
 * Plays the bedtime game with simulated fingers and checks the blanket, the lamp, the counted
 * sheep, the hints, the voice and the return to the first state. A typical test opens the game and
 * calls PutToBed, which covers the tiger and puts out the light; only then do sheep come, which
 * TapSheep and CountSheep tap. The static properties look their objects up at each read, so they
 * follow when the scene is loaded anew. The menu test builds a small scene of its own, with sheep
 * but no bed.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class BedtimeTests : AnimalGameTests
{
    private const string Game = "Bedtime";

    /// <summary>
    /// Places in the world, which At turns into places for a finger.
    /// </summary>
    private static readonly Vector2 _blanket = (-1, -3.3f);
    private static readonly Vector2 _lamp = (5, 1);

    private static LullabyController Controller => Scenes.Find<LullabyController>()!;

    private static LullabyTutorial Tutorial => LullabyTutorial.instance!;

    private static HintHand Hand => TutorialDrag.instance!.finger;

    private static float BlanketPull => Controller.AnimalAnimator.GetFloat("Pull");

    private static int Counted => Scenes.Find<SheepCounter>()!.Count;

    /// <summary>
    /// A sheep is about while its collider is enabled. All sheep objects stay in the scene, so
    /// counting them without this filter would include those that wait out of sight.
    /// </summary>
    private static List<SheepController> SheepAbout => Scenes.FindAll<SheepController>().FindAll(sheep => sheep.Get<Collider>()!.Enabled);

    private static string Spoken => Sounding(Scenes.Find<SingleSpeechPlayer>()!.SceneObject);

    [Fact]
    public void The_tiger_is_put_to_bed_and_five_sheep_are_counted_aloud()
    {
        EnterFromMenu(Game);
        PlayUntil(() => Spoken == "say-night-start");
        Assert.Equal("night-evening", Sounding(LullabySoundsController.instance!.SceneObject));
        PlayUntil(() => Spoken == "");

        Running.Drag(At(_blanket), At(_blanket + (0, 3)));
        Running.Tap(At(_lamp));
        for (var number = 1; number <= 5; number++)
        {
            // Checked before each tap, so a celebration that starts before the fifth sheep fails
            // the test.
            Assert.False(IsCelebrating);
            TapSheep();
            PlayUntil(() => Spoken == $"number-{number}", seconds: 1);
        }
        PlayUntil(() => Spoken == "say-night-end");

        Assert.Equal("night-lullaby", Sounding(LullabySoundsController.instance.SceneObject));
        Assert.Equal(0.4f, LullabySceneEffects.instance!.blackOut.Color.A, 0.001f);
        Assert.Equal(0, Controller.AnimalAnimator.Layers[1].Weight);
        LeaveForMenu();
        Assert.Empty(Running.Host.Errors);
    }

    /// <summary>
    /// A pull of 1.35 units gives half, as the test of the first finger shows, so the full pull
    /// lies near 2.7: 2.6 falls just short and 2.8 is just enough. Far beyond that, at 20, the pull
    /// still ends at 1.
    /// </summary>
    [Theory]
    [InlineData(0, 2.6f, false)]
    [InlineData(0, 2.8f, true)]
    [InlineData(0, 20, true)]
    [InlineData(3, 0, false)]
    [InlineData(0, -5, false)]
    public void Only_a_long_pull_upwards_covers_and_after_any_other_the_blanket_slides_back(float x, float y, bool covers)
    {
        Open(Game);

        Running.Drag(At(_blanket), At(_blanket + (x, y)));
        Running.Play(1);

        Assert.Equal(covers, Controller.IsCovered);
        Assert.Equal(covers ? 1 : 0, BlanketPull, 0.01f);
    }

    [Fact]
    public void The_blanket_stays_with_its_first_finger_and_slides_back_when_the_focus_is_lost()
    {
        Open(Game);
        Running.Carry(At(_blanket), At(_blanket + (0, 1.35f)));
        // This finger drags beside the blanket while the first still holds it, so the pull must
        // stay at 1.35 of about 2.7 units, that is 0.5.
        Running.Drag(At((1, 0)), At((1, 1)), finger: 1);
        Running.Play(1);
        Assert.Equal(0.5f, BlanketPull, 0.01f);

        // No finger is lifted here; losing the focus alone has to end the drag, and the blanket
        // must then be free for a new one.
        Running.Host.Host.Focus(false);
        Running.Host.Host.Focus(true);
        Running.Play(1);
        Assert.Equal(0, BlanketPull, 0.01f);

        Running.Drag(At(_blanket), At(_blanket + (0, 3)));
        Assert.True(Controller.IsCovered);
    }

    [Theory]
    [InlineData(-1, -3.3f, "night-bed", "blanket-star", "night-giggle")]
    [InlineData(5, 1, "night-lamp", "cord", "tap")]
    public void A_touch_is_seen_and_heard_in_the_frame_of_the_press(float x, float y, string thing, string part, string sound)
    {
        Open(Game);

        // Only the press is sent, with neither a release nor time to play, so the answer must come
        // from the press itself. The step is not yet done, hence the last check that nothing is
        // covered or dark.
        Running.Send(PointerInputKind.Down, At((x, y)).Point);

        Assert.True(Scenes.Find(part)!.Transform.Scale.Y > 1.2f);
        Assert.Equal(sound, Sounding(Scenes.Find(thing)!));
        Assert.False(Controller.IsCovered || Controller.IsLightOff);
    }

    [Fact]
    public void The_night_is_a_picture_of_its_own_in_which_the_moon_shines_and_the_tiger_is_brighter_than_its_room()
    {
        Open(Game);
        Assert.Equal((true, false, false), (Shows("evening"), Shows("night"), Shows("moon/night")));

        Running.Tap(At(_lamp));
        Running.Play(3.1f);

        Assert.Equal((false, true, true), (Shows("evening"), Shows("night"), Shows("moon/night")));
        Assert.All((string[])["night", "moon", "moon/night", "star-1"], part => Assert.Equal(Color.White, InRoom(part).Color));
        // The room's things are dimmed but not black: the ball keeps at least half its red and
        // stays at least 0.1 below the tiger's face.
        Assert.InRange(InRoom("ball").Color.R, 0.5f, Scenes.Find("face")!.GetBelow<SpriteRenderer>()!.Color.R - 0.1f);
        Assert.Equal(0, Controller._lightsOff._lightOn.Color.A);
    }

    [Fact]
    public void Nobody_sleeps_in_the_dark_without_a_blanket_and_then_sheep_come_after_1_4_and_7_seconds()
    {
        Open(Game);
        Running.Tap(At(_lamp));
        // Long enough for all three sheep, had the tiger fallen asleep; the quiet rear particles
        // show that it has not. Only the bed still glows, as the lamp is done.
        Running.Play(8);
        Assert.True(Tutorial.bedHint.IsIn("Glow"));
        Assert.False(Tutorial.lightHint.IsIn("Glow") || LullabySceneEffects.instance!.rearParticles.Active);

        Running.Tap(At(_blanket));

        AssertSheepComeInTurn();
    }

    [Fact]
    public void A_hand_shows_each_step_and_leaves_when_it_is_done()
    {
        Open(Game);
        // The second place is where the hand points for the lamp. It differs from _lamp, and a tap
        // there must work just as well.
        foreach (var step in (Vector2[])[_blanket, (4.16f, -0.4f)])
        {
            PlayUntil(() => Hand.Alpha == 1 && Vector2.Distance(Hand.Position, At(step).Point) < 10, seconds: 4);
            Running.Tap(At(step));
            Running.Play(0.5f);
            Assert.Equal(0, Hand.Alpha);
        }
        // With the half second after the lamp this makes 9.8 seconds without a hand; the finger on
        // the sheep must then be there within one more second.
        Running.Play(9.3f);
        Assert.Equal((0, 0), (Hand.Alpha, Tutorial.finger.Alpha));
        PlayUntil(() => Tutorial.finger.Alpha == 1, seconds: 1);

        Running.Tap(new Place(Tutorial.finger.Position));
        Running.Play(10);

        Assert.Equal((1, 0), (Counted, Tutorial.finger.Alpha));
    }

    [Fact]
    public void After_the_first_sheep_one_hand_shows_another_at_each_rest_until_all_sleep()
    {
        Open(Game);
        PutToBed();
        TapSheep();
        while (Counted < 5)
        {
            // The condition also carries a check: whenever it is asked, at most one of the two
            // hands may be visible, not merely at the moment when the wait ends.
            PlayUntil(() =>
            {
                Assert.True(Hand.Alpha == 0 || Tutorial.finger.Alpha == 0);
                return Hand.Alpha == 1;
            }, seconds: 12);
            var counted = Counted;
            // The tap goes where the hand points, not to a sheep that the test looked up, so a
            // hand that misses its sheep leaves the count unchanged and fails.
            Running.Tap(new Place(Hand.Position));
            Assert.Equal(counted + 1, Counted);
        }

        Running.Play(12);

        Assert.Equal(0, Hand.Alpha);
        Assert.Empty(SheepAbout);
        Assert.All(Scenes.Find<SleepingSheep>()!._sheep, sleeper => Assert.True(sleeper.Active));
    }

    [Fact]
    public void The_finger_leaves_with_its_sheep_and_comes_back_with_it()
    {
        Open(Game);
        PutToBed();
        PlayUntil(() => Tutorial.finger.Alpha == 1, seconds: 15);
        for (var pass = 0; pass < 2; pass++)
        {
            var place = Tutorial.finger.Position;
            PlayUntil(() =>
            {
                // Arguments are evaluated from left to right: the first reads the old place, the
                // second stores the new one, so the result is the way since the last check. A jump
                // of 50 or more is allowed only while the finger is almost invisible.
                var way = Vector2.Distance(place, place = Tutorial.finger.Position);
                Assert.True(way < 50 || Tutorial.finger.Alpha < 0.1f);
                return Tutorial.finger.Alpha == 0;
            });
            PlayUntil(() => Tutorial.finger.Alpha == 1, seconds: 2);
        }
    }

    [Fact]
    public void Who_has_tapped_a_sheep_once_gets_the_glows_but_no_finger_on_the_sheep()
    {
        Open(Game);
        PutToBed();
        TapSheep();

        // The game is opened a second time to show that the tap on a sheep is remembered beyond
        // the first visit.
        Open(Game);
        Running.Play(3.1f);
        Assert.True(Tutorial.bedHint.IsIn("Glow") && Tutorial.lightHint.IsIn("Glow"));
        PutToBed();
        Running.Play(12);

        Assert.Equal(0, Tutorial.finger.Alpha);
    }

    [Theory]
    [InlineData(false, false, "say-night-blanket")]
    [InlineData(false, true, "say-night-blanket")]
    [InlineData(true, false, "say-night-lamp")]
    [InlineData(true, true, "")]
    public void After_a_long_pause_the_voice_says_what_is_left_to_do(bool isCovered, bool isDark, string prompt)
    {
        Open(Game);
        if (isCovered)
            Running.Tap(At(_blanket));
        if (isDark)
            Running.Tap(At(_lamp));

        // Just past the pause after which a prompt comes. When both steps are done, Spoken must be
        // empty, as nothing is left to ask for.
        Running.Play(10.5f);

        Assert.Equal(prompt, Spoken);
    }

    [Fact]
    public void No_prompt_sounds_over_the_narrator()
    {
        Open(Game);
        PlayUntil(() => Spoken != "");

        // Sent by hand while the narrator talks, instead of waiting for a real pause. A prompt
        // that replaced the line or sounded beside it would change Spoken.
        Signals.Get<PlayerLongInactivitySignal>().Dispatch();

        Assert.Equal("say-night-start", Spoken);
    }

    [Fact]
    public void Two_fingers_on_one_sheep_count_it_once_and_it_is_back_with_its_next_pass()
    {
        Open(Game);
        PutToBed();
        PlayUntil(() => SheepAbout.Count == 1);
        Running.Play(2);
        var sheep = SheepAbout[0];

        // A second finger goes down on the same spot just before the tap, so both touch the sheep
        // at its one pass. A count of 2 would mean that it did not shut itself off at the first
        // touch.
        Running.Enqueue(new PointerInput(PointerInputKind.Down, 1, At(sheep.Transform.Position).Point));
        Running.Tap(At(sheep.Transform.Position));
        Running.Play(6.8f);
        Assert.Equal((1, 0), (Counted, AlphaOf(sheep)));

        Running.Play(1);
        Assert.Equal(1, AlphaOf(sheep));
        Assert.Contains(sheep, SheepAbout);
    }

    [Fact]
    public void Each_replay_brings_the_bright_room_back_without_a_sheep()
    {
        Open(Game);
        // Three rounds, so that something left over from one replay shows in the next. The ten
        // seconds after each replay give a late sheep or fade of the former night time to appear.
        for (var round = 0; round < 3; round++)
        {
            PutToBed();
            AssertSheepComeInTurn();
            CountSheep();
            Replay();

            Running.Play(10);

            Assert.Equal(new Color(0, 0.1f, 0.333f, 0), LullabySceneEffects.instance!.blackOut.Color);
            Assert.Equal(Color.White, Controller._lightsOff._lightOn.Color);
            Assert.Equal((true, false, Color.White), (Shows("evening"), Shows("night"), InRoom("ball").Color));
            Assert.Equal(0, BlanketPull, 0.01f);
            Assert.Equal((0, 1), (Counted, Controller.AnimalAnimator.Layers[1].Weight));
            Assert.Equal("night-evening", Sounding(LullabySoundsController.instance!.SceneObject));
            Assert.All(Scenes.FindAll<SheepController>(),
                sheep => Assert.Equal((0, new Vector3(7, 0, 0)), (AlphaOf(sheep), sheep.Transform.Position)));
            Assert.Empty(SheepAbout);
        }
    }

    [Fact]
    public void After_going_home_in_a_drag_and_after_a_storm_it_can_be_played_to_the_end()
    {
        Open(Game);
        for (var visit = 1; visit <= 3; visit++)
        {
            Running.Carry(At(_blanket), At(_blanket + (0, 1)), finger: 1);
            Running.Tap("Home");
            PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
            // The finger that held the blanket is lifted only in the menu, when its game is gone;
            // the release must do no harm there or in the next visit.
            Running.Send(PointerInputKind.Up, default, finger: 1);
            GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(
                AnimalGames.LullabyScene, Templates.Find(Game), canHideLoadingScreen: false);
            PlayUntil(() => Scenes.Find<LullabyController>() != null && !Running.IsCovered);
            Running.Play(1);
        }
        Storm(500);

        PutToBed();
        CountSheep();

        LeaveForMenu();
        Assert.Empty(Running.Host.Errors);
    }

    [Fact]
    public void Waiting_and_pulling_make_no_garbage()
    {
        Open(Game);
        // Lets the opening pass first, so that only steady waiting is measured.
        Running.Play(6);
        Assert.Equal(0, Garbage.Of(() => Running.Play(0.5f)));

        Running.Carry(At(_blanket), At(_blanket + (0, 1)));
        Running.Play(1);
        var finger = At(_blanket + (0, 1)).Point;

        // Each call moves the finger five points further, so a measured move is a real change and
        // not a repeat of the same place.
        Assert.Equal(0, Garbage.Of(() => Running.Send(PointerInputKind.Move, finger += (0, 5))));
    }

    [Fact]
    public void Leaving_at_its_end_leaves_nothing() => AssertEndingLeavesNothing(Game, () =>
    {
        PutToBed();
        CountSheep();
    });

    [Fact]
    public void The_sheep_of_a_menu_set_out_by_themselves_keep_to_the_top_and_can_be_tapped()
    {
        Running.Start("Room A");
        Scenes.Register<MenuWithSheep>("Sheep");
        Scenes.Load("Sheep");
        PlayUntil(() => SheepAbout.Count == 1);
        // The third sheep is here at most 4.1 seconds after the first, while beside the bed it
        // comes 6 seconds after.
        PlayUntil(() => SheepAbout.Count == 3, seconds: 4.1f);
        var sheep = SheepAbout[0];
        // The height is checked after every single one of 720 frames, so a short dip out of the
        // strip is caught too.
        for (var frame = 0; frame < 12 * 60; frame++)
        {
            Running.Host.Frame();
            Assert.InRange(sheep.Transform.Position.Y, 0.65f, 4.2f);
        }

        Running.Tap(At(sheep.Transform.Position));
        Assert.NotNull(Scenes.Find("Star(copy)"));
        Running.Play(0.6f);

        Assert.Equal(0, AlphaOf(sheep));
        Assert.Empty(Running.Host.Errors);
    }

    private void PutToBed()
    {
        Running.Tap(At(_blanket));
        Running.Tap(At(_lamp));
    }

    private void TapSheep()
    {
        // Waits for a sheep at its full size, as one that is still growing or shrinking may
        // already have its collider enabled. The caller must have put the tiger to bed, or none
        // will come.
        PlayUntil(() => SheepAbout.Exists(IsFullGrown));
        Running.Tap(At(SheepAbout.Find(IsFullGrown)!.Transform.Position));

        static bool IsFullGrown(SheepController sheep) => sheep.Transform.Scale.X == 1;
    }

    private void CountSheep()
    {
        // The number left is taken once, at the start: with one sheep counted, four taps follow,
        // and with five none.
        for (var left = 5 - Counted; left > 0; left--)
            TapSheep();
    }

    private void AssertSheepComeInTurn()
    {
        // The rear particles mark the moment of falling asleep, from which the sheep are due at 1,
        // 4 and 7 seconds. They must be about at the same time to be counted, so no sheep may be
        // tapped meanwhile.
        PlayUntil(() => LullabySceneEffects.instance!.rearParticles.Active);
        var asleep = Clock.Time;
        for (var i = 0; i < 3; i++)
        {
            PlayUntil(() => SheepAbout.Count > i);
            Assert.Equal(1 + 3 * i, Clock.Time - asleep, 0.05);
        }
    }

    private static SpriteRenderer InRoom(string part) => Scenes.Find("night-room")!.Child(part)!.Get<SpriteRenderer>()!;

    private static bool Shows(string part) => InRoom(part).Enabled;

    private static float AlphaOf(SheepController sheep) => sheep.SceneObject.GetBelow<SpriteRenderer>()!.Color.A;

    /// <summary>
    /// Joins the names of all sounds playing at or below the object, so silence gives an empty
    /// string and two sounds at once match no single name.
    /// </summary>
    private static string Sounding(SceneObject thing) =>
        string.Join(' ',
            thing.GetAllBelow<SoundSource>().Where(source => source.IsPlaying).Select(source => source.Clip!.Name.Replace(".en", "")));

    private sealed class MenuWithSheep : SceneDefinition
    {
        protected override string Pack => AnimalGames.Pack;

        protected override void Build(SceneObject root)
        {
            root.Add("Camera", new Camera());
            root.Add(Flock.MakeForMenu());
        }
    }
}
