using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The ship at the quay, which watches the hook and is glad of each block. It backs in when it comes again.</summary>
internal static class CargoShip
{
    /// <summary>The middle of its deck.</summary>
    public const string Deck = "Deck";

    /// <summary>Below its face.</summary>
    public const string Hull = "Hull";

    /// <summary>How far a pupil moves from its place.</summary>
    private const float EyeRoom = 0.06f;

    /// <summary>Higher than the hook ever is.</summary>
    private const float Sky = 7.2f;

    private const float DeckHeight = 1.27f;
    private const float BridgeLeft = -2.4f;
    private const float DeckLeft = -1.5f;
    private const float DeckRight = 2;

    /// <summary>The middle of its water line.</summary>
    private static readonly Vector2 _quay = (6, 0);

    private static readonly Clip _floats = new("floats", 6,
        Lift("smoke", ToAndFro(6, 2, 0, 0.1f)),
        Scale("smoke", ToAndFro(6, 2, (1, 1), (1.1f, 1.12f))),
        Turn("flag", ToAndFro(6, 5, -6, 7)),
        Scale("eyes", Blinks.At(1.2f, 3.7f, 4.05f)))
    { Loops = true };

    private static readonly Clip _says = new("Hello", 1.5f,
        Call(0, static () => Content.Sound("cargo-toot").PlayOnce()),
        Scale("smoke", (0, 1), (0.12f, 1.8f), (0.3f, 1.2f), (0.5f, 2), (1, 1.4f), (1.5f, 1)),
        Lift("smoke", (0, 0), (0.12f, 0.2f), (0.3f, 0.05f), (0.5f, 0.35f), (1.5f, 0)),
        Stretch("bridge", (0, 1), (0.1f, 1.1f), (0.28f, 0.96f), (0.45f, 1.12f), (1, 1.05f), (1.3f, 1)),
        Turn("flag", ToAndFro(1.5f, 5, -14, 16)),
        Scale("mouth*", (0, 1.25f)),
        Show("mouth", (0, "open"), (1.4f, null)));

    private static readonly Clip _laughs = new("Funny", 1.2f,
        Call(0, static () => Content.Sound("cargo-giggle").PlayOnce()),
        Scale("eyes", (0, 1, 1), (0.08f, 1.08f, 0.3f), (0.9f, 1.08f, 0.3f), (1, 1, 1)),
        Turn("bridge", ToAndFro(1, 4, -1.5f, 1.5f)),
        Turn("flag", ToAndFro(1.2f, 6, -10, 12)),
        Scale("mouth*", ToAndFro(1.1f, 4, 1.1f, 1.35f)),
        Show("mouth", (0, "open"), (1.1f, null)));

    private static readonly Clip _isOverjoyed = new("Overjoyed", 2,
        Call(0, static () => Content.Sound("cargo-toot").PlayOnce()),
        Call(0.7f, static () => Content.Sound("cargo-giggle").PlayOnce()),
        // Its blocks stand still, so it mustn't rock more than this.
        Turn(Whole, ToAndFro(1.8f, 4, -0.8f, 0.8f)),
        Lift("bridge", (0, 0), (0.14f, 0.34f), (0.34f, 0), (0.5f, 0.26f), (0.7f, 0), (0.84f, 0.16f), (1, 0)),
        Scale("eyes", (0, 1, 1), (0.1f, 1.25f, 1.25f), (0.7f, 1.2f, 1.2f), (0.8f, 1.1f, 0.3f), (1.7f, 1.1f, 0.3f), (1.9f, 1, 1)),
        Stretch("bridge", ToAndFro(1.8f, 5, 0.94f, 1.12f)),
        Turn("flag", ToAndFro(2, 10, -18, 20)),
        Scale("smoke", (0, 1), (0.12f, 1.9f), (0.4f, 1.2f), (0.6f, 2.1f), (1.1f, 1.4f), (2, 1)),
        Scale("mouth*", ToAndFro(1.9f, 6, 1.25f, 1.6f)),
        Show("mouth", (0, "open"), (1.9f, null)));

    /// <summary>To leave, with a full deck.</summary>
    private static readonly Clip _asks = new("Asks", 1.5f,
        Call(0, static () => Content.Sound("cargo-toot").PlayOnce()),
        Turn(Whole, ToAndFro(1.2f, 3, -0.8f, 0.8f)),
        Stretch("bridge", (0, 1), (0.1f, 1.1f), (0.28f, 0.96f), (0.45f, 1.12f), (1, 1)),
        Scale("smoke", (0, 1), (0.12f, 1.8f), (0.3f, 1.2f), (0.5f, 2), (1, 1.4f), (1.5f, 1)),
        Turn("flag", ToAndFro(1.5f, 6, -14, 16)),
        Show("mouth", (0, "open"), (1.4f, null)));

    private static readonly Clip _isSad = new("Sad", 1.6f,
        Call(0, static () => Content.Sound("cargo-sad").PlayOnce()),
        Stretch("eyes", (0, 1), (0.2f, 0.8f), (1.3f, 0.8f), (1.6f, 1)),
        Turn("flag", (0, 0), (0.3f, -50), (1.2f, -46), (1.6f, 0)),
        Scale("smoke", (0, 1), (0.25f, 0.4f), (1.2f, 0.4f), (1.6f, 1)),
        Show("mouth", (0, "sad"), (1.5f, null)));

