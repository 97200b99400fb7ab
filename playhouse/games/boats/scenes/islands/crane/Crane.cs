using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>The trolley on the crane's beam, the rope, and the magnet that hangs on it. Places are the island's.</summary>
internal static class Crane
{
    public const int HookOrder = 5;
    private const int RopeOrder = 4;

    private const float BeamHeight = 7.5f;
    private const float WheelRadius = 0.15f;

    private static readonly string[] _wheels = ["wheel-left", "wheel-right"];

    /// <summary>Where the hook hangs until the child touches it. It rests two units higher.</summary>
    private static readonly Vector2 _hook = (2.9f, 4.4f);

    /// <summary>Where the rope begins, seen from the trolley's middle.</summary>
    private static readonly Vector2 _ropeStart = (0, -0.26f);

    // Places seen from the end of the rope.
    private static readonly Vector2 _block = (0, -1.7f);
    private static readonly Vector2 _magnet = (0, -0.95f);

    public static SceneObject Make()
    {
        var motor = new SoundSource { Volume = 0.5f };
        var hook = MakeHook(motor);
        var trolley = MakeTrolley(motor, hook);
        return new SceneObject("Crane", motor, trolley, hook.SceneObject);
    }

    /// <summary>The magnet with a block.</summary>
    public static SceneObject MakeLandmark()
    {
        var magnet = Content.Figure("crane-hook");
        magnet.Add("Block", at: (0, -1.5f), new SpriteRenderer { Sprite = Content.Art("box-star") });
        return magnet;
    }

    private static Hook MakeHook(SoundSource motor)
    {
        var face = Content.Figure("crane-hook");
        face.Add(new SortingGroup { Order = HookOrder });
        var hook = new Hook
        {
            _source = motor,
            _clip = Content.Sound("crane-motor"),
            _blockPosition = face.Add("Block", at: _block).Transform,
            _boundary = new() { minX = -3.8f, maxX = 4.55f, minY = -3.3f, maxY = 0.2f },
            _hookBaseMinX = -3.8f,
        };
        var root = new SceneObject("Crane's hook", hook,
            // A finger may take it by its magnet and by its block.
            new BoxCollider { Size = (1.6f, 2.6f), Offset = (0, -1.2f), IsTrigger = true })
        { Layer = Layers.Draggables };
        root.Transform.LocalPosition = _hook;
        root.Add(face).Add(new HookFace { _hook = hook, _glow = face.Get<Figure>()!.Part("glow") });
        root.Add(ConstantsBoat.cranGameHook, at: _magnet, new BoxCollider { Size = (0.9f, 0.24f), IsTrigger = true });
        return hook;
    }

    private static SceneObject MakeTrolley(SoundSource motor, Hook hook)
    {
        var trolley = Content.Figure("crane-trolley");
        trolley.Transform.LocalPosition = (_hook.X, BeamHeight);
        trolley.Layer = Layers.Draggables;
        trolley.Add(new SortingGroup { Order = HookOrder });
        foreach (var wheel in _wheels)
            trolley.Get<Figure>()!.Part(wheel).Add(new RollingWheel { _radius = WheelRadius });
        trolley.Add(new BoxCollider { Size = (1.6f, 1.2f), IsTrigger = true });
        hook._hookBase = trolley.Add(new HookBase { _hook = hook, _source = motor, _clip = hook._clip });
        trolley.Add("Rope", at: _ropeStart, new LineRenderer { Width = 0.08f, Color = Color.Parse("#7f5028"), Order = RopeOrder },
            new IslandRope { target = hook.SceneObject.Transform, _count = 2, _offset = 0 });
        return trolley;
    }
}
