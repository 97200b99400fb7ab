using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The café: the ways into its rooms and back, its rounds and its wishes. What is cooked in a room doesn't matter here.</summary>
public sealed class CafeTests : CafeRig
{
    private const string Treat = "Treat";

    private readonly List<string> _signals = [];

    private static RoomStage Stage => Scenes.Find<RoomStage>()!;
    private static Cafe Cafe => Stage._cafe;

    [Fact]
    public void A_child_gets_into_each_room_and_back_and_finds_a_fresh_one_each_time()
    {
        Enter(GamesType.Cooking);
        var ratings = 0;
        Signals.Get<RateShowSceneSignals>().AddListener(() => ratings++);
        var alive = new HashSet<int>();
        SceneObject? last = null;
        for (var round = 0; round < 5; round++)
        {
            foreach (var room in CookingRoom.All)
            {
                EnterRoom(room.Trolley, rest: 0);
                var made = Assert.Single(Stage.Transform.Children).SceneObject;
                Assert.NotEqual(last, made);
                last = made;
                Leave(byKey: round % 2 == 1);
            }
            Running.Play(10);
            alive.Add(CountAll<Transform>());
        }
        Assert.Single(alive);
        Assert.Equal(20, ratings);
        GoHome();
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(2)]
    [InlineData(3.2f)]
    public void A_trolley_unfolds_wherever_it_is_touched_from_its_wheels_to_what_it_carries(float height)
    {
        OpenCafe();
        var foot = Scenes.Find("trolley-soup")!.Transform.Position;
        Running.Tap(Camera.Main!.ToScreen(foot + new Vector3(0, height)));
        PlayUntil(() => IsInRoom, seconds: 2);
    }

