using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The raccoon's rod, its line and its hook. Places are seen from the middle of the island's water line.</summary>
internal static class FishingGear
{
    /// <summary>Where the rod is held.</summary>
    public static readonly Vector2 Grip = (2.55f, 2.35f);

    /// <summary>It leans on the jetty's last post.</summary>
    public static readonly Vector2 IdleGrip = (2.62f, 1.98f);

    /// <summary>Where the hook hangs while nobody fishes.</summary>
    private static readonly Vector2 _rest = (5.25f, 2.9f);

    /// <summary>The tip of the rod, from its grip.</summary>
    private static readonly Vector2 _tip = (2.64f, 1.85f);

    /// <summary>The room of a finger that leads the hook, from the tip of the rod.</summary>
    private static readonly Boundary _room = new(minXY: (-8.2f, -9.2f), maxXY: (9, -0.7f));

    /// <summary>The way of a prize to the boat, from where the hook rests.</summary>
    private static readonly Vector2[] _wayToBoat = [(2.6f, -1), (5.6f, -1.15f)];

    // Behind the raccoon's paw, and before all that swims.
    private const int RodOrder = SeaSortingOrders.IslandFriends - 1;
    private const int HookOrder = ObjectDrag.HeldOrder;
    private const float LineWidth = 0.05f;

    private const float TouchRadius = 0.95f;
    private const float CatchRadius = 0.55f;

    // The wave that the hook raises.
    private const float WaveWidth = 1;
    private const float WaveSpeed = 2.5f;

    // The line under the jetty, on which catches hang.
    private const int PegCount = 5;
    private const float PegDistance = 1.2f;
    private const float CatchBelowPeg = 0.46f;
    private const float Slack = 0.12f;

    /// <summary>The right end of the line under the jetty. The left one is as far away.</summary>
    private static readonly Vector2 _stringerEnd = (2.95f, 1.1f);

    /// <summary>What rings as one more hangs there, in semitones.</summary>
    private static readonly int[] _scale = [0, 2, 4, 7, 12];

    private static readonly Color _lineColor = Color.Parse("#fff6e3");

    public static FishingDraggableHook MakeHook()
    {
        var picture = Content.Figure("fishing-hook");
        var catchPlace = picture.Get<Figure>()!.Part("catch");
        var body = new Body { Kind = BodyKind.Kinematic, GravityFactor = 0 };
        var reel = new SoundSource { Clip = Content.Sound("fishing-reel"), Loops = true, Volume = 0.6f };
        var trigger = new CircleCollider { Radius = CatchRadius, IsTrigger = true, Enabled = false };
        var hook = new FishingDraggableHook
        {
            hookTrigger = trigger,
            rigid = body,
            _picture = picture.Get<Figure>()!,
            _hookBasePoint = picture.Transform,
            _hookRotationSpeed = 7,
            _maxMoveDuration = 1.4f,
            _boundary = _room,
            _dropWaypointsOffset = _wayToBoat,
            _source = reel,
            sound = new Sound
            {
                clip = Content.Sound("fishing-home"),
                clips = [Content.Sound("fishing-splash-a"), Content.Sound("fishing-splash-b")],
            },
        };
        var root = new SceneObject("Hook", picture, body, reel, hook.sound, hook,
            new SortingGroup { Order = HookOrder },
            new CircleCollider { Radius = TouchRadius, Offset = (0, -0.5f), IsTrigger = true })
        { Layer = Layers.Draggables };
        root.Add(ConstantsBoat.fishingHookTrigger, at: catchPlace.Transform.LocalPosition, trigger);
        root.Transform.LocalPosition = _rest;
        hook._onThrow.Add(static () => Content.Sound("swish").PlayOnce(volume: 0.6f));
        hook._onCatch.Add(static () => Content.Sound("fishing-bite").PlayOnce());
        hook._onSplash.Add(() => BoatFloat.instance?.water.Wave(root.Transform.Position, WaveWidth, WaveSpeed));
        return hook;
    }

    public static FishingRod MakeRod(FishingDraggableHook hook, FishingHero raccoon)
    {
        var (picture, tip) = DrawRod();
        var rod = new FishingRod { _fishingHero = raccoon };
        picture.Add(new RodSpring { _hook = hook, _tip = tip.Transform, _reel = picture.Get<Figure>()!.Part("reel").Transform });
        tip.Add("Line", new LineRenderer { Width = LineWidth, Color = _lineColor, Order = HookOrder },
            new IslandRope { target = hook._hookBasePoint, _offset = 0 });
        _ = new SceneObject("Rod", picture, rod);
        hook._rodBasePoint = tip.Transform;
        return rod;
    }

    /// <summary>The line under the jetty, with a peg for each catch of a round.</summary>
    public static Stringer MakeStringer()
    {
        var line = new SceneObject("Stringer");
        line.Add("Line", new LineRenderer
        {
            Width = LineWidth,
            Color = _lineColor,
            Order = SeaSortingOrders.IslandProps,
            Material = DayLight.Islands,
            Points =
            [
                .. Enumerable.Range(0, 25).Select(i => Calc.Lerp(-_stringerEnd.X, _stringerEnd.X, i / 24f)).Select(x => (Vector3)Sag(x)),
            ],
        });
        var pegs = new Transform[PegCount];
        for (var i = 0; i < PegCount; i++)
        {
            var at = Sag((i - (PegCount - 1) / 2f) * PegDistance);
            pegs[i] = line.Add("Catch", at: at - (0, CatchBelowPeg)).Transform;
            line.Add("Peg", at: at, new SpriteRenderer { Sprite = Content.Art("catch-peg"), Order = SeaSortingOrders.IslandProps + 1 });
        }
        var stringer = new Stringer { _pegs = pegs };
        line.LitAsIsland().Add(stringer);
        stringer._onHang.Add(static count => Content.Sound("fishing-peg").PlayOnce(pitch: Semitones.ToPitch(_scale[count - 1])));
        stringer._onCelebration.Add(static () => Content.Sound("fishing-feast").PlayOnce());
        stringer._onDive.Add(static at =>
        {
            Content.Sound("fishing-splash-a").PlayOnce(volume: 0.6f);
            BoatFloat.instance?.water.Wave(at, WaveWidth, WaveSpeed);
        });
        return stringer;

        static Vector2 Sag(float x) => (x, _stringerEnd.Y - Slack * (1 - x * x / (_stringerEnd.X * _stringerEnd.X)));
    }

    /// <summary>It waits on the jetty while the island is closed.</summary>
    public static SceneObject MakeIdleRod()
    {
        var (rod, tip) = DrawRod();
        var length = Grip.Y + _tip.Y - _rest.Y;
        tip.Add("Line", new LineRenderer { Width = LineWidth, Color = _lineColor, Order = RodOrder, Points = [default, (0, -length)] });
        tip.Add(Content.Figure("fishing-hook"), at: (0, -length)).Add(new SortingGroup { Order = RodOrder });
        return rod.LitAsIsland();
    }

    /// <summary>A fish at the hook.</summary>
    public static SceneObject MakeLandmark()
    {
        var landmark = new SceneObject("Catch");
        landmark.Add(Content.Figure("fishing-hook"));
        landmark.Add(Content.Figure("catch-clockwork", scale: 1.2f), at: (0, -1.45f));
        return landmark;
    }

    private static (SceneObject Rod, SceneObject Tip) DrawRod()
    {
        var rod = Content.Figure("fishing-rod");
        rod.Add(new SortingGroup { Order = RodOrder });
        return (rod, rod.Add("Tip", at: _tip));
    }
}
