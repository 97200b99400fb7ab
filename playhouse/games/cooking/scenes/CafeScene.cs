using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cooking;

/// <summary>The café: its guests behind the counter, and the trolleys before it that unfold into rooms.</summary>
internal sealed class CafeScene : SceneDefinition
{
    /// <summary>The hand comes from the right: much that it shows lies along the lower edge.</summary>
    private const float HandAngle = 48;

    protected override void Build(SceneObject root)
    {
        CafeSignals.Register();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "cooking").PlayOnEnable = true;
        var registry = root.Add(new GlobalGameplayVisualization());
        root.Add(new CharacterDependencyContainer { _sourceProvider = registry });

        var backdrops = root.Add(new CafeBackdrops
        {
            _views = CookingRoom.All.ToDictionary(static room => room.View, room => root.AddView(room.View)),
        });
        var guests = Guests.AddTo(root);
        root.Add(Content.Figure("counter")).Add(new SortingGroup { Order = CafePlaces.CounterOrder });
        root.Add(Content.Figure("cafe-roof")).Add(new SortingGroup { Order = CafePlaces.CounterOrder });
        var mouse = root.Add(CounterMouse.Make()).Get<CounterMouse>()!;

        var cafe = new Cafe
        {
            Guests = guests,
            Tasks = AddTasks(root, registry, guests),
            Wishes = Wishes.AddTo(root, guests),
            Hand = root.AddHand(HandAngle),
            Narrator = root.AddNarrator("cooking", (SpeechType.IntroductionStart, ["game-cooking"])),
        };
        cafe.Wishes._bubble._asked.Add(cafe.Name);
        CafeRound.AddTo(root, cafe)._celebration.Begun.Add(mouse.Dance);

        var stage = RoomStage.AddTo(root, cafe, backdrops);
        stage._trolleys = root.AddTrolleys(cafe, stage.Enter);
        root.AddCorner(registry);
        AddRating(root);
        AddLoadingScreen(root);
    }

    /// <summary>Adds the task handler for whichever room is open, and lets the guests react to right and wrong answers.</summary>
    private static GlobalTaskHandler AddTasks(SceneObject root, GlobalGameplayVisualization registry, SceneObject[] guests)
    {
        var tasks = root.Add(new GlobalTaskHandler());
        tasks._actionDone.Add(registry.Done);
        tasks._actionFail.Add(registry.Failed);
        root.Add(new CloseMouthDispatcher
        {
            _characterSetter = registry,
            _filter = root.Add(new MultiFilter
            {
                _filters =
                [
                    root.Add(new OnTouchFilter { _isPermittedOnTouch = false }),
                    root.Add(new EmptyHandFilter()),
                    root.Add(new OpenMouthFilter { _guests = guests }),
                ],
            }),
        });
        return tasks;
    }

    /// <summary>The visit counts at once, and the rating is offered only back in the café.</summary>
    private static void AddRating(SceneObject root)
    {
        var rating = root.Add(new CookingRateSystem());
        root.Add(new StartEventDispatcher())._started.Add(rating.IncrementGameSession);
        root.ListenTo<MiniGamesChannel.ReturnEndedSignal>(rating.DispatchRate);
        // A quick child is on its way into the next room by then.
        root.ListenTo<MiniGamesChannel.EffectBeganSignal>(rating.KillTween);
    }

    /// <summary>Adds the loading screen, which stays until the guests have settled.</summary>
    private static void AddLoadingScreen(SceneObject root)
    {
        var screen = root.Add(new LoadingScreenDispatcher());
        root.Add(new AwakeEventDispatcher())._awakened.Add(static () => GlobalSceneManager.Instance.SelfInitializeScreen = true);
        root.Add(new StartEventDispatcher())._started.Add(() => Tweens.Call(LoadingFade.Rest, Hide).InRealTime().BoundTo(screen));

        void Hide()
        {
            // Else it hides a scene that is already on its way.
            if (!GlobalSceneManager.Instance.IsLoading)
                screen.Dispatch(false);
        }
    }
}
