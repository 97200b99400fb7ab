using Playhouse.Games.MagicSchool;
using Playhouse.Services;
using Playhouse.Shell;
using HeroAnimatorController = Playhouse.Games.MagicSchool.HeroAnimatorController;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>The base of the tests that fly through a bare sky, in the real school.</summary>
public abstract class FlightTests : GameTests
{
    private const string School = "School";

    private protected FlightTests() => Running.Games =
    [
        .. App.Games,
        new GameModule
        {
            Islands = [],
            Packs = [MagicSchoolGame.Pack],
            Scenes = [new(School, static () => new BareSchool())],
            LeavesPersistentObjects = true,
        },
    ];

    private protected static FlightEvents Flight => FlightEvents.instance!;

    private protected static Transform Hero => HeroMovementController.instance!.Transform;

    private protected static float TrackSpeed => Part<TrackController>()._currentSpeed;

    private protected static int Shown => ElementOf("FoodCake").ItemCount;

    private protected static int Stored => GameDataPrefs.GetElementCountByUniqueName("FoodCake");

    private protected static SceneObject Panel => ScrollMenuDragManager.instance!._movement.SceneObject;

    private protected static T Part<T>() where T : Component => Scenes.Find<T>(Search.All)!;

    private protected static List<T> AllParts<T>() where T : Component => Scenes.Active.Root.GetAllBelow<T>(Search.All);

    private protected static BaseElement ElementOf(string uniqueName) =>
        ScrollMenuDragManager.instance!.scrollElements.Single(element => element.GetUniqueName() == uniqueName);

    /// <summary>Up to the choice of a food.</summary>
    private protected void OpenFlight()
    {
        Running.Start();
        GameDataPrefs.HasShownStartScene = true;
        Running.JumpTo(School);
        PlayUntil(() => !Running.IsCovered);
        EnterFlight();
    }

    private protected void EnterFlight()
    {
        MSScenesManager.instance!.LoadScene(SceneName.FlightOnBroom);
        PlayUntil(() => !MSScenesManager.instance.IsLoading && FlightEvents.instance != null);
        Running.Play(1.5f);
    }

    private protected void ChooseCake()
    {
        Scenes.Find("Cake's button")!.Get<SelectFoodButton>()!.SelectFood();
        Signals.Get<HideActiveScreenSignal>().Dispatch();
    }

    /// <summary>Up to the moment in which the raccoon can be steered.</summary>
    private protected void TakeOff()
    {
        OpenFlight();
        ChooseCake();
        PlayUntil(() => Flight.IsFlying);
    }

    /// <summary>The raccoon flies into a group of so many.</summary>
    private protected CollectibleFoodGroup Catch(int foods)
    {
        var group = AllParts<CollectibleFoodGroup>().Find(group => group._collectibleFoods.Length == foods)!;
        Touch(group);
        return group;
    }

    private protected void HitCloud() => Touch(Part<Obstacle>());

    /// <summary>Above the picture, where the raccoon doesn't touch it by itself.</summary>
    private void Touch<T>(T thing) where T : Component, ITriggerEnter
    {
        var piece = thing.SceneObject.Parent!;
        piece.Transform.Position = (0, 20);
        piece.Active = thing.SceneObject.Active = true;
        Running.Frame();
        thing.OnTriggerEnter(Hero.SceneObject.Get<Collider>()!);
    }

    private sealed class BareSchool : SchoolScene
    {
        protected override string Pack => MagicSchoolGame.Pack;

        protected override SceneReference[] Rooms =>
        [
            new(SceneName.Menu, new Template("Menu", static () => new SceneObject("Menu"))),
            new(SceneName.FlightOnBroom, new Template("Flight", MakeFlight)),
        ];
    }

