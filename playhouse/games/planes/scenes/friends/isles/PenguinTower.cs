/*
 * Builds a tower on one isle and a heap of snow on a smaller one, with three penguins that slide
 * from the first to the second. One PenguinSlide runs them all: a touch of the tower sends the
 * next, and the place's own callback sends all. Each penguin has a PenguinSlideJump, which knows
 * the snow's collider and tells by its _fell event when to play the plop and throw up flakes. The
 * penguins share that collider and the emitter of the flakes, so these have to exist before the
 * penguins are made.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>A tower full of penguins who can't wait to slide down and shoot into a heap of snow.</summary>
internal static class PenguinTower
{
    /// <summary>
    /// The height of the tower's foot within the place, and below it the tower's distance to the
    /// side.
    /// </summary>
    private const float Ground = -3.1f;
    private const float Tower = -2.4f;

    /// <summary>Where the snow lies, on an isle of its own.</summary>
    private static readonly Vector2 _snow = (3.6f, -3.6f);
    /// <summary>
    /// The scale of the snow's isle. Only the isle shrinks by it, as the heap is added to the place
    /// and not to the isle.
    /// </summary>
    private const float SnowIsle = 0.62f;

    /// <summary>From its foot up to where a penguin sticks.</summary>
    private const float SnowHeight = 0.8f;

    /// <summary>The scale of a penguin.</summary>
    private const float Size = 0.8f;
    private const int Penguins = 3;

    // Within the place, from back to front.
    private const int PenguinOrder = 1;
    /// <summary>
    /// Higher than the penguins' order, so that the tower's front and the heap hide whatever part
    /// of a penguin is behind them.
    /// </summary>
    private const int WallOrder = 2;

    /// <summary>
    /// These two names are used both by the clips and for the objects in AddPenguin. The clips find
    /// their parts by them.
    /// </summary>
    private const string Slider = "Slider";
    private const string Feet = "Feet";

    /// <summary>The way of a penguin's middle down the slide, from the tower's foot.</summary>
    private static readonly Vector2[] _way =
        [(-1.2f, 3.1f), (-0.5f, 2.4f), (0.15f, 1.6f), (0.75f, 1.08f), (1.34f, 0.9f), (1.9f, 1.12f), (2.3f, 1.5f)];

    /// <summary>
    /// Hit leads to "slides" from any state, so that a penguin stuck in the snow can slide again
    /// too. Once fallen, the slider is hidden and only the kicking feet are seen.
    /// </summary>
    private static readonly AnimatorMachine _penguin = new()
    {
        Parameters = [Parameter.Trigger("Hit")],
        States =
        [
            new("waits", new Clip("waits", 2,
                Switch(Feet, (0, false)), Turn("wing-left", ToAndFro(2, 4, 0, -40)), Turn("wing-right", ToAndFro(2, 4, 0, 40)),
                Stretch(Slider, ToAndFro(2, 4, 0.97f, 1.04f)), Scale("eyes", Blinks.At(0.9f))) { Loops = true }),
            new("slides", new Clip("slides", 0.6f,
                Switch(Feet, (0, false)), Turn("wing-left", ToAndFro(0.6f, 3, -60, -85)), Turn("wing-right", ToAndFro(0.6f, 3, 60, 85)),
                Turn("scarf", ToAndFro(0.6f, 3, -20, 20)), Show("mouth", (0, "open"))) { Loops = true }),
            new("Penguin_FellDown", new Clip("fell", 1,
                Switch(Slider, (0, false)), Switch(Feet, (0, true)),
                Turn("foot-left", ToAndFro(1, 3, -18, 18)), Turn("foot-right", ToAndFro(1, 3, 18, -18)),
                Turn("tail", ToAndFro(1, 4, -12, 12))) { Loops = true }),
        ],
        FromAny = [new("slides", "Hit")],
    };

    public static Encounter Friend => new("meet-penguins", Make);

    private static SceneObject Make()
    {
        // The points are moved from the tower's foot into the place: the first, (-1.2, 3.1),
        // becomes (-3.6, 0), and the last, (2.3, 1.5), becomes (-0.1, -1.6). If the tower moves,
        // the way goes with it.
        var run = new PenguinSlide { _way = [.. _way.Select(static point => (Vector3)(point + (Tower, Ground)))] };
        var place = MeetingPlace.Make("Penguin tower", run.SendAll, HeroAnimationType.Laugh);
        place.Add(Isle.Make(), at: (Tower, Ground));
        var tower = place.Add(Content.Figure("penguin-slide"), at: (Tower, Ground));
        tower.Get<Figure>()!.Part("front").Add(new SortingGroup { Order = WallOrder });
        tower.Add(new CornerTouchFilter());
        tower.Add(new TouchReaction { _reaction = run.SendNext });

        var isle = place.Add(Isle.Make(), at: _snow);
        isle.Transform.Scale = (SnowIsle, SnowIsle, 1);
        place.Add("Heap", at: _snow, new SpriteRenderer { Sprite = Content.Art("snow-heap"), Order = WallOrder });
        // A flat trigger, 4 wide. Around (3.6, -2.8) it reaches from 1.6 to 5.6 sideways and from
        // -3.1 to -2.5 in height.
        var snow = new BoxCollider { Size = (4, 0.6f), IsTrigger = true };
        place.Add("Snow", at: _snow + (0, SnowHeight), snow).Layer = Layers.SkyThings;
        var flakes = place.Add("Flakes", at: _snow + (0, SnowHeight), Flakes()).Get<ParticleEmitter>()!;
        // Can't be set when the run is made, as the penguins need the snow and the flakes, while
        // the place needs the run's SendAll before that. The run joins the place only after this,
        // with its way and its penguins complete.
        run._penguins = [.. Enumerable.Range(0, Penguins).Select(_ => AddPenguin(place, snow, flakes))];
        place.Add(run);
        return place;
    }

    private static PenguinSlideJump AddPenguin(SceneObject place, Collider snow, ParticleEmitter flakes)
    {
        var jump = new PenguinSlideJump { _snowCollider = snow, minForce = 82, maxForce = 92 };
        // Kinematic and with its collider off, a penguin isn't pulled down by gravity and doesn't
        // meet the snow while it waits.
        var penguin = new SceneObject("Penguin",
            new SortingGroup { Order = PenguinOrder }, new Body { Kind = BodyKind.Kinematic, Mass = 10, GravityFactor = 2.2f },
            new CircleCollider { Radius = 0.4f, IsTrigger = true, Enabled = false })
        {
            Layer = Layers.SkyThings,
        };
        penguin.Add(Slider).Add(Content.Figure("slide-penguin", Size));
        // A second picture for the same penguin, with only its feet. It has a touch reaction of
        // its own, apart from the tower's.
        var feet = penguin.Add(Feet).Add(Content.Figure("penguin-feet", Size));
        feet.Add(new CornerTouchFilter());
        feet.Add(new TouchReaction { _sound = Content.Sound("penguin-plop") });
        penguin.Add(new Animator(_penguin));
        penguin.Add(jump);
        jump._fell.Add(() =>
        {
            Content.Sound("planes/penguin-plop").PlayOnce();
            flakes.Emit(16);
        });
        place.Add(penguin);
        return jump;
    }

    /// <summary>
    /// Emits nothing by itself, with a rate of 0. Flakes come only by Emit, 16 for each fall.
    /// </summary>
    private static ParticleEmitter Flakes() => new()
    {
        Sprites = [Content.Art("snow-flake")],
        PlayOnEnable = false,
        Rate = 0,
        Order = WallOrder,
        Shape = new RoundShape { Size = (1.6f, 0.4f) },
        Life = (0.5f, 1),
        Speed = (0.5f, 2),
        Velocity = (0, (2, 5)),
        Force = (0, -9),
        Size = (0.6f, 1.5f),
        SizeOverLife = Curve.Line((0, 1), (1, 0.2f)),
    };
}
