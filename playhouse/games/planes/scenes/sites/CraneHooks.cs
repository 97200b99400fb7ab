namespace Playhouse.Games.Planes;

/// <summary>The crane's hooks, with ropes that hang down from behind its beam.</summary>
internal static class CraneHooks
{
    /// <summary>From the bow of a hook down to the middle of what hangs on it.</summary>
    private const float Hang = 1.55f;

    // Heights of the bow: before the child, and above the picture with whatever hangs on it.
    private const float Down = 3.85f;
    private const float Up = 8.6f;

    /// <summary>From the bow up to where the rope is fixed to the hook.</summary>
    private const float Eye = 0.96f;

    /// <summary>From the bow up to the point on the rope about which the hook swings.</summary>
    private const float Pivot = 2;

    private const int Order = 40;

    // In seconds: they come one after the other.
    private const float FirstAscent = 0.4f;
    private const float Apart = 0.25f;

    private const string Swing = "Swing";

    /// <summary>Clear of the middle, where the bridges are high.</summary>
    private static readonly float[] _places = [-6, -3.1f, 3.9f];

    private static readonly Clip _sways = SkyClipBuilder.Rest(4.2f, SkyClipBuilder.Sways(Swing, 4.2f, 2.2f));

    public static List<HookController> AddTo(SceneObject hooks, Animator badger)
    {
        List<HookController> all = [];
        foreach (var (i, x) in _places.Index())
            all.Add(AddTo(hooks, x, badger, FirstAscent + i * Apart));
        return all;
    }

    /// <summary>Two ropes from behind a part up to the hook.</summary>
    /// <param name="size">Of the part.</param>
    public static SceneObject MakeSling(Vector2 size)
    {
        var sling = new SceneObject("Sling");
        var bow = new Vector2(0, Hang / BridgePartVisual.HungScale);
        foreach (var side in (int[])[-1, 1])
        {
            var end = new Vector2(side * size.X * 0.3f, size.Y * 0.12f);
            var way = bow - end;
            var rope = sling.Add("Rope", at: end, MakeRope(way.Length));
            rope.Transform.Angle = MathF.Atan2(way.Y, way.X) * Calc.ToDegrees - 90;
        }
        return sling;
    }

    private static HookController AddTo(SceneObject hooks, float x, Animator badger, float ascent)
    {
        var middle = new SceneObject("Middle",
            new Body { Kind = BodyKind.Kinematic },
            new ClipPlayer { First = _sways });
        middle.Transform.LocalPosition = (0, Up);
        var swing = middle.Add(Swing, at: (0, Pivot));
        swing.Add("Rope", at: (0, Eye - Pivot), MakeRope(12));
        swing.Add("Hook", at: (0, -Pivot), new SpriteRenderer { Sprite = Content.Art("bridge-hook") });
        var hook = new HookController
        {
            _midPoint = middle.Transform,
            _partHingePlace = swing.Add("Hinge place", at: (0, -Pivot - Hang)).Transform,
            _minYOffset = Down,
            _maxYOffset = Up,
            _ascendDuration = ascent,
        };
        hook._stateChanged.Add(state =>
        {
            if (state != HookController.HookState.Descending)
                return;
            Content.Sound("crane-lowers").PlayOnce();
            badger.Set(BridgeFriends.Works);
        });
        hooks.Add("Hook", at: (x, 0), hook, new SortingGroup { Order = Order }, middle);
        return hook;
    }

    private static SpriteRenderer MakeRope(float length) =>
        new() { Sprite = Content.Art("bridge-rope"), Mode = SpriteMode.Tiled, Size = (0.16f, length) };
}
