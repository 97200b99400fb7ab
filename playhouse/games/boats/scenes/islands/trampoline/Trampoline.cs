using Playhouse.Gameplay;
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The trampoline with its jumper and all that a finger does to him.</summary>
internal static class Trampoline
{
    /// <summary>He lies over the rear half of the cloth and behind the front one, as all who jump do.</summary>
    public const int JumperOrder = 4;

    private const int BackOrder = 0;
    private const int RearClothOrder = 1;
    private const int CreaseOrder = 2;
    private const int FrontClothOrder = 5;
    private const int FrontOrder = 6;
    private const int SparksOrder = 8;

    /// <summary>The middle of the cloth at rest, in the world.</summary>
    private const float ClothHeight = 0.2f;

    /// <summary>The scale of the raccoon's drawing.</summary>
    private const float JumperSize = 0.38f;

    /// <summary>How far his feet are below the middle of his drawing.</summary>
    private const float FeetBelow = 3.36f * JumperSize;

    /// <summary>He falls into the picture from above, and on his way he wakes the star left of the highest.</summary>
    private static readonly Vector2 _start = (-3, 10);

    /// <summary>How far he reaches in the air, to either side.</summary>
    private const float Reach = 3;

    /// <summary>How deep his feet go below the cloth at rest, at the most.</summary>
    private const float Depth = 1.1f;

    /// <summary>The width of the hole over which the cloth is stretched.</summary>
    private const float RimToRim = 3.9f;

    // The air that answers taps, to either side: beside the tent, and over it.
    private const float Narrow = 3;
    private const float Wide = 6;
    private const float OverTent = 3.9f;

    // Over the boat it goes on to the edge of the picture, around the sun.
    private const float Far = 12.8f;
    private const float UnderSun = 5;
    private const float BesideSun = 10.2f;
    private const float UnderButton = 6.2f;

    /// <summary>Where a finger takes him, and with what he hits stars.</summary>
    private static readonly Vector2 _grip = (1.75f, 2.6f);

    /// <summary>The scale of the star on the button that opens the island.</summary>
    private const float SignStarSize = 2;

    private static readonly Curve _crease = Curve.Through((0, 0.2f), (0.5f, 1), (1, 0.2f));

    /// <summary>The middle of the cloth, from the trampoline.</summary>
    public static Vector2 Cloth => (0, ClothHeight);

    /// <summary>It stands at height 0 of the world, on an open island.</summary>
    /// <param name="top">The upper edge of the picture, in the world.</param>
    /// <param name="pieces">Rest while the island is closed.</param>
    public static SceneObject Make(float top, out Component[] pieces)
    {
        var root = new SceneObject("Trampoline", new SortingGroup { Order = SeaSortingOrders.IslandProps });
        var cloth = AddCloth(root);
        root.Add(Content.Figure("trampoline-back"), at: Cloth).Add(new SortingGroup { Order = BackOrder });
        AddHalf(root, cloth, isFront: false);
        var creases = AddCreases(root, cloth);
        AddHalf(root, cloth, isFront: true);
        root.Add(Content.Figure("trampoline-front"), at: Cloth).Add(new SortingGroup { Order = FrontOrder });
        var controller = AddGame(root, cloth, top);
        pieces = [cloth.Get<Body>()!, creases, AddAir(root, controller, top), AddFloor(root, controller)];
        return root;
    }

    /// <summary>The trampoline with a star over it, as on a sign.</summary>
    public static SceneObject MakeLandmark()
    {
        var picture = new SceneObject("Trampoline");
        picture.Add(Content.Figure("trampoline-back"), at: Cloth);
        picture.Add("Cloth", at: Cloth, new SpriteRenderer { Sprite = Content.Art("trampoline-cloth") });
        picture.Add(Content.Figure("trampoline-front"), at: Cloth);
        picture.Add(Content.Figure("trampoline-star", SignStarSize), at: (0, ClothHeight + 2.4f));
        return picture;
    }

    private static TrampolineController AddGame(SceneObject root, SceneObject cloth, float top)
    {
        var jumper = new TrampolineHeroController
        {
            _heroPosition = root.Add("Start", at: _start).Transform,
            _heroes = [.. HeroTemplates.OnIslands(JumperStateMachine.Machine, JumperSize)
                .Select(static hero => new TramplineHero(new Template("Jumper", () => MakeJumper(hero.Template)), hero.World))],
            _landingOffset = 1.6f,
            _maxDragForceDistance = 0.85f,
        };
        var controller = new TrampolineController
        {
            _heroController = jumper,
            _heroOffsetY = FeetBelow,
            _trampolineMiddlePoint = root.Add("Rest", at: Cloth).Transform,
            _trampolineFixedJoint = cloth.Get<FixedJoint>()!,
            _trampolineSafeArea = Rect.Between((-Reach, ClothHeight - Depth), (Reach, top - FeetBelow)),
            _clothHalfWidth = RimToRim / 2,
        };
        jumper._trampolineController = controller;
        root.Add(new Sound { clips = [.. Enumerable.Range(1, 8).Select(static i => Content.Sound($"trampoline-{i}"))] });
        root.Add(controller);
        root.Add(jumper);
        return controller;
    }

