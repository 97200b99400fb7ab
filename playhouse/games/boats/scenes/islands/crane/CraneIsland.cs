using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A quay with a crane that loads a ship.</summary>
internal static class CraneIsland
{
    /// <summary>A part of the island's picture: crane and blocks, painted for the time when nobody plays.</summary>
    private const string PaintedLoad = "load";

    /// <summary>What the child plays with keeps its colors at night; the quay doesn't.</summary>
    private static readonly string[] _bright =
        ["beam", "tower", "tower-head", "flag", "sign", "cabin", "cabin-front", PaintedLoad];

    private static readonly Vector2 _bubble = (8.95f, 4);

    /// <summary>The scale of a block in the cloud.</summary>
    private const float WishSize = 0.76f;

    /// <summary>The kinds of block that the ship may wish for.</summary>
    private static readonly string[] _wishes = ["fruit", "star", "fish"];

    private static readonly Clip _blows = new("blows", 8,
        Turn("flag", ToAndFro(8, 6, -4, 5)),
        Scale("flag", ToAndFro(8, 6, (1, 1), (0.94f, 1.03f))),
        Lift("bird", (0, 0), (2, 0), (2.15f, 0.12f), (2.3f, 0), (2.45f, 0.12f), (2.6f, 0), (8, 0)),
        Scale("bird/eyes", Blinks.At(1, 3.4f, 6.2f)),
        Turn("sign", ToAndFro(8, 1, -3, 3)))
    { Loops = true };

    public static SceneObject Make()
    {
        var bubble = MakeBubble();
        var crane = Crane.Make();
        var (hook, trolley) = (crane.GetBelow<Hook>(Search.All)!, crane.GetBelow<HookBase>(Search.All)!);
        var ship = CargoShip.Make(hook, bubble.Get<SpeechBubble>()!);
        var pile = BlockPile.Make(hook);
        var pieces = new SceneObject("Crane's game", ship, pile, crane) { Active = false };
        var root = PlayIsland.Make("island-crane",
            things: [(pieces, Vector2.Zero), (bubble, _bubble)],
            life: _blows,
            landmark: Crane.MakeLandmark,
            view: new IslandView
            {
                Camera = (0.5f, 3.3f),
                Size = 5.4f,
                Berth = (-6.6f, 0.5f),
                Sky = (-5.4f, 6.9f),
                Post = (-3.5f, 0),
                Ground = 0.9f,
                GroundLeft = -3.8f,
                GroundRight = 2.2f,
            });
        var (island, picture) = (root.Get<Island>()!, root.Child("island-crane")!.Get<Figure>()!);
        foreach (var part in _bright)
            picture.Part(part).InOwnColors();
        var driver = picture.Part("seat").Add(CraneDriver.Make()).Get<CraneHero>()!;
        hook._craneHero = driver;
        ship.GetBelow<ShipSwipe>(Search.All)!._island = island;
        root.Add(MakeHints(hook));
        // The cloud itself is also there while nobody plays.
        pieces.Add("Cloud", at: _bubble, new BoxCollider { Size = (1.9f, 1.4f), IsTrigger = true })
            .OnTap(_ => Answer(bubble, hook.shipContainer));

        var game = root.Add(new IslandGame { _island = island });
        game._onBegin.Add(() => Show(true));
        game._onBegin.Add(driver.EnableHero);
        game._onEnd.Add(trolley.ResetOnIslandClose);
        game._onEnd.Add(hook.shipContainer.ResetShip);
        game._onEnd.Add(driver.DisableHero);
        game._onEnd.Add(() => Show(false));
        return root;

        // The real load in place of the painted one.
        void Show(bool isPlayed)
        {
            pieces.Active = isPlayed;
            picture.Part(PaintedLoad).Active = !isPlayed;
        }
    }

    private static CraneHintProvider MakeHints(Hook hook) => new()
    {
        _hook = hook,
        _ship = hook.shipContainer,
        _deck = hook.shipContainer.SceneObject.Child(CargoShip.Deck)!.Transform,
        _hull = hook.shipContainer.SceneObject.Child(CargoShip.Hull)!.Transform,
    };

    /// <summary>After a tap on the cloud, it bounces, and so does the block in the box that the ship wishes for.</summary>
    private static void Answer(SceneObject cloud, ShipContainer ship)
    {
        if (ship.isShipSail)
            return;
        ship.RepeatWish();
        Content.Sound("cloud-boing").PlayOnce();
        Tweens.Finish(cloud.Transform);
        cloud.Transform.PunchScale((0.16f, 0.16f, 0), 0.6f, swings: 4);
    }

    /// <summary>The cloud with the ship's wish.</summary>
    private static SceneObject MakeBubble()
    {
        var bubble = new SceneObject("Bubble", new SpriteRenderer { Sprite = Content.Art("cargo-cloud") });
        bubble.Add(new SpeechBubble
        {
            _fadeDuration = 0.3f,
            _pictures = [.. _wishes.Select(kind => MakeWish(bubble, kind))],
        });
        return bubble;
    }

    private static SpriteRenderer MakeWish(SceneObject bubble, string kind)
    {
        var block = new SpriteRenderer { Sprite = Content.Art($"box-{kind}"), Order = 1 };
        bubble.Add(kind, block).Transform.Scale = (WishSize, WishSize, 1);
        return block;
    }
}