    /// <summary>A finger has touched it.</summary>
    private static readonly Clip _perksUp = new("PerksUp", 0.5f,
        Stretch("bridge", (0, 1), (0.07f, 0.92f), (0.2f, 1.07f), (0.34f, 0.98f), (0.5f, 1)),
        Scale("eyes", (0, 1), (0.1f, 1.14f), (0.4f, 1.1f), (0.5f, 1)),
        Turn("flag", ToAndFro(0.5f, 2, 0, 16)));

    public static SceneObject Make(Hook hook, SpeechBubble bubble)
    {
        var picture = Content.Figure("cargo-ship");
        var animator = picture.Add(new Animator(AnimatorMachine.Reactions(new(_floats.Name, _floats),
            new(_perksUp.Name, _perksUp), new(_says.Name, _says), new(_laughs.Name, _laughs), new(_isSad.Name, _isSad),
            new(_isOverjoyed.Name, _isOverjoyed), new(_asks.Name, _asks))));
        picture.Add(new SortingGroup());
        picture.Add(new Tickles { _sound = Content.Sound("hull-knock"), _answer = () => animator.Set(_perksUp.Name) });
        picture.Add(new GazeAt { _target = hook.BlockPosition, _eyes = [EyeOf(picture, "left"), EyeOf(picture, "right")] });
        var container = new ShipContainer
        {
            _hook = hook,
            _speechBubble = bubble,
            _animator = animator,
            _xPositionOffset = 8,
            _sailAwayDuration = 5,
            _cargoDeck = new CargoDeck { _hook = hook, _firstColumn = DeckLeft + BlockStack.Side / 2 + 0.03f },
        };
        hook.shipContainer = container;
        container._onSailIn.Add(static () => Content.Sound("cargo-backs").PlayOnce());
        // From the deck up, bridge included: whatever hangs there is over the ship.
        var ship = new SceneObject("Ship", picture, container, container._cargoDeck,
            new BoxCollider
            {
                Size = (DeckRight - BridgeLeft, Sky - DeckHeight),
                Offset = ((BridgeLeft + DeckRight) / 2, (DeckHeight + Sky) / 2),
                IsTrigger = true,
            })
        { Layer = Layers.Draggables };
        ship.Transform.LocalPosition = _quay;
        ship.Add(Deck, at: ((DeckLeft + DeckRight) / 2, DeckHeight + 0.6f));
        ship.Add(Hull, at: (0.3f, 0.5f), new ShipSwipe { _ship = container },
            new BoxCollider { Size = (5.4f, 1.5f), Offset = (-0.3f, 0), IsTrigger = true }).Layer = Layers.Draggables;
        // Its own, for a body also hears of what its parts meet.
        var hold = ship.Add("Hold", new Body { Kind = BodyKind.Kinematic });
        AddPlatform(hold, (DeckLeft, 0.3f), (DeckLeft, DeckHeight), (2.05f, DeckHeight), (2.05f, 0.3f));
        AddPlatform(hold, (-1.75f, 0.3f), (-1.75f, 2.4f), (DeckLeft, 2.4f), (DeckLeft, 0.3f));
        AddPlatform(hold, (2.05f, 0.3f), (2.05f, 1.8f), (2.55f, 1.9f), (2.8f, 1.7f), (2.5f, 0.3f));
        var confetti = ship.Add("Confetti", at: (0, DeckHeight), Confetti(40)).Get<ParticleEmitter>()!;
        var feast = ship.Add("Feast", at: (0, DeckHeight), Confetti(110)).Get<ParticleEmitter>()!;
        container._onWishGranted.Add(block =>
        {
            confetti.Play();
            ship.BurstStars(block.Transform.Position);
            hook._craneHero.PlayAnimation(CraneHero.CheerTag);
        });
        container._onSailOut.Add(() =>
        {
            (container.HasWish ? feast : confetti).Play();
            if (container.HasWish)
                Content.Sound("fanfare-a").PlayOnce();
            hook._craneHero.PlayAnimation(CraneHero.CheerTag);
            foreach (var block in ship.GetAllBelow<CraneBlock>())
                ship.BurstStars(block.Transform.Position);
        });
        return ship;
    }

    private static ParticleEmitter Confetti(int count) => new()
    {
        Sprites = [Content.Art("confetti")],
        Order = 3,
        Shape = new ConeShape { Opening = 70, Width = 3 },
        PlaysAtOnce = false,
        Loops = false,
        Duration = 0.2f,
        Burst = count,
        Life = (1.4f, 2.4f),
        Speed = (4, 8),
        Size = (0.9f, 1.8f),
        Turn = (0, 360),
        Spin = (-400, 400),
        Force = (0, -6),
        StartColor = Bursts.Motley,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };

    /// <summary>On which blocks lie, or against which they lean.</summary>
    private static void AddPlatform(SceneObject hold, params Vector2[] outline) =>
        hold.Add(ConstantsBoat.cranGamePlatform, new PolygonCollider { Points = outline, Friction = 0.8f });

    private static Eye EyeOf(SceneObject figure, string side)
    {
        var pupil = figure.Get<Figure>()!.Part($"pupil-{side}");
        var socket = pupil.Parent!.Add($"Socket {side}", at: pupil.Transform.LocalPosition);
        pupil.SetParent(socket, Keep.Local);
        pupil.Transform.LocalPosition = Vector3.Zero;
        return new Eye(socket.Transform, pupil.Transform, EyeRoom);
    }
}
