using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A palm on a tiny islet. A boat that is lifted into its crown hangs there like a fish on a rod until it is let go.</summary>
internal static class SlingPalm
{
    /// <summary>
    /// How far ahead boats come down, at least and at most: the farther, the lighter they are and the more the palm was drawn.
    /// </summary>
    public static readonly Vector2 Landing = (13, 44);

    private const string Laughs = "laughs";
    private const string Gapes = "gapes";
    private const string Peeps = "peeps";

    // From the middle of the islet, on the water line.
    private static readonly Vector2 _foot = (0, 1.04f);
    private static readonly Vector2 _bend = (0.1f, 3.2f);
    private static readonly Vector2 _top = (1.2f, 2.5f);
    private static readonly Vector2 _crownAboveTop = (0, 2.65f);

    // Where a boat is caught: above all that sail by.
    private static readonly Vector2 _catch = (1.2f, 3.6f);
    private static readonly Vector2 _reach = (3, 2.4f);

    /// <summary>The room in which a finger can draw the top.</summary>
    private static readonly Rect _play = Rect.Around(_top, (6.4f, 4.4f));

    // Where it feels a finger.
    private static readonly Vector2 _crownArea = (4, 2.2f);
    private static readonly Vector2 _barkArea = (1.4f, 3.2f);

    /// <summary>Degrees by which the trunk leans while nobody draws it.</summary>
    private const float Lean = -16;

    /// <summary>Units a second that a tap gives to the top.</summary>
    private const float Shake = 9;

    /// <summary>The top creaks as it is drawn out of the middle of this room.</summary>
    private const float Slack = 1;

    private static readonly Clip _sways = new("sways", 6,
        Turn("leaves-left", ToAndFro(6, 3, -3, 4)), Turn("leaves-right", ToAndFro(6, 3, 4, -3)),
        Turn("coconut", ToAndFro(6, 2, -3, 3)), Scale("eyes", Blinks.At(1.4f, 4.3f)))
    { Loops = true, StaggersStart = true };

    private static readonly Clip _laughs = new(Laughs, 1.4f,
        Turn("leaves-left", ToAndFro(1.4f, 5, 0, 14)), Turn("leaves-right", ToAndFro(1.4f, 5, 0, -14)),
        Turn("coconut", ToAndFro(1.4f, 4, -14, 14)), Show("mouth", (0, "open"), (1.3f, null)));

    private static readonly Clip _gapes = new(Gapes, 0.8f,
        Turn("leaves-left", (0, 0), (0.2f, 16), (0.8f, 10)), Turn("leaves-right", (0, 0), (0.2f, -16), (0.8f, -10)),
        Scale("eyes", (0, 1, 1), (0.15f, 1.25f, 1.3f), (0.8f, 1.2f, 1.2f)), Show("mouth", (0, "open"), (0.75f, null)));

    private static readonly AnimatorMachine _crownMoves = AnimatorMachine.Reactions(
        new MachineState(_sways.Name, _sways), new MachineState(Laughs, _laughs), new MachineState(Gapes, _gapes));

    private static readonly AnimatorMachine _isletMoves = AnimatorMachine.Reactions(
        new MachineState("hides", new Clip("hides", 7,
            Scale("crab", (0, 1, 0), (2, 1, 0), (2.4f, 1, 1), (4.6f, 1, 1), (4.9f, 1, 0), (7, 1, 0)),
            Scale("crab-eyes", Blinks.At(3, 3.9f)))
        { Loops = true, StaggersStart = true }),
        new MachineState(Peeps, new Clip(Peeps, 1.6f,
            Scale("crab", (0, 1, 0.2f), (0.12f, 0.9f, 1.25f), (0.3f, 1, 1), (1.3f, 1, 1), (1.6f, 1, 0)),
            Turn("crab", ToAndFro(1.2f, 4, -10, 10)),
            Scale("crab-eyes", Blinks.At(0.7f)))));

    /// <summary>The chest hops, and its coins fly up and fall back.</summary>
    private static readonly Clip _glitters = new("glitters", 1.1f,
        Stretch(Whole, (0, 1), (0.1f, 0.8f), (0.28f, 1.14f), (0.5f, 0.94f), (0.75f, 1)),
        Lift("coins", (0, 0), (0.1f, -0.06f), (0.4f, 0.42f), (0.7f, 0), (0.82f, 0.1f), (0.95f, 0)),
        Turn("coins", ToAndFro(0.9f, 2, -10, 10)));