    [Fact]
    public void A_child_who_is_off_to_the_next_room_already_is_not_held_up_by_the_rating()
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        var ratings = 0;
        Signals.Get<RateShowSceneSignals>().AddListener(() => ratings++);
        Running.Back();
        PlayUntil(() => IsInCafe, seconds: 6);
        EnterRoom("trolley-juice");
        Assert.Equal(0, ratings);
    }

    [Fact]
    public void Of_two_trolleys_tapped_at_once_one_unfolds()
    {
        OpenCafe();
        NoteWays();
        Running.Press("trolley-soup", finger: 1);
        Running.Press("trolley-juice", finger: 2);
        PlayUntil(() => IsInRoom, seconds: 2);
        Running.ReleaseAll();
        Assert.Single(Stage.Transform.Children);
        Assert.Equal("EffectBegan EffectEnded ShowButtons", string.Join(' ', _signals));
    }

    [Theory]
    [InlineData("as soon as the button is there")]
    [InlineData("while a dish is carried")]
    [InlineData("while a dish flies")]
    [InlineData("while the raccoon eats")]
    [InlineData("while the raccoon is tapped on and on")]
    [InlineData("while all celebrate")]
    public void However_often_and_whenever_back_is_pressed_there_is_one_way_back_which_begins_soon(string moment)
    {
        OpenCafe();
        EnterRoom("trolley-pancakes", rest: 0);
        PlayTo(moment);
        NoteWays();

        for (var i = 0; i < 50; i++)
        {
            Running.Back();
            Running.Tap(Corner.Button, finger: 2);
            if (i % 5 == 0 && moment.EndsWith("on", StringComparison.Ordinal))
                Running.Tap(At((-4.4f, 1)), finger: 3);
            if (_signals.Count > 0)
                break;
        }
        PlayUntil(() => _signals.Count > 0, seconds: 4);
        PlayUntil(() => IsInCafe, seconds: 2);
        Running.ReleaseAll();
        Running.Play(1);

        Assert.Equal("ReturnBegan ReturnEnded ShowButtons", string.Join(' ', _signals));
        Assert.Empty(Stage.Transform.Children);
        Assert.False(IsCelebrating);
        Assert.All(Cafe.Guests, static guest => Assert.False(guest.Get<CommonCharacterAnimator>()!.IsOpenMouth));
        EnterRoom("trolley-juice");
        AssertNothingFailed();
    }

    [Fact]
    public void Three_dishes_fill_the_hearts_which_are_empty_again_after_the_celebration_or_with_the_next_dish()
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        AddTreat(CafeId.Carrot);
        ServeRound();
        PlayUntil(() => !IsCelebrating);
        Running.Play(0.2f);
        Assert.Equal(0, FullHearts());

        ServeRound();
        Serve();
        Assert.Equal((true, 1), (IsCelebrating, FullHearts()));
        PlayUntil(() => !IsCelebrating);
        Running.Play(0.2f);
        Assert.Equal(1, FullHearts());
        AssertNothingFailed();

        void ServeRound()
        {
            for (var served = 1; served <= Serving.DishesPerRound; served++)
            {
                Serve();
                Assert.Equal(served, FullHearts());
            }
            PlayUntil(() => IsCelebrating);
            Running.Play(0.5f);
            Assert.Equal(Serving.DishesPerRound, FullHearts());
        }

        static int FullHearts() => Scenes.Find<CafeRound>()!._hearts.Count(static heart => heart.Shown("heart") == "heart.full");
    }

    [Fact]
    public void Many_dishes_leave_no_more_behind_than_a_few()
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        AddTreat(CafeId.Carrot);
        // Some vegetables have more parts than others.
        Wishes._inReach = static () => [CafeId.Carrot];
        Assert.Equal(AliveAfter(dishes: 5), AliveAfter(dishes: 20));

        int AliveAfter(int dishes)
        {
            for (var i = 0; i < dishes; i++)
                Serve();
            Running.Play(12);
            return CountAll<Transform>();
        }
    }

    [Fact]
    public void Guests_wish_in_turn_for_what_is_in_reach_and_all_are_happy_when_it_comes_true()
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        Wishes._inReach = static () => [CafeId.Carrot];
        Wishes._picture = static _ => new SceneObject("Picture", new SpriteRenderer { Sprite = Content.Art("star") }, new Figure());
        var voice = LogSounds();
        foreach (var taste in (CafeId[])[CafeId.Carrot, CafeId.Onion])
        {
            PlayUntil(() => Wishes.Wished == CafeId.Carrot, seconds: 3);
            var guest = Wishes.Guest;
            Running.Play(1);
            Running.Tap("wish-cloud");
            PlayUntil(() => voice.Said.Contains("word-carrot.en"), seconds: 1);
            AddTreat(taste);
            Serve();
            Assert.NotEqual(guest, Wishes.Guest);
            Running.Play(0.1f);
            Assert.Equal(taste == CafeId.Carrot ? 3 : 0, Cafe.Guests.Count(static other => other.Get<Animator>()!.IsIn("Happy")));
            Running.Play(4);
        }

        // One that is out of reach by now isn't waited for.
        Wishes._inReach = static () => [CafeId.Peas];
        Wishes.Judge(Cafe.Guests.First(static guest => guest != Wishes.Guest), new ObjectIdentifier { _identifiersData = CafeId.Soup });
        PlayUntil(() => Wishes.Wished == CafeId.Peas, seconds: 3);
        Leave();
        Assert.Null(Wishes.Wished);
        Assert.Empty(Wishes._bubble._figure.Part("wish").GetAllBelow<Figure>(Search.All));
        AssertNothingFailed();
    }

    [Fact]
    public void Of_guests_who_were_busy_together_one_asks_for_attention_later()
    {
        OpenCafe();
        EnterRoom("trolley-soup");
        List<string> asked = [];
        foreach (var guest in Cafe.Guests)
            guest.Get<AnimationStartNotifier>()!._began.Add(movement =>
            {
                if (movement == "Attention")
                    asked.Add(guest.Name);
            });
        Scenes.Find<HappyReactionDispatcher>()!.DispatchHappyAnimation();
        Running.Play(0.3f);
        Scenes.Find<HappyReactionDispatcher>()!.DispatchHappyAnimation();
        Running.Play(60);
        Assert.Single(asked.Distinct());
    }

    [Fact]
    public void A_resting_child_is_shown_a_trolley_until_it_touches_something()
    {
        OpenCafe();
        PlayUntil(() => Cafe.Hand.Alpha > 0.9f, seconds: 6);
        Running.Press(At((0, 2)));
        Running.Play(0.5f);
        Assert.Equal(0, Cafe.Hand.Alpha);
        Running.Play(8);
        Assert.Equal(0, Cafe.Hand.Alpha);
        Running.Release();
        PlayUntil(() => Cafe.Hand.Alpha > 0.9f, seconds: 6);
    }

    [Fact]
    public void Leaving_at_any_step_leaves_nothing() => AssertLeavesNothing(Opening,
        () =>
        {
            Running.Tap("trolley-ice-cream");
            Running.Play(0.7f);
        },
        () => EnterRoom("trolley-soup"),
        () =>
        {
            EnterRoom("trolley-juice");
            PlayTo("while all celebrate");
        },
        () =>
        {
            EnterRoom("trolley-pancakes");
            Running.Tap(Corner.Button);
            Running.Play(0.6f);
        });

    private void NoteWays()
    {
        Note<MiniGamesChannel.EffectBeganSignal>();
        Note<MiniGamesChannel.EffectEndedSignal>();
        Note<MiniGamesChannel.ShowButtonsSignal>();
        Note<MiniGamesChannel.ReturnBeganSignal>();
        Note<MiniGamesChannel.ReturnEndedSignal>();

        void Note<S>() where S : BaseChannel.ASignal, new() => Bus.GetChannel<MiniGamesChannel>().GetSignal<S>()
            .AddListener(() => _signals.Add(typeof(S).Name.Replace("Signal", "")));
    }

    private void PlayTo(string moment)
    {
        if (moment.StartsWith("as soon", StringComparison.Ordinal))
            return;
        AddTreat(CafeId.Honey);
        switch (moment)
        {
            case "while a dish is carried":
                Running.Carry(Treat, At((-4.4f, 0)));
                break;
            case "while a dish flies":
                Running.Tap(Treat);
                break;
            case "while all celebrate":
                for (var i = 0; i < Serving.DishesPerRound; i++)
                    Serve();
                Running.Play(1);
                break;
            default:
                var raccoon = Cafe.Guests[1];
                Wishes.Judge(Wishes.Guest, new ObjectIdentifier { _identifiersData = CafeId.Soup });
                raccoon.Get<CommonCharacterAnimator>()!.PlayEat([(int)CafeId.Honey]);
                PlayUntil(() => raccoon.Get<CommonCharacterAnimator>()!.IsBusy());
                break;
        }
    }

    /// <summary>By a tap, which sends it to the guest who wishes.</summary>
    private void Serve()
    {
        var dish = Scenes.Find(Treat)!;
        PlayUntil(() => Wishes.Guest.Get<Animator>()!.IsIn("Idle"));
        Running.Tap(Treat);
        PlayUntil(() => dish.IsGone, seconds: 2);
    }

    /// <summary>A dish that is replaced once it is eaten.</summary>
    private static void AddTreat(CafeId taste)
    {
        var room = Stage.Transform.Children[0].SceneObject;
        Scenes.Find(Treat)?.DestroyNow();
        var serving = room.AddServing(Cafe);
        Cafe.Tasks.BeginTask();
        Add();

        void Add()
        {
            var treat = room.Add(Treat, at: (3.4f, -3));
            // Over the dish that stands there.
            treat.Add(new SortingGroup { Order = CafePlaces.WishOrder });
            treat.Add(new CircleCollider { Radius = 0.7f });
            var dish = treat.AddDish(Cafe, serving, CafeId.Soup);
            treat.Get<ObjectIdentifier>()!.List(CafeId.Soup, taste);
            treat.OnTap(_ => dish.FlyToGuest());
            var carried = treat.Draggable();
            carried._pickedUp.Add(dish.PickUp);
            carried._released.Add(_ => carried.Stay());
            carried._released.Add(_ => dish.Release());
            dish._served.Add(guest =>
            {
                guest.Get<CommonCharacterAnimator>()!.PlayEat([(int)taste]);
                treat.Destroy();
                Add();
            });
        }
    }
}
