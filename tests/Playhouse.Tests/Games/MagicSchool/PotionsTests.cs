using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>A bare room with two potions to choose from. Whatever its clips call comes after half a second.</summary>
public abstract class PotionsTests : GameTests
{
    private const int FruitsOnTable = 10;

    private protected static readonly Vector2 _mouth = (7, 0);
    private protected static readonly Color _clear = Color.White;
    private protected static readonly Color _bad = Color.Black;
    private protected static readonly Color _blue = new(0, 0, 1);
    private protected static readonly Color _pink = new(1, 0.5f, 0.5f);
    private protected static readonly Color _yellow = new(1, 1, 0);

    private readonly SceneObject _choice;
    private SceneObject _room;

    private protected PotionsTests()
    {
        Open("Room A");
        var root = Scenes.Active.Root;
        root.Add("Camera", at: (0, 0, -10), new Camera { Size = 6 });
        Hand = root.AddHand();
        _choice = root.Add("Choice", new Canvas());
        Blue = AddPick("Blue", PotionColor.Blue, PatternType.speckPattern, x: -200);
        Mixed = AddPick("Mixed", PotionColor.MixColor, PatternType.peasPattern, x: 200);
        _choice.Active = false;
        Signals.Get<ShowScreenSignal>().AddListener(_ => _choice.Active = true);
        Signals.Get<PotionsStartTheGameSignal>().AddListener(() => _choice.Active = false);
        Signals.Get<AddElementCountDataSignal>().AddListener((name, amount) => Earned.Add($"{amount} {name}"));
        _room = root.Add(MakeRoom());
        Running.Frame();
    }

    private protected HintHand Hand { get; }

    /// <summary>They sit on a screen that outlives the room.</summary>
    private protected Button Blue { get; }

    private protected Button Mixed { get; }

    private protected List<string> Earned { get; } = [];

    private protected bool IsChoosing => _choice.Active;

    private protected PotionsCauldron Cauldron => _room.GetBelow<PotionsCauldron>()!;

    private protected PotionsFruitDrag Drag => _room.GetBelow<PotionsFruitDrag>()!;

    private protected PotionsFruit[] Fruits => [.. _room.GetAllBelow<PotionsFruit>()];

    private protected PotionsFruit[] Right => [.. Fruits.Where(fruit => fruit.patternType == Pattern && !fruit.isInsideCauldron)];

    private protected PotionsFruit Wrong => Fruits.First(fruit => fruit.patternType != Pattern && !fruit.isInsideCauldron);

    private PatternType Pattern { get; set; }

    /// <summary>Until its fruits can be taken.</summary>
    private protected void Pick(Button potion)
    {
        Assert.True(IsChoosing);
        Running.Tap(potion.SceneObject.Name);
        Pattern = potion.Get<PotionsPopupButton>()!._patternType;
        Running.Play(0.6f);
    }

    private protected void Tap(PotionsFruit fruit) => Running.Tap(At(fruit.Transform.Position));

    private protected void TapAllRight()
    {
        foreach (var fruit in Right)
            Tap(fruit);
    }

    /// <summary>As the child leaves and comes again.</summary>
    private protected void EnterAnew()
    {
        Tweens.KillAll();
        _choice.Active = false;
        _room.Destroy();
        Running.Frame();
        _room = Scenes.Active.Root.Add(MakeRoom());
        Running.Frame();
        Signals.Get<PotionsResetTheGameSignal>().Dispatch();
        Running.Play(0.2f);
    }

    private Button AddPick(string name, PotionColor color, PatternType pattern, float x)
    {
        var button = new Button();
        var pick = new PotionsPopupButton { _potionColor = color, _patternType = pattern, _isMixcolor = color == PotionColor.MixColor };
        button.Clicked.Add(pick.SetUpAndStartTheGame);
        _choice.Add(name, LayoutRect.At(Alignment.Center, (x, 0), (200, 200)), button, pick);
        return button;
    }

