/*
 * Builds a waterspout with a face, three loose things around it and a zone below that draws things
 * down to a dune. The animator dances by default and laughs for two reasons: a touch plays the
 * laugh directly, while a boat sets the bool HasBoat through the detector on the child "Boats".
 * The root sits on the water line, so the heights of its children are measured from there. It
 * stays active itself, and its ObjectView switches the children off and on.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A small waterspout that dances with what floats by. Below it, a whirl draws things down to a dune.</summary>
internal static class Waterspout
{
    /// <summary>Behind the boats. What dances is before or behind it.</summary>
    public const int Order = -12;

    private const string Laughs = "laughs";
    /// <summary>
    /// The parameter, the transition and the boat detector share this name; if they differ, a boat
    /// no longer makes it laugh.
    /// </summary>
    private const string HasBoat = "hasBoat";
    private const float DanceSeconds = 2.4f;
    private const float LaughSeconds = 1.2f;

    /// <summary>Behind the boat, so that a finger on the boat still takes it, and before the islands.</summary>
    private const float Depth = 0.2f;

    // The sizes of the areas in which it draws things in, on the water and below.
    private static readonly Vector2 _reach = (2.9f, 5);
    private static readonly Vector2 _whirl = (2.2f, 2.2f);
    /// <summary>
    /// Seen from the water line. With a height of 2.2, the whirl reaches from -3.2 up to -1.
    /// </summary>
    private const float WhirlMiddle = -2.1f;

    private static readonly float[] _guests = [-1.7f, 0.2f, 1.8f];

    private static readonly Clip _dances = new("dances", DanceSeconds,
    [
        .. Sway(0.07f, DanceSeconds),
        Fade("drops", ToAndFro(DanceSeconds, 2, 0.5f, 1)),
        Stretch("foam", ToAndFro(DanceSeconds, 3, 0.85f, 1.15f)),
        Show("lids", (1.5f, "closed"), (1.62f, null)),
    ])
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// The lids and the mouth are reset at 1.1 seconds, before the clip ends, so that the happy
    /// face isn't carried over into the dance.
    /// </summary>
    private static readonly Clip _laughs = new(Laughs, LaughSeconds,
    [
        .. Sway(0.16f, LaughSeconds),
        Stretch("foam", ToAndFro(LaughSeconds, 3, 0.8f, 1.4f)),
        Turn("face", ToAndFro(LaughSeconds, 2, -9, 9)),
        Show("lids", (0, "happy"), (1.1f, null)),
        Show("mouth", (0, "open"), (1.1f, null)),
    ]);

    /// <summary>
    /// The way back to the dance has no condition. While a boat stays, HasBoat stays true and the
    /// dance leads to the laugh again.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(HasBoat)],
        States =
        [
            new(_dances.Name, _dances) { Transitions = [new(Laughs, HasBoat) { Blend = 0.2f }] },
            new(Laughs, _laughs) { Transitions = [new(_dances.Name) { Blend = 0.3f }] },
        ],
    };

    public static SceneObject Make()
    {
        var figure = Content.Figure("whirl");
        figure.Add(new SortingGroup { Order = Order });
        var animator = figure.Add(new Animator(_machine));
        var holder = new ObjectDragPhysicsDisabler();
        holder._onTouch.Add(() => animator.PlayFrom(Laughs, 0, blend: 0.06f));
        holder._onTouch.Add(static () => Content.Sound("whirl-giggle").PlayOnce());
        // The box is raised by 5 / 2 - 0.4 = 2.1, so it reaches from 0.4 below the water line to
        // 4.6 above it.
        var spout = new SceneObject("Spout", figure, holder, new WaterspoutOrbit(), new CornerTouchFilter(),
            new BoxCollider { Size = _reach, Offset = (0, _reach.Y / 2 - 0.4f), IsTrigger = true },
            new SoundSource { Clip = Content.Sound("whirl-hums"), Loops = true, PlayOnEnable = true, Reach = 14, Volume = 0.4f })
        { Layer = Layers.LooseThings };
        var whirl = new SceneObject("Whirl", new ObjectView { disableChildren = true, width = -10 });
        whirl.Transform.LocalPosition = (0, SeaScene.WaterLine);
        whirl.Add(spout, at: (0, 0, Depth));
        // The detector has an object and a box of its own, apart from the spout's. This box is
        // centred on the water line and so reaches 2.5 below it.
        whirl.Add("Boats", new BoxCollider { Size = _reach, IsTrigger = true },
            new BoatCollisionDetector { _animator = animator, parameterName = HasBoat });
        AddSinkingZone(whirl);
        // The middle guest is food, and the two at the sides are toys.
        foreach (var (i, x) in _guests.Index())
            whirl.Add(Chance.Pick(i == 1 ? LooseThings.Food : LooseThings.Toys).MakeAsleep(), at: (x, 0.2f, LooseThings.Depth));
        return whirl;
    }

    private static void AddSinkingZone(SceneObject whirl)
    {
        whirl.Add(SunkenThing.MakeDune(), at: (0, SunkenThing.Top - SeaScene.WaterLine));
        // The dune's bowl has its floor at 0 and its rim at 0.3, so this point, 0.6 up, is just
        // above the rim.
        var ground = whirl.Add("Ground", at: (0, SunkenThing.Top - SeaScene.WaterLine + 0.6f)).Transform;
        var below = whirl.Add("Below", at: (0, WhirlMiddle),
            new BoxCollider { Size = _whirl, IsTrigger = true }, new ObjectsDown { _bottomPoint = ground });
        below.Add("Bubbles", at: (0, _whirl.Y / 2), Bubbles());
    }

    /// <summary>Ring after ring, as a rope that is swung.</summary>
    private static IEnumerable<ClipItem> Sway(float width, float seconds)
    {
        // Each ring starts a sixth of the time after the one before: in the dance at 0, 0.4, 0.8
        // and so on to 2 seconds. The 6 must match the number of letters.
        foreach (var (i, ring) in "abcdef".Index())
            yield return Move($"ring-{ring}", ToAndFro(seconds, 1, (-width, 0), (width, 0), at: i * seconds / 6));
    }

    /// <summary>They are drawn down, closer and closer.</summary>
    private static ParticleEmitter Bubbles() => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaSortingOrders.Water - 1,
        Shape = new BoxShape { Size = (1.8f, 0.2f) },
        Rate = 12,
        PrewarmTime = 2,
        Life = (1.4f, 1.9f),
        Size = (0.2f, 0.5f),
        Velocity = ((-0.4f, 0.4f), (-1.6f, -1.1f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 0.9f), (0.8f, 0.8f), (1, 0)] },
    };
}