    private static SceneObject MakeFlight()
    {
        var room = new SceneObject("Flight", new FlightEvents { _foodScreen = SchoolScreens.Food }, new FlightFinalAnimation
        {
            _finalAnimationObject = new SceneObject("Ending"),
            _foodAnimationItems = [new(FoodName.Cake, new SceneObject("Cake")), new(FoodName.Pizza, new SceneObject("Pizza"))],
        });
        room.Add("Sky", new SpriteRenderer { Material = new Material(Shaders.Sky) }, new SkyColor { _changeDuration = 2 });
        room.Add("Clouds", new CloudsGenerator { _clouds = [room.Add("Cloud", at: (-5, 4)).Transform] });
        var hero = room.Add("Hero", new CircleCollider { Radius = 1 }, new HeroMovementController());
        hero.Tag = ConstantsMagicSchool.tagPlayer;
        hero.Add(new HeroAnimatorController { _animator = hero.Add(new Animator(_heroMachine)) });
        room.Add("Area", new SortingGroup { Order = 180 }, new BoxCollider { Size = (60, 60) }, new FlightControlArea());
        room.Add("Camera's companion", new FlightCamera { _target = hero.Transform });
        room.Add("Finger", new FlightTutorial { _hand = Playhouse.Gameplay.HintHandFactory.AddHand(room) });
        room.Add("Sparks", new CollectibleFoodParticles { foodParticle = new Template("Spark", MakeSpark) });
        room.Add("Track", new TrackController
        {
            _defaultSpeed = 8,
            _acceleratedSpeed = 16,
            _startPositionX = 12,
            _trackPieceLength = 30,
            _distanceToEnable = 30,
            _trackPieces = [.. Enumerable.Range(1, 4).Select(MakePiece)],
        });
        room.Add("Again", new ResetGameInvoke());
        room.Add("Cake's button", new SelectFoodButton { food = new Food(FoodName.Cake, new Image(), (0, 0, 30)) });
        room.Add(MakeBar());
        return room;
    }

    private static readonly AnimatorMachine _heroMachine = new()
    {
        Parameters = [Parameter.Float("AnimatorSpeed", 1), Parameter.Trigger("CollectItem"), Parameter.Trigger("Hit")],
        States = [new("idle") { SpeedParameter = "AnimatorSpeed" }],
    };

    /// <summary>Food at the height at which the raccoon flies in, but for every fourth piece, which has an obstacle above it.</summary>
    private static SceneObject MakePiece(int number)
    {
        var piece = new SceneObject($"Piece {number}");
        var thing = number == 4
            ? piece.Add("Thunder", at: (8, 4), new CircleCollider { Radius = 0.8f, IsTrigger = true }, new SortingGroup(), new Obstacle())
            : piece.Add(MakeFoods(number));
        thing.Active = false;
        piece.Add(new TrackPiece { centerPoint = piece.Transform, entertainmentObjects = [thing] });
        return piece;
    }

    private static SceneObject MakeFoods(int count)
    {
        var group = new SceneObject($"Foods {count}", new BoxCollider { Size = (1, 3), IsTrigger = true });
        group.Transform.LocalPosition = (6, 0);
        var foods = Enumerable.Range(0, count).Select(place => MakeFood(group.Add($"Food {place}", at: (0, place))));
        group.Add(new CollectibleFoodGroup { _collectibleFoods = [.. foods] });
        return group;
    }

    private static CollectibleFood MakeFood(SceneObject food) => food.Add(new CollectibleFood
    {
        _objectMainRenderer = food.Add("Picture").Add(new SpriteRenderer()),
        _objectGlowRenderer = food.Add("Glow").Add(new SpriteRenderer()),
    });

    private static SceneObject MakeSpark() =>
        new("Spark", new ParticleEmitter { Burst = 3, Loops = false, PlayOnEnable = false, Life = (1, 1) });

    private static SceneObject MakeBar()
    {
        var canvas = new SceneObject("Bar's canvas", new Canvas { Order = RoomParts.CanvasOrder });
        var bar = canvas.Add("Bar", LayoutRect.At(Alignment.Top, default, (700, 60)), new Slider());
        bar.Add(new ProgressBar
        {
            selectedItemContainer = bar.Add("Food", LayoutRect.At(Alignment.Left)).Rect,
            selectedItemImage = bar.Child("Food")!.Add(new Image()),
            _barItemFilledPosition = (700, 0),
            _barEdgeImage = bar.Add("Edge").Add(new Image()),
            _barEdgeParticles = bar.Add("Sparks").Add(new ParticleEmitter()),
            _numbers = [.. Enumerable.Range(1, 3).Select(number => MakeNumber(canvas.Add($"Number {number}")))],
        });
        return canvas;
    }

    private static ProgressBarNumber MakeNumber(SceneObject number) => number.Add(new ProgressBarNumber
    {
        _rectTransform = number.Rect,
        _image = number.Add(new Image()),
        _trail = number.Add(new TrailRenderer()),
        _particle = number.Add("Sparks").Add(new ParticleEmitter()),
    });
}
