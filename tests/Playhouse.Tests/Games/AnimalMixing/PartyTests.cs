using Playhouse.Games.AnimalMixing;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class PartyTests : AnimalGameTests
{
    private static readonly string[] _sizes = ["Small", "Middle", "Big"];
    private static readonly string[] _kinds = ["Hat", "Bow", "Balloon", "Cake"];

    private static SizesController Game => Scenes.Find<SizesController>()!;

    private static IEnumerable<DragObjectSize> Things => Game._stackSize.SelectMany(set => set._objectSize);

    private static bool AreZonesOn => ColliderSwitcher.instance!._sideColliders2D.Any(zone => zone.Enabled);

    [Fact]
    public void Is_played_from_the_menu_to_the_party_and_back()
    {
        EnterFromMenu("Party");
        foreach (var kind in _kinds)
        {
            Running.Play(1);
            AssertOnOffer(kind);
            PlaceSet();
        }

        Assert.True(Game.Get<Animator>()!.Enabled);
        Running.Play(Game._delayBeforeShowRaccoon - 0.1f);
        Assert.False(IsCelebrating);
        Assert.All(_sizes,
            size => Assert.True(Bear(size).IsIn("Dance") && Thing(size + "Cake").SceneObject.GetBelow<Animator>()!.IsIn("Out")));
        Assert.All(Game._spawnPosition, bubble => Assert.True(bubble.SceneObject.GetBelow<Animator>()!.IsIn("Hide")));
        LeaveForMenu();
    }

    [Fact]
    public void Every_replay_begins_as_the_first_play_did()
    {
        Open("Party");
        for (var replay = 0; replay < 2; replay++)
        {
            PlaceAll();
            Replay();
            Running.Play(1);

            AssertOnOffer("Hat");
            Assert.Equal(3, Things.Count(thing => thing.SceneObject.Active));
            Assert.All(_sizes, size => Assert.True(Bear(size).IsIn("Idle")));
            Assert.All(Game._spawnPosition, bubble => Assert.True(bubble.SceneObject.GetBelow<Animator>()!.IsIn("Wait")));
        }
    }

    [Theory]
    [InlineData(-7, "Small", "Happy")]
    [InlineData(-3, "Middle", "No")]
    [InlineData(5.5f, "Big", "No")]
    [InlineData(8, null, null)]
    public void Only_the_bear_who_is_given_the_small_hat_answers(float x, string? bear, string? answer)
    {
        Begin();
        Running.Drag(At(Thing("SmallHat").Transform.Position + new Vector3(1.4f, 0)), At((x, -5)));
        Running.Play(0.2f);

        Assert.All(_sizes, size => Assert.True(Bear(size).IsIn(size == bear ? answer! : "Idle")));
        Assert.Equal(answer != "Happy", SizesSoundsController.instance!.wrong.IsPlaying);
        Running.Play(1);
        Assert.Equal(answer == "Happy" ? 2 : 3, Offered.Count);
        Assert.All(Offered, AssertWaits);
    }

    [Fact]
    public void Worn_things_stay_on_a_bear_that_moves_and_answer_a_touch()
    {
        Begin();
        for (var set = 0; set < 3; set++)
            PlaceSet();
        Running.Play(3);
        Running.Tap(At((2.2f, 1)));
        Running.Play(0.3f);

        Assert.True(Bear("Big").IsIn("Tickled"));
        Assert.All(_kinds[..3], kind =>
        {
            var thing = Thing("Big" + kind);
            Assert.InRange(Distance(thing, thing.Goal), 0.02f, 1.5f);
            Assert.InRange(Distance(thing, Scenes.FindAll<ItemSlot>().Single(slot => slot._thing == thing).Transform.Position), 0, 0.001f);
        });
        Running.Tap(At(Thing("BigBow").Transform.Position));
        Assert.True(Thing("BigBow").Get<SoundSource>()!.IsPlaying);
    }

    [Fact]
    public void Zones_stay_on_until_the_last_of_two_fingers_lets_go()
    {
        Begin();
        var (small, big) = (Thing("SmallHat"), Thing("BigHat"));
        Running.Carry(At(small.Transform.Position), At(small.Goal), finger: 1);
        DragToGoal(big, finger: 2);
        Assert.True(AreZonesOn);

        Running.Send(PointerInputKind.Up, At(small.Goal).OnScreen(), finger: 1);
        Assert.False(AreZonesOn);
        Assert.Equal([Thing("MiddleHat")], Offered);
    }

    [Fact]
    public void Two_fingers_on_one_thing_count_it_once()
    {
        Begin();
        foreach (var thing in Offered[..2])
        {
            var (from, to) = (At(thing.Transform.Position).OnScreen(), At(thing.Goal).OnScreen());
            foreach (var (kind, at) in new[] { (PointerInputKind.Down, from), (PointerInputKind.Move, to), (PointerInputKind.Up, to) })
                for (var finger = 1; finger <= 2; finger++)
                    Running.Send(kind, at, finger);
        }
        Running.Play(1);

        Assert.Single(Offered);
        Assert.False(AreZonesOn);
    }

    [Theory]
    [InlineData("outside")]
    [InlineData("focus")]
    [InlineData("caught again")]
    public void A_thing_that_is_caught_as_it_appears_and_then_lost_waits_again_in_its_true_size(string mishap)
    {
        Begin();
        PlaceSet();
        Running.Play(0.08f);
        var bow = Thing("SmallBow");
        Running.Carry(At(bow.Transform.Position), At((2, 0)));

        if (mishap == "focus")
            Host.Current.Focus(false);
        else
            Running.Send(PointerInputKind.Up, (2500, -300));
        if (mishap == "caught again")
            Running.Drag(At(bow.Transform.Position), At((-3, 0)));
        Running.Play(1);

        AssertOnOffer("Bow");
        Assert.False(AreZonesOn);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void After_a_storm_of_fingers_it_is_played_to_the_end(int seed)
    {
        Begin();
        Storm(1500, seed);

        Assert.All(Offered, AssertWaits);
        Assert.False(AreZonesOn);
        PlaceAll();
        PlayUntil(() => IsCelebrating);
        Assert.Empty(Running.Host.Errors);
    }

    [Fact]
    public void Going_home_in_a_drag_leaves_nothing_to_the_next_visit()
    {
        Begin();
        for (var visit = 0; visit < 2; visit++)
        {
            Running.Carry(At(Offered[0].Transform.Position), At((0, 0)), finger: 1);
            Running.Tap(At((-8.55f, 4.35f)), finger: 2);
            PlayUntil(() => Scenes.Active.Name == GlobalSceneManager.Menu && !Running.IsCovered);
            Running.Send(PointerInputKind.Up, (0, 0), finger: 1);
            EnterFromMenu("Party");
            PlaceSet();
            Assert.False(AreZonesOn);
            Running.Play(1);
        }
        AssertOnOffer("Bow");
    }

    [Theory]
    [InlineData(false, 2, "Hat Bow Balloon")]
    [InlineData(true, 1, "Hat Bow")]
    [InlineData(true, 2, "Hat Balloon")]
    [InlineData(true, 3, "Hat Cake")]
    public void With_hiding_a_drag_clears_the_set_before_but_never_the_first(bool useHide, int placedSets, string seen)
    {
        Begin();
        Game._useHide = useHide;
        for (var set = 0; set < placedSets; set++)
            PlaceSet();
        for (var miss = 0; miss < 2; miss++)
        {
            Running.Play(1);
            Running.Drag(At(Offered[0].Transform.Position), At((7, 5)));
        }
        Running.Play(1);

        Assert.Equal(NamesOf(seen.Split(' ')), Things.Where(thing => thing.SceneObject.Active).Select(thing => thing.SceneObject.Name));
    }

    [Fact]
    public void A_restart_takes_things_out_of_the_finger_and_out_of_hiding()
    {
        Begin();
        Game._useHide = true;
        PlaceSet();
        PlaceSet();
        Running.Play(1);
        Running.Carry(At(Offered[0].Transform.Position), At((0, 0)), finger: 1);
        Game.Get<RestartGame>()!.RestartScene();
        Assert.False(AreZonesOn);

        PlaceSet();
        Running.Play(1);
        AssertOnOffer("Bow");
    }

    [Theory]
    [InlineData(1333, 5.6f)]
    [InlineData(1400, 7.75f)]
    public void A_narrow_screen_draws_the_bubbles_in(float width, float x)
    {
        Begin();
        Camera.Main!.Area = new Rect(0, 0, width, 1000);
        Game.PlayScene();

        Assert.All(Offered, thing => Assert.Equal(x, thing.Transform.Position.X, 0.001f));
    }

    [Fact]
    public void Another_tune_follows_when_the_first_has_faded()
    {
        Begin();
        var (sounds, other) = (SizesSoundsController.instance!, Content.Sound("menu"));
        sounds.PlayMusic(other);
        Running.Play(0.2f);
        Assert.Same(Game._sceneMusic, sounds.music.Clip);

        Running.Play(0.5f);
        Assert.Equal((other, 0.85f, true), (sounds.music.Clip, sounds.music.Volume, sounds.music.IsPlaying));
    }

    [Fact]
    public void Leaving_at_its_end_leaves_nothing() => AssertEndingLeavesNothing("Party", PlaceAll);

    [Fact]
    public void Waiting_and_dragging_make_no_garbage()
    {
        Begin();
        PlaceSet();
        Running.Play(12);
        Assert.Equal(0, Garbage.Of(() => Running.Play(0.3f)));

        Running.Carry(At(Offered[0].Transform.Position), At((-7, 0)));
        Running.Play(1);
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var x = 200; x < 230; x++)
                Running.Send(PointerInputKind.Move, (x, 500));
        }));
    }

    private static DragObjectSize Thing(string name) => Things.Single(thing => thing.SceneObject.Name == name);

    private static Animator Bear(string size) => Game.SceneObject.Child(size)!.GetBelow<PartyBear>()!.Get<Animator>()!;

    private static IEnumerable<string> NamesOf(params string[] kinds) => kinds.SelectMany(kind => _sizes.Select(size => size + kind));

    private static float Distance(DragToZone thing, Vector3 point) => (thing.Transform.Position - point).Length;

    private static void AssertOnOffer(string kind)
    {
        var shadows = Scenes.FindAll<ItemSlot>().Where(slot => slot._shadow.Get<SpriteRenderer>()!.Color.A > 0);
        Assert.Equal(NamesOf(kind), Offered.Select(thing => thing.SceneObject.Name));
        Assert.Equal(Offered, shadows.Select(slot => slot._thing));
        Assert.Equal(3, Offered.DistinctBy(thing => MathF.Round(thing.Transform.Position.Y)).Count());
        Assert.All(Offered, AssertWaits);
    }

    private static void AssertWaits(DragToZone thing)
    {
        Assert.Contains(Game._spawnPosition, bubble => Distance(thing, bubble.Position) < 0.001f);
        Assert.Equal(((DragObjectSize)thing)._magnificationFactor, thing.Transform.Scale.X, 0.001f);
        Assert.Equal(OfferBubble.Order + 1, thing.Get<SortingGroup>()!.Order);
    }

    private void Begin()
    {
        Open("Party");
        Running.Play(1);
    }

    private void PlaceSet()
    {
        Running.Play(1);
        foreach (var thing in Offered)
            DragToGoal(thing);
    }

    private void PlaceAll()
    {
        foreach (var _ in _kinds)
            PlaceSet();
    }
}
