/*
 * Builds an ice castle from loose physical blocks and flags over a pond, with a king on top. The
 * place holds the trigger box and the Castle, which is given the king's animator and the bodies of
 * the pieces. AddBlock and AddFlag differ in picture and collider and both end in AddPiece, which
 * adds the body, the spray and the part that deals with the water. A trigger box serves as the
 * water, and a large mask polygon with a notch over the pond makes sinking pieces vanish.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A castle of ice on a pond. When the plane flies in, it tumbles into the water, and its king takes a bath.</summary>
internal static class IceFortress
{
    /// <summary>
    /// Heights in the tables and in Make are measured from here, so the whole castle moves with
    /// this one number.
    /// </summary>
    private const float Ground = -2.6f;

    /// <summary>How far above the ground that which sinks vanishes, in units.</summary>
    private const float Waterline = 0.24f;

    /// <summary>Half of the pond's width. What misses it falls out of the picture.</summary>
    private const float Shore = 2.9f;

    /// <summary>Half the width in which sinking blocks are hidden, also those at the shore.</summary>
    private const float Edge = 3.6f;
    /// <summary>
    /// How far the mask reaches to the sides, up and down. Pieces are drawn only inside the mask,
    /// so one that flew farther than this would disappear.
    /// </summary>
    private const float Far = 30;

    /// <summary>Bodies that touched each other would push themselves apart.</summary>
    private const float Gap = 0.12f;

    /// <summary>How far the king falls from his castle to the water.</summary>
    private const float Bath = -2.45f;

    // Within the place, from back to front.
    private const int KingOrder = 1;
    /// <summary>
    /// Higher than the king's, so the castle covers him where they overlap, and lower than the
    /// shore's, so pieces drop behind the pond's front edge. The flags use it as well.
    /// </summary>
    private const int BlocksOrder = 2;
    private const int ShoreOrder = 3;
    private const int SprayOrder = 4;

    /// <summary>
    /// The name of the state; its clip is called "falls". Code that starts the bath has to use the
    /// state's name.
    /// </summary>
    private const string Bathes = "bathes";

    /// <summary>
    /// X and Y give the middle of a block, with Y counted from Ground. The lower row of three comes
    /// first and the upper row rests on it; Castle receives the bodies in this same order.
    /// </summary>
    private static readonly (string Drawing, float X, float Y)[] _blocks =
    [
        ("ice-block-arch", 0, 0.8f), ("ice-block-a", -1.65f, 0.55f), ("ice-block-a", 1.65f, 0.55f),
        ("ice-block-tower", -1.65f, 2.05f), ("ice-block-tower", 1.65f, 2.05f), ("ice-block-b", 0, 2.15f),
    ];

    /// <summary>Where the flags stand on the towers.</summary>
    private static readonly Vector2[] _flags = [(-1.65f, 3), (1.65f, 3)];

    private static readonly AnimatorMachine _wind = AnimatorMachine.Reactions(
        new("waves", SkyClipBuilder.Rest(2, Turn("cloth", ToAndFro(2, 3, -6, 6)), Scale("cloth", ToAndFro(2, 4, (1, 1), (0.9f, 1.03f))))));

    /// <summary>
    /// The fall ends exactly at Bath, where the swaying of "splashes" begins, so the change can't
    /// be seen. He starts 2.55 above the ground and falls 2.45, which leaves him 0.1 above it and
    /// below the waterline of 0.24. On the way he dips to Bath - 0.25 and bobs up again.
    /// </summary>
    private static readonly Flyer _king = new("ice-king", "seal-laughs")
    {
        Flight = new Clip("flies", 3,
            Turn("arm", ToAndFro(3, 4, -12, 22)), Turn("flipper", ToAndFro(3, 2, -8, 8)), Stretch(Whole, ToAndFro(3, 2, 1, 1.03f)),
            Scale("eye-*", Blinks.At(1.3f)))
        { Loops = true, StaggersStart = true },
        Greets = new Clip("greets", 1.2f, Lift("crown", (0, 0), (0.2f, 0.6f), (0.5f, 0), (0.65f, 0.15f), (0.8f, 0)),
            SkyClipBuilder.Cheers(1.1f)),
        Ways =
        [
            new(Bathes, new Clip("falls", 1,
                Lift(Whole, (0, 0), (0.16f, 0.5f), (0.5f, Bath - 0.25f), (0.65f, Bath + 0.2f), (0.8f, Bath - 0.1f), (1, Bath)),
                Turn("arm", ToAndFro(1, 4, 15, -25)), Turn("flipper", ToAndFro(1, 4, -20, 25)),
                Lift("crown", (0, 0), (0.3f, 0.9f), (0.55f, 1.3f), (0.85f, 0)), Show("mouth", (0, "open"))))
            {
                // Goes on to a looping state that has no transition of its own, so he keeps
                // bathing until other code sets a state.
                Transitions = [new("splashes")],
            },
            new("splashes", new Clip("splashes", 2,
                Lift(Whole, ToAndFro(2, 2, Bath, Bath + 0.1f)), Turn(Whole, ToAndFro(2, 2, -5, 5)),
                Turn("arm", ToAndFro(2, 5, 15, -25)), Turn("flipper", ToAndFro(2, 5, -12, 20)), Show("mouth", (0, "open")),
                Scale("eye-*", Blinks.At(0.6f, 1.5f)))
            {
                Loops = true,
            }),
        ],
    };

    public static Encounter Friend => new("meet-fortress", Make);

    /// <summary>
    /// The Castle has to exist before the place, which takes it as a component, but the pieces need
    /// the place as their parent. That is why its blocks and flags are filled in afterwards.
    /// </summary>
    private static SceneObject Make()
    {
        var king = _king.MakeFigure();
        // Replaces the order the figure came with, so that he is sorted among the pieces of this
        // place.
        king.Get<SortingGroup>()!.Order = KingOrder;
        king.WatchPilot();
        var castle = new Castle { _king = king.Get<Animator>()!, _falls = Content.Sound("ice-block-falls") };
        var place = new SceneObject("Fortress",
            new SortingGroup { Order = SkyThing.Behind }, new BoxCollider { Size = (5, 4), Offset = (0, -0.4f), IsTrigger = true }, castle)
        { Layer = Layers.SkyLife };
        place.Add(Isle.Make(), at: (0, Ground));
        var pond = place.Add(Content.Figure("ice-pond"), at: (0, Ground));
        pond.Get<Figure>()!.Part("front").Add(new SortingGroup { Order = ShoreOrder });
        place.Add(king, at: (0, Ground + 2.55f));
        // AddBlock does its work inside Select, which is lazy; spreading the result into the
        // collection is what runs it, once for each block and in the order of the table.
        castle._blocks = [.. _blocks.Select(block => AddBlock(place, block.Drawing, (block.X, Ground + block.Y)))];
        castle._flags = [.. _flags.Select(at => AddFlag(place, at + (0, Ground)))];
        // The box is 5.8 wide and 1 high with its middle 0.9 below the ground, so its top lies 0.4
        // below it. A piece therefore meets the water 0.64 below the line where it begins to
        // vanish. It shares the pieces' layer.
        var water = place.Add("Water", at: (0, Ground - 0.9f), new BoxCollider { Size = (2 * Shore, 1), IsTrigger = true });
        (water.Tag, water.Layer) = ("Water", Layers.SkyThings);
        // The points go round everything except a slot 7.2 wide that opens downwards from the
        // waterline. A piece at x = 0 disappears below 0.24, while one at x = 4 lies outside the
        // slot and can be seen falling on.
        place.Add("Above the water", at: (0, Ground), new PolygonRenderer
        {
            Points =
            [
                (-Far, Far), (-Far, -Far), (-Edge, -Far), (-Edge, Waterline), (Edge, Waterline), (Edge, -Far), (Far, -Far), (Far, Far),
            ],
            Masking = Masking.Mask,
        });
        return place;
    }

    private static Body AddBlock(SceneObject place, string drawing, Vector2 at)
    {
        var picture = new SpriteRenderer { Sprite = Content.Art(drawing), Order = BlocksOrder };
        // Takes 0.06 off each side of the picture's size, so that neighbours drawn edge to edge
        // don't touch as bodies.
        var size = (Vector2)picture.Sprite!.Shape.Size - (Gap, Gap);
        return AddPiece(place, new SceneObject(drawing, picture, new BoxCollider { Size = size }), at);
    }

    /// <summary>So light that the plane takes it along.</summary>
    private static Body AddFlag(SceneObject place, Vector2 at)
    {
        // The flag's origin is the foot of its pole: the box starts at that height and rises 0.9,
        // so the flag can stand on the tower at the point given in _flags.
        var flag = Content.Figure("ice-flag");
        flag.Add(new SortingGroup { Order = BlocksOrder });
        flag.Add(new Animator(_wind));
        flag.Add(new BoxCollider { Size = (0.5f, 0.9f), Offset = (0.2f, 0.45f) });
        flag.Add(new AddForceOnCollision());
        return AddPiece(place, flag, at);
    }

    /// <summary>
    /// Expects a piece that already has its picture and collider. It is placed only at the end,
    /// when its parts are complete, and its body is returned so that Castle can hold it.
    /// </summary>
    private static Body AddPiece(SceneObject place, SceneObject piece, Vector2 at)
    {
        piece.Layer = Layers.SkyThings;
        // Ties the piece to the polygon that Make adds: it is drawn only where that mask lies,
        // which is how it sinks out of sight.
        piece.SetMaskingBelow(Masking.Inside);
        var spray = Spray();
        var body = piece.Add(new Body { Mass = 1, AngularDrag = 0.5f });
        piece.Add("Spray", spray);
        piece.Add(new IceFortressPart
        {
            _splash = spray,
            soundHittingWater = new SingleSoundCategory
            {
                _sounds = [Content.Sound("ice-block-splash")],
                _volume = 0.5f,
                _maxDistance = 30,
            },
            _immersionDistance = 2.5f,
            _immersionDuration = 0.8f,
        });
        place.Add(piece, at: at);
        return body;
    }

    /// <summary>
    /// Called once for each piece, so that two pieces can splash at the same time. The upward speed
    /// of 4 to 9 works against a pull of 16: at 9 a drop climbs about 2.5 units (81 / 32) in 0.56
    /// seconds and then falls back.
    /// </summary>
    private static ParticleEmitter Spray() => new()
    {
        Sprites = [Content.Art("pond-drop")],
        Order = SprayOrder,
        Shape = new RoundShape { Size = (1.4f, 0.4f) },
        Rate = 110,
        Life = (0.5f, 0.9f),
        Speed = (0.5f, 2.5f),
        Velocity = (0, (4, 9)),
        Force = (0, -16),
        Size = (1, 2.2f),
        SizeOverLife = Curve.Line((0, 1), (1, 0.4f)),
    };
}