    private SceneObject MakeRoom()
    {
        var room = new SceneObject("Room");
        var maker = room.Add("Maker").Add(new PotionsMaker { _potionMaker = room.Add("Potion") });
        var magic = room.Add("Magic", Calling<Animator>(_ => maker.ShowScrollPanel()));
        var spoiled = room.Add("Spoiled", Calling<PotionsWrongPotion>(potion => potion.OnAnimationcomplete()), new PotionsWrongPotion());
        magic.Active = spoiled.Active = false;
        AddBook(room);
        AddCauldron(room, magic, spoiled);
        room.Add("Fruits", new BoxCollider { Size = (21, 12) }, new PotionsFruitDrag
        {
            _fruitSettersArray = [AddFruits(room), AddFruits(room)],
            _cauldronCollider = room.Add("Mouth", at: _mouth, new BoxCollider { Size = (3, 2), Enabled = false }).Get<Collider>()!,
            _fruitSelectRadius = 1.5f,
        });
        room.Add("Hints", new PotionsTutorial { _hand = Hand, _cauldron = room.Find("Mouth")!.Transform });
        return room;
    }

    private static void AddBook(SceneObject room)
    {
        var (fill, pattern) = (room.Add("Fill"), room.Add("Pattern"));
        var blink = State<PotionsBook>("blink", book => book.MoveBookOnToTable());
        var animator = new Animator(AnimatorMachine.Reactions("idle", blink, "reset"));
        room.Add("Book", animator, new PotionsBook
        {
            _animator = animator,
            _fills = Enum.GetValues<PotionColor>().ToDictionary(static color => color, _ => fill),
            _patterns = Enum.GetValues<PatternType>().ToDictionary(static kind => kind, _ => pattern),
        });
    }

    private static void AddCauldron(SceneObject room, SceneObject magic, SceneObject spoiled)
    {
        var soup = room.Add("Soup").Add(new SpriteRenderer());
        var animator = new Animator(AnimatorMachine.Reactions("idle",
            State<PotionsCauldron>("correct", cauldron => cauldron.OnRightPotionAnimationEnd()),
            State<PotionsCauldron>("wrong", cauldron => cauldron.OnWrongPotionAnimationEnd())));
        room.Add("Cauldron", animator, new PotionsCauldron
        {
            _beforeDropPos = room.Add("Above", at: _mouth + (0, 2)).Transform,
            _insidePos = room.Add("Inside", at: _mouth).Transform,
            _cauldronAnimator = animator,
            _magicFVX = magic,
            _wrongPotion = spoiled,
            _wrongParticles = room.Add("Smoke"),
            _soupSprite = soup,
            startSoupColor = _clear,
            badSoupColor = _bad,
            _soups = new()
            {
                [PotionColor.Blue] = (_blue, null),
                [PotionColor.Pink] = (_pink, null),
                [PotionColor.Yellow] = (_yellow, null),
            },
        });
    }

    private static PotionsFruitSetter AddFruits(SceneObject room)
    {
        var table = room.Add("Layout");
        for (var i = 0; i < FruitsOnTable; i++)
        {
            var pattern = new SpriteRenderer();
            table.Add($"Fruit {i}", at: (-9 + i % 5 * 2.5f, i / 5 * -3),
                new SortingGroup { Order = i }, pattern, new PotionsFruit { _pattern = pattern });
        }
        return table.Add(new PotionsFruitSetter
        {
            _fruitsArray = [.. table.GetAllBelow<PotionsFruit>(Search.All)],
            _patterns = Enum.GetValues<PatternType>().ToDictionary(static kind => kind, static _ => (Sprite)null!),
        });
    }

    private static Animator Calling<T>(Action<T> call) where T : class => new(new AnimatorMachine { States = [State("show", call)] });

    private static MachineState State<T>(string name, Action<T> call) where T : class =>
        new(name, new Clip(name, 0.6f, Clip.Call(0.5f, call)));
}
