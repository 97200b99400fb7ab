/*
 * Tests the helpers that games share, inside an opened scene: the pointing hand, the hints that
 * decide when to show it, the narrator, the celebration and things that react to touch. Each test
 * adds what it needs to the scene's root and lets time pass through Running. Hints is abstract in
 * what it shows, so DoorHints stands in for a game and merely records whether help is on.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Gameplay;

public sealed class KitTests : GameTests
{
    private readonly SceneObject _root;
    private readonly Camera _camera;

    public KitTests()
    {
        // The scene has to be open before its root can be read.
        Open("Room A");
        _root = Scenes.Active.Root;
        _camera = _root.Add("Camera").Add(new Camera());
    }

    [Theory]
    [InlineData("world", 1160, 540)]
    [InlineData("world canvas", 1160, 540)]
    [InlineData("camera canvas", 1260, 640)]
    [InlineData("overlay", 1260, 640)]
    public void The_hand_stays_on_its_thing_when_the_camera_moves_and_zooms(string where, float x, float y)
    {
        // Size 2.7 shows 5.4 units on 1080 pixels, 200 a unit. The thing at (3, 1) is one unit
        // right of the moved camera, so it appears at 960 + 200 = 1160. On the canvases tied to
        // the screen it keeps its (300, 100) from the centre.
        var thing = where == "world"
            ? _root.Add("Thing", at: (3, 1))
            : _root.Add("Canvas", new Canvas { IsInWorld = where == "world canvas", Camera = where == "camera canvas" ? _camera : null })
                .Add("Thing", LayoutRect.At(Alignment.Center, (300, 100), (50, 50)));
        var hand = _root.AddHand();
        hand.Tap(thing);
        // The hand is already showing when the camera changes, so it has to follow and can't just
        // start at the right place.
        Running.Play(0.5f);

        _camera.Transform.Position = (2, 1);
        _camera.Size = 2.7f;
        Running.Play(0.1f);

        Assert.InRange(Vector2.Distance((x, y), hand.Position), 0, 0.1f);
        Assert.Equal(0, Garbage.Of(Running.Frame));
    }

    [Fact]
    public void The_hand_is_unseen_while_its_thing_is_inactive_or_gone()
    {
        var (hand, thing) = (_root.AddHand(), _root.Add("Thing"));
        // Destroying comes last, since the same thing has to come back once before that.
        hand.Tap(thing);
        (Action, float)[] changes = [(() => thing.Active = false, 0), (() => thing.Active = true, 1), (thing.Destroy, 0)];

        foreach (var (change, alpha) in changes)
        {
            change();
            Running.Play(0.5f);
            Assert.Equal(alpha, hand.Alpha);
        }
    }

    [Fact]
    public void A_dragging_hand_carries_a_copy_as_large_as_its_thing()
    {
        var thing = _root.Add("Thing", at: (1, 0));
        thing.Add(Figure.Make(new FigureData([new FigurePart("toy", -1, default, null)]), scale: 0.5f));
        // At 200 pixels a unit, a figure of scale 0.5 must get a copy of scale 100, as copies are
        // measured in pixels.
        _camera.Size = 2.7f;
        var hand = _root.AddHand();
        hand.Drag(thing, to: new Vector2(3, 0));
        Running.Play(1.5f);

        var copy = hand._copies.Child(0);
        Assert.True(copy.Active);
        Assert.Equal(hand.Position, (Vector2)copy.Transform.Position);
        Assert.Equal(100, copy.Transform.Scale.X, 0.1f);
        Assert.Equal(0, Garbage.Of(Running.Frame));

        hand.Hide();
        Running.Play(0.5f);
        Assert.False(copy.Active);
    }

    [Fact]
    public void A_gesture_replaces_the_one_before_keeps_its_timing_and_repeats_from_its_start()
    {
        var hand = _root.AddHand();
        // This swipe is still going when the next gesture begins, and nothing of it may remain.
        hand.Swipe(_root, pixels: (0, 300));
        Running.Play(0.7f);

        hand.BeginGesture(HandTarget.AtPixel((100, 200))).FadeIn(0.5f).MoveTo(HandTarget.AtPixel((500, 200)), 2, Ease.Linear).Rest(0.5f)
            .Repeat();

        // One round lasts 0.5 + 2 + 0.5 = 3 seconds. The checks fall at 0.4, 1.5, 2.8, 3.2 and
        // 4.5: before the move, halfway, at rest, then 0.2 and 1.5 into the second round. At 200
        // pixels a second, 8 pixels allow for 0.04 seconds.
        foreach (var (seconds, x) in ((float, float)[])[(0.4f, 100), (1.1f, 300), (1.3f, 500), (0.4f, 100), (1.3f, 300)])
        {
            Running.Play(seconds);
            Assert.InRange(Vector2.Distance((x, 200), hand.Position), 0, 8);
        }
    }

    [Theory]
    [InlineData("  ", false)]
    [InlineData("--+- ", false)]
    [InlineData("---  ", true)]
    [InlineData("     ", true)]
    [InlineData("---  -", true)]
    [InlineData("---  +", false)]
    [InlineData("--oooo", false)]
    [InlineData("--o-  ", true)]
    public void The_hand_helps_a_child_who_goes_on_after_three_vain_touches_in_a_row(string taps, bool helps)
    {
        // A space is a touch that no one reports, and it counts as vain like "-". A "+" starts the
        // count afresh, while "o" neither counts nor breaks the row: "--o-" still holds three
        // misses.
        var hints = _root.Add(new DoorHints());
        foreach (var tap in taps)
        {
            Running.Press((960, 540));
            // The report comes while the finger is down, so it belongs to this touch.
            hints.Note(tap);
            Running.Play(0.3f);
            Running.Release();
            Running.Play(0.6f);
        }

        Assert.Equal(helps, hints.IsHelping);
    }

    [Fact]
    public void The_hand_helps_a_child_who_rests_though_a_thumb_holds_the_tablet()
    {
        var hints = _root.Add(new DoorHints());
        // The thumb lies near the left edge and is never lifted, so resting can't be judged by
        // whether any finger is down.
        Running.Press((12, 420));
        PlayUntil(() => hints.IsHelping, seconds: 5);

        Running.Press((960, 540), finger: 1);
        // A touch elsewhere ends the help, though the thumb is still there.
        Assert.False(hints.IsHelping);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("thing", true)]
    [InlineData("row", false)]
    [InlineData("row that fits", true)]
    [InlineData("wheel", false)]
    [InlineData("meadow", false)]
    [InlineData("paint", false)]
    public void The_hand_helps_a_child_whose_long_pulls_move_nothing(string below, bool helps)
    {
        // The same pull of 800 pixels meets different things. A row of 5000 scrolls, so the pull
        // was not in vain; one of 500 fits its view and goes nowhere. Dragging a loose thing
        // without a reported success counts as vain too.
        var hints = _root.Add(new DoorHints { IsPainting = below == "paint" });
        var collider = new BoxCollider { Size = (19, 10) };
        if (below == "thing")
            _root.Add("Thing", collider).Draggable();
        else if (below.StartsWith("row"))
            _root.Add("Canvas", new Canvas()).Add("Row", LayoutRect.Fill(), new ScrollView { HoldsWhatFits = true })
                .Add("Things", LayoutRect.At(Alignment.Center, size: (below == "row" ? 5000 : 500, 500)));
        else if (below == "wheel")
            _root.Add("Wheel", collider, new ScrollInput());
        else if (below == "meadow")
            _root.Add("Meadow", collider).Scrollable(_camera, size: (40, 20));

        for (var pull = 0; pull < 3; pull++)
        {
            Running.Drag((500, 500), (1300, 600));
            Running.Play(0.4f);
        }
        Running.Play(1.2f);

        Assert.Equal(helps, hints.IsHelping);
    }

    [Fact]
    public void Music_steps_back_for_the_narrator_keeps_the_volume_that_others_set_and_returns_when_the_scene_is_left()
    {
        var narrator = _root.AddNarrator("test");
        Running.Play(1);
        narrator.Say(SpeechType.Ending);
        // Set while the music is ducked: ducking and volume are kept apart, so the music's return
        // must not undo this -5.
        Music.Group.Volume = -5;
        Running.Play(0.4f);
        Assert.Equal((8, -5), (Music.Group.Ducking, Music.Group.Volume));
        PlayUntil(() => Music.Group.Ducking == 0);

        narrator.Say(SpeechType.Ending);
        Running.Play(0.3f);
        // The narrator goes with the scene in the middle of a line, and the ducking must still be
        // taken back.
        GlobalSceneManager.Instance.LoadScene("Room B");
        PlayUntil(() => Scenes.Active.Name == "Room B");

        Assert.Equal((0, -5), (Music.Group.Ducking, Music.Group.Volume));
    }

    [Theory]
    [InlineData("++", false)]
    [InlineData("+++", true)]
    [InlineData("-", false)]
    [InlineData("-+-", false)]
    [InlineData("--", true)]
    public void The_narrator_praises_every_third_right_and_comforts_the_second_miss_in_a_row(string tries, bool speaks)
    {
        var narrator = _root.AddNarrator("test");
        // The third "+" brings praise and the second "-" in a row comfort; in "-+-" the success
        // between them breaks the row.
        foreach (var isRight in tries.Select(mark => mark == '+'))
        {
            (isRight ? narrator.ReportSuccess : (Action)narrator.ReportMiss)();
            Running.Play(0.9f);
        }

        Assert.Equal(speaks, narrator.IsSpeaking);
    }

    [Fact]
    public void Lines_wait_their_turn_also_behind_a_missing_or_loading_one_until_an_answer_drops_them()
    {
        var log = LogSounds();
        // Greeting gets a sound that doesn't exist and Load one that must be fetched first, so the
        // queue has to skip the one and wait for the other.
        var narrator = _root.AddNarrator("test", (SpeechType.Greeting, ["no-such-line"]), (SpeechType.Load, ["animal_mixing/say-party"]));
        foreach (var line in (SpeechType[])[SpeechType.Greeting, SpeechType.None, SpeechType.Load, SpeechType.Ending, SpeechType.Replay])
            narrator.SayNext(line);
        // At the second line Replay is still waiting. The direct Say then cuts the current line
        // short, hence "Spoiled", and drops Replay, which never appears in the log.
        PlayUntil(() => log.Said.Count() == 2);

        narrator.Say(Content.Sound("number-1"));
        PlayUntil(() => !narrator.IsSpeaking);

        Assert.Equal(["say-party.en", "praise-hooray.en", "number-1.en"], log.Said);
        Assert.Equal(["praise-hooray.en"], log.Spoiled);
    }

    [Fact]
    public void A_celebration_without_a_replay_passes_by_itself_and_can_come_again()
    {
        var (celebration, begun) = (_root.AddCelebration(), 0);
        celebration.Begun.Add(() => begun++);

        for (var round = 1; round <= 2; round++)
        {
            celebration.Begin();
            Running.Play(3);
            // Beginning again while it is shown must do nothing, so the count stays equal to the
            // round.
            celebration.Begin();
            var raccoon = Scenes.Find("Raccoon")!.Transform;
            Assert.Equal((round, true), (begun, Screen.All.Contains(raccoon.Position)));
            Assert.Null(Scenes.Find<Button>());
            Running.Play(3);
            // Positions are pixels from the lower edge, so the raccoon has sunk well out of sight.
            Assert.True(raccoon.Position.Y < -200);
            // The next round can only begin once this one has gone.
            PlayUntil(() => !celebration.IsShown, seconds: 1.5f);
        }
    }

    [Fact]
    public void A_tiny_ticklish_thing_is_found_by_a_fingertip_beside_it()
    {
        var star = _root.Add(Content.Figure("star", scale: 0.1f)).WithTouchReaction(Movements.Spin, "star");

        // The star stands in the middle of the screen; the touch lands 55 pixels to the right and
        // below, some 78 pixels away.
        Running.Press((960 + 55, 540 - 55));

        Assert.True(star.Get<ClipPlayer>()!.IsPlaying && star.Get<TouchReaction>()!.Voice.IsPlaying);
    }

    private sealed class DoorHints : Hints<Transform>
    {
        public bool IsHelping { get; private set; }

        public bool IsPainting { get; init; }

        /// <summary>
        /// Tells Hints that a pull is doing something, as painting moves no object that would show
        /// it.
        /// </summary>
        protected override bool IsFingerAtWork => IsPainting;

        /// <summary>
        /// Any other mark, such as a space, reports nothing and leaves the touch for Hints to
        /// judge.
        /// </summary>
        public void Note(char tap)
        {
            if (tap == '-')
                ReportMiss();
            else if (tap == '+')
                ReportSuccess();
            else if (tap == 'o')
                ExcuseTouch();
        }

        /// <summary>
        /// There is always a target, so whether help appears depends on the touches alone.
        /// </summary>
        protected override Transform? NextTarget() => Transform;

        protected override void Show(Transform thing) => IsHelping = true;

        protected override void Hide() => IsHelping = false;
    }
}