    public static Template AsTemplate() => new("Palm", Make);

    private static SceneObject Make()
    {
        var palm = Slings.Make("Palm", width: 7);
        var islet = palm.Add(Anchored.Picture("palm-islet", 1, _isletMoves), at: _foot + (0, 0.06f));
        islet.WithTouchReaction(Peeps, "crab-clack");
        islet.Get<Figure>()!.Part("chest").WithTouchReaction(_glitters, "sparkle");
        var crown = Anchored.Picture("palm-crown", 1, _crownMoves, SeaSortingOrders.BeforeBoats);
        crown.Add(new BoxCollider { Size = _crownArea, IsTrigger = true });
        palm.Add(crown);
        var bend = palm.Add("Bend", at: _bend).Transform;
        // So light that a finger can draw it.
        var top = palm.Add("Top", at: _top, new Body { Mass = 0.07f, Inertia = 0.07f, GravityFactor = 0 },
            new SpringJoint { Distance = 0 }, new FixedJoint { Enabled = false });
        AddTrunk(palm, top.Transform, crown.Transform, bend);
        var leaves = Leaves();
        top.Add("Leaves", at: _crownAboveTop, leaves);
        AddCatch(palm, top, crown.Get<Animator>()!, leaves);
        crown.Add(Laughing());
        palm.Add("Bark", at: (_foot + _top + _crownAboveTop) / 2, new BoxCollider { Size = _barkArea, IsTrigger = true }, Laughing())
            .Transform.Angle = Lean;
        return palm;

        TouchReaction Laughing() => new()
        {
            _reaction = () =>
            {
                crown.Get<Animator>()!.PlayFrom(Laughs, 0, blend: 0.06f);
                top.Get<Body>()!.Velocity += (Chance.Half() ? Shake : -Shake, 0);
                leaves.Play();
            },
            _sound = Content.Sound("palm-giggle"),
        };
    }

    private static void AddTrunk(SceneObject palm, Transform top, Transform crown, Transform bend)
    {
        palm.Add("Trunk", at: _foot,
            new LineRenderer
            {
                Sprite = Content.Art("palm-trunk"),
                Width = 0.64f,
                Widths = Curve.Line((0, 1), (1, 0.72f)),
                Order = SeaSortingOrders.Floats - 1,
            },
            new BendingTrunk { _top = top, _crown = crown, _bend = bend, _crownAboveTop = _crownAboveTop });
        crown.SceneObject.Add(new CatapultPalmLookAt { _target = bend });
        crown.Get<Figure>()!.Part("sling").Add(new CatapultPalmLookAt { _target = top });
    }

    private static void AddCatch(SceneObject palm, SceneObject top, Animator crown, ParticleEmitter leaves)
    {
        var controller = new CatapultPalmController
        {
            _topPointObject = top,
            _point4Transform = palm.Add("Aim", at: _top with { Y = 0 }).Transform,
            _wideRect = _play,
            _stretchSoundRect = Rect.Around(_top, (Slack, _play.Height)),
            _leavesParticleSystem = leaves,
            _sound = new SoundWithSource { _clips = [Content.Sound("palm-boing"), Content.Sound("palm-creak")] },
        };
        controller._stretchEvent.Add(() => crown.Set(Gapes));
        controller._onThrow.Add(() => crown.Set(Laughs));
        controller._onThrow.Add(static () => Hero.instance?.Cheer());
        palm.Add("Catch", at: _catch,
            new SoundSource(), controller._sound, new BoxCollider { Size = _reach, IsTrigger = true }, controller);
    }

    private static ParticleEmitter Leaves() => new()
    {
        Sprites = [Content.Art("palm-leaf")],
        Order = SeaSortingOrders.BeforeBoats + 1,
        Shape = new RoundShape { Size = (3, 1) },
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = 9,
        Life = (1.2f, 2.2f),
        Speed = (0.5f, 2.5f),
        Size = (0.6f, 1.1f),
        Turn = (0, 360),
        Spin = (-200, 200),
        Force = (0, -3),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.75f, 1), (1, 0)] },
    };
}
