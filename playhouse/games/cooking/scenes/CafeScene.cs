using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>The café: its guests behind the counter, and the trolleys before it that unfold into rooms.</summary>
internal sealed class CafeScene : SceneDefinition
{
    private const float HeartHeight = 4.92f;

    private static readonly float[] _hearts = [-1, 0, 1];

    protected override void Build(SceneObject root)
    {
        BusNames.Register<MiniGamesChannel>();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "cooking").PlayOnEnable = true;

        var guests = root.Add(new GlobalGameplayVisualization());
        root.Add(new CharacterDependencyContainer { _sourceProvider = guests });
        var tasks = root.Add(new GlobalTaskHandler());
        tasks._actionDone.Add(guests.Done);
        tasks._actionFail.Add(guests.Failed);
        root.Add(new CloseMouthDispatcher
        {
            _characterSetter = guests,
            _filter = root.Add(new MultiFilter
            {
                _filters = [root.Add(new OnTouchFilter { _isPermittedOnTouch = false }), root.Add(new EmptyHandFilter())],
            }),
        });

        var views = root.Add(new Views
        {
            _views = CookingRoom.All.ToDictionary(static room => room.View, room => root.AddView(room.View)),
        });
        SceneObject[] seated = [.. Guests.All.Select(guest => root.Add(Guests.Make(guest)))];
        var cafe = new Cafe
        {
            Guests = seated,
            Tasks = tasks,
            Wishes = AddWishes(root, seated),
            Hand = root.AddHand(),
            Narrator = root.AddNarrator("cooking", (SpeechType.IntroductionStart, ["game-cooking"])),
        };
        cafe.Wishes._cloud._asked.Add(cafe.Name);
        root.Add(Content.Figure("cafe-roof")).Add(new SortingGroup { Order = CafePlaces.CounterOrder });
        root.Add(Content.Figure("counter")).Add(new SortingGroup { Order = CafePlaces.CounterOrder });

        var celebration = root.AddCelebration();
        cafe.Narrator.SpeakFor(celebration);
        root.Add(new Round
        {
            _hearts = [.. _hearts.Select(x => AddHeart(root, x))],
            _served = root.Add(new Counter()),
            _celebration = celebration,
            _tasks = tasks,
        });

        var stage = root.Add("Room", new SequencedRelease()).Add(new RoomStage
        {
            _worktop = Worktop.AddTo(root),
            _views = views,
            _cafe = cafe,
            _steam = RoomSteam.AddTo(root),
        });
        stage._release = stage.Get<SequencedRelease>()!;
        stage._trolleys = root.AddTrolleys(cafe, stage.Enter);
        stage.SceneObject.Hears<MiniGamesChannel.ReturnBeganSignal>(stage.Leave);

        AddCorner(root, guests);
        AddRating(root);
    }

    private static Wishes AddWishes(SceneObject root, SceneObject[] guests)
    {
        var wishes = root.Add(new Wishes
        {
            _guests = guests,
            _cloud = WishCloud.AddTo(root),
            _next = root.Add(new CloudHintShowDispatcher()),
            _joy = root.Add(new HappyReactionDispatcher()),
        });
        root.Hears<MiniGamesChannel.EffectEndedSignal>(wishes.Begin);
        root.Hears<MiniGamesChannel.CloudHintShowSignal>(wishes.Show);
        root.Hears<MiniGamesChannel.ReturnBeganSignal>(wishes.End);
        return wishes;
    }

    private static Figure AddHeart(SceneObject root, float x)
    {
        var heart = root.Add(Content.Figure("heart", scale: 0.85f), at: (x, HeartHeight));
        heart.Add(new SortingGroup { Order = CafePlaces.CounterOrder + 1 });
        return heart.Get<Figure>()!;
    }

    /// <summary>Home from the café, and back to it from a room.</summary>
    private static void AddCorner(SceneObject root, GlobalGameplayVisualization guests)
    {
        var frame = root.Add(GameFrame.MakeInner());
        var way = frame.Add(new BackButtonHandler { _globalVisualization = guests });
        var home = frame.GetBelow<HomeButton>()!.SceneObject;
        var back = GameFrame.AddBack(frame, way.GoToMenu).SceneObject;
        back.Active = false;
        way._buttonPress.Add(UIController.PlayClickSound);
        way._buttonPress.Add(guests.DispatchCloseMouthAnimation);
        way._buttonPress.Add(() => back.Active = false);

        var isInRoom = false;
        frame.Hears<MiniGamesChannel.EffectBeganSignal>(() => home.Active = false);
        frame.Hears<MiniGamesChannel.EffectEndedSignal>(() => isInRoom = true);
        frame.Hears<MiniGamesChannel.ReturnEndedSignal>(() => isInRoom = false);
        frame.Hears<MiniGamesChannel.ShowButtonsSignal>(() => (isInRoom ? back : home).Active = true);
    }

    private static void AddRating(SceneObject root)
    {
        var rating = root.Add(new CookingRateSystem());
        root.Add(new StartEventDispatcher())._started.Add(rating.IncrementGameSession);
        root.Hears<MiniGamesChannel.ReturnEndedSignal>(rating.DispatchRate);
    }
}
