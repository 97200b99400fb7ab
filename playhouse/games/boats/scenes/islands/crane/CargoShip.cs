using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The ship at the quay: its picture, its deck and its feasts. Places are the ship's.</summary>
internal static class CargoShip
{
    /// <summary>The name of the object at the middle of its deck.</summary>
    public const string Deck = "Deck";

    /// <summary>The name of its hull, which is swiped below its face.</summary>
    public const string Hull = "Hull";

    /// <summary>Higher than the hook ever is.</summary>
    private const float Sky = 7.2f;

    private const float DeckHeight = 1.27f;
    private const float BridgeLeft = -2.4f;
    private const float DeckLeft = -1.5f;
    private const float DeckRight = 2;

    /// <summary>The middle of its water line.</summary>
    private static readonly Vector2 _quay = (6, 0);

    public static SceneObject Make(Hook hook, SpeechBubble bubble)
    {
        var picture = Content.Figure("cargo-ship");
        var animator = picture.Add(new Animator(CargoShipAnimations.Machine));
        picture.Add(new SortingGroup());
        picture.Add(new TouchReaction
        {
            _sound = Content.Sound("hull-knock"),
            _reaction = () => animator.Set(CargoShipAnimations.PerksUp),
        });
        picture.Add(new TargetEyeTracker { _target = hook.BlockPosition, _eyes = IslandFriend.EyesOf(picture) });
        var container = new ShipContainer
        {
            _hook = hook,
            _speechBubble = bubble,
            _animator = animator,
            _cargoDeck = new CargoDeck { _hook = hook, _firstColumn = DeckLeft + BlockStack.Side / 2 + 0.03f },
        };
        hook.shipContainer = container;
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
        AddHold(ship);
        AddFeasts(container);
        container._onSailIn.Add(ship.Add(new ShipLivery { _picture = picture.Get<Figure>()! }).Next);
        return ship;
    }

    /// <summary>What blocks lie on, between the bridge and the bow. Loose things fall past it, and drift away from the hull.</summary>
    private static void AddHold(SceneObject ship)
    {
        // A body of its own: the ship's would also hear of what its parts meet.
        var body = new Body { Kind = BodyKind.Kinematic };
        var hold = ship.Add("Hold", body, new OcclusionNudge { _boat = body },
            new BoxCollider { Size = (5.6f, 2.4f), Offset = (0, 0.3f), IsTrigger = true });
        AddPlatform(hold, (DeckLeft, 0.3f), (DeckLeft, DeckHeight), (2.05f, DeckHeight), (2.05f, 0.3f));
        AddPlatform(hold, (-1.75f, 0.3f), (-1.75f, 2.4f), (DeckLeft, 2.4f), (DeckLeft, 0.3f));
        AddPlatform(hold, (2.05f, 0.3f), (2.05f, 1.8f), (2.55f, 1.9f), (2.8f, 1.7f), (2.5f, 0.3f));
    }

    private static void AddPlatform(SceneObject hold, params Vector2[] outline) =>
        hold.Add(ConstantsBoat.cranGamePlatform, new PolygonCollider { Points = outline, Friction = 0.8f }).Layer = Layers.Draggables;

    /// <summary>A small one for each wish, and for a load without it; a large one for a load with it.</summary>
    private static void AddFeasts(ShipContainer container)
    {
        var ship = container.SceneObject;
        var confetti = ship.Add("Confetti", at: (0, DeckHeight), Confetti(40)).Get<ParticleEmitter>()!;
        var feast = ship.Add("Feast", at: (0, DeckHeight), Confetti(110)).Get<ParticleEmitter>()!;
        container._onWishGranted.Add(block =>
        {
            confetti.Play();
            ship.BurstStars(block.Transform.Position);
            container._hook._craneHero.PlayAnimation(CraneHero.CheerTag);
        });
        container._onSailOut.Add(() =>
        {
            (container.IsWishOnBoard ? feast : confetti).Play();
            if (container.IsWishOnBoard)
                Content.Sound("fanfare-a").PlayOnce();
            container._hook._craneHero.PlayAnimation(CraneHero.CheerTag);
            foreach (var block in ship.GetAllBelow<CraneBlock>())
                ship.BurstStars(block.Transform.Position);
        });
        container._onSailIn.Add(static () => Content.Sound("cargo-backs").PlayOnce());
    }

    private static ParticleEmitter Confetti(int count) => new()
    {
        Sprites = [Content.Art("confetti")],
        Order = 3,
        Shape = new ConeShape { Opening = 70, Width = 3 },
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.2f,
        Burst = count,
        Life = (1.4f, 2.4f),
        Speed = (4, 8),
        Size = (0.9f, 1.8f),
        Turn = (0, 360),
        Spin = (-400, 400),
        Force = (0, -6),
        StartColor = Bursts.RandomPartyColors,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };
}