    /// <summary>His body doesn't turn with him in a somersault.</summary>
    private static SceneObject MakeJumper(Template raccoon)
    {
        var jumper = new SceneObject("Jumper",
            new SortingGroup { Order = JumperOrder },
            new Body { Mass = 9.4f, GravityFactor = 6, Frozen = BodyAxes.Rotation },
            new BoxCollider { Size = _grip, IsTrigger = true },
            new TargetJoint { Enabled = false, Frequency = 9, MaxForce = 100000 })
        { Layer = Layers.Draggables };
        jumper.Add(raccoon.MakeAsleep());
        return jumper;
    }

    /// <summary>The point that he presses: a stiff spring holds it up, a soft one in the middle.</summary>
    private static SceneObject AddCloth(SceneObject root)
    {
        // So far up that the spring hardly pulls aside.
        var hook = root.Add("Hook", at: (0, ClothHeight + 20), new Body { Kind = BodyKind.Static });
        return root.Add("Cloth", at: Cloth,
            new Body { Mass = 2.5f, GravityFactor = 0, Frozen = BodyAxes.Rotation },
            new SpringJoint { Connected = hook.Get<Body>(), Frequency = 8, Damping = 0.12f },
            new TargetJoint { Frequency = 1.6f, Damping = 1 },
            new FixedJoint { Enabled = false });
    }

    private static void AddHalf(SceneObject root, SceneObject cloth, bool isFront) =>
        root.Add(isFront ? "Front of the cloth" : "Rear of the cloth", at: Cloth,
            new MeshRenderer { Order = isFront ? FrontClothOrder : RearClothOrder },
            new TrampolineCloth { _pressed = cloth.Transform, _picture = Content.Art("trampoline-cloth"), _isFront = isFront });

    /// <summary>The cloth as loose things feel it: they bounce on it, and roll off at last, so that they don't hide the jumper.</summary>
    private static Collider AddFloor(SceneObject root, TrampolineController controller)
    {
        var toss = new ClothToss();
        controller._onLand.Add(toss.Toss);
        var floor = new PolygonCollider
        {
            Points = [(-RimToRim / 2, -0.2f), (0, 0.2f), (RimToRim / 2, -0.2f), (RimToRim / 2, -0.5f), (-RimToRim / 2, -0.5f)],
            Bounciness = 0.75f,
        };
        // The boat passes through it, and a finger finds all else before it.
        root.Add("Floor", at: (0, ClothHeight, 0.6f), floor, toss).Layer = Layers.LooseThings;
        return floor;
    }

    private static TrampolineLineShape AddCreases(SceneObject root, SceneObject cloth)
    {
        var (deep, high) = (AddCrease(root, "#2f82c4"), AddCrease(root, "#9ad6f7"));
        var creases = new TrampolineLineShape
        {
            _trampolinePoint = cloth.Transform,
            _hoverPoint = root.Add("Hover", at: Cloth).Transform,
            _middlePoint80 = deep.Middle,
            _lineRenderer80 = deep.LineRenderer,
            _middlePoint20 = high.Middle,
            _lineRenderer20 = high.LineRenderer,
        };
        root.Add(creases);
        return creases;
    }

    /// <summary>A fold from rim to rim, through a point that goes with the cloth.</summary>
    private static (LineRenderer LineRenderer, Transform Middle) AddCrease(SceneObject root, string color)
    {
        var line = new LineRenderer { Width = 0, Widths = _crease, Color = Color.Parse(color), Order = CreaseOrder };
        var crease = root.Add("Crease", at: Cloth, line, new CurvedLineRenderer { isLocal = true });
        crease.Add("Left", at: (-RimToRim / 2, 0), new CurvedLinePoint());
        var middle = crease.Add("Middle", new CurvedLinePoint());
        crease.Add("Right", at: (RimToRim / 2, 0), new CurvedLinePoint());
        return (line, middle.Transform);
    }

    /// <summary>All that is over the cloth; higher up, where nothing else is to be touched, also what is beside it.</summary>
    private static TrampolineInputController AddAir(SceneObject root, TrampolineController controller, float top)
    {
        var sparks = root.Add("Sparks", Sparks()).Get<ParticleEmitter>()!;
        var whistle = root.Add("Whistle", new SoundSource { Clip = Content.Sound("trampoline-tap") }).Get<SoundSource>()!;
        var input = new TrampolineInputController { trampolineController = controller, _sparks = sparks, _whistle = whistle };
        controller._onHold.Add(input.Answer);
        controller._onLand.Add(input.Catch);
        var air = root.Add("Air", at: (0, 0, 0.5f),
            new PolygonCollider
            {
                Points =
                [
                    (-Narrow, -1), (Narrow, -1), (Narrow, OverTent), (Far, OverTent), (Far, UnderButton), (BesideSun, UnderButton),
                    (BesideSun, UnderSun), (Wide, UnderSun), (Wide, top), (-Wide, top), (-Wide, OverTent), (-Narrow, OverTent),
                ],
                IsTrigger = true,
            }, input);
        air.Layer = Layers.Draggables;
        return input;
    }

    private static ParticleEmitter Sparks() => new()
    {
        Sprites = [Content.Art("little-star")],
        Order = SparksOrder,
        Shape = new RoundShape { Size = (0.5f, 0.5f), IsHollow = true },
        PlayOnEnable = false,
        Loops = false,
        Life = (0.35f, 0.6f),
        Speed = (1.5f, 3),
        Size = (0.5f, 0.9f),
        StartColor = Bursts.Gold,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.5f, 1), (1, 0)] },
    };
}
