/*
 * Builds a catapult that floats on the water and throws boats. Make sets up two forks, a cushion
 * and the two halves of the band, sorted among themselves in one group, and adds a narrow trigger
 * with the controller that gets the animator, the band and the stars. The machine has two layers:
 * the lower one shapes the cushion's mood, the upper one shifts it sideways by the parameter
 * "Bend". Both halves of the band end at the cushion's own line point, so they stretch along with
 * it.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Garage;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>
/// Two forked posts on rafts, and between them an elastic band with a cushion that doesn't mind being pushed. Boats pass before it all, for
/// the hero's face is always to be seen.
/// </summary>
internal static class ElasticCatapult
{
    private const string Cushion = "cushion";
    private const string Giggles = "Giggles";

    /// <summary>
    /// From back to front: back fork 0, its half of the band 1, the other half 2, front fork 3,
    /// cushion 4. These count only within the sorting group of the picture.
    /// </summary>
    private const int BackOrder = 0;
    private const int FrontOrder = 3;
    private const int CushionOrder = 4;

    /// <summary>How far a boat pushes the cushion: half of its length, and some of the cushion's.</summary>
    private const float Way = 2.55f;

    // From the middle of the catapult, on the water line.
    private static readonly Vector2 _back = (0.44f, 0.85f);
    private static readonly Vector2 _front = (-0.44f, 0.85f);
    private static readonly Vector2 _middle = (0, 0.95f);

    /// <summary>Where the band feels boats.</summary>
    private static readonly Vector2 _reach = (0.3f, 3.8f);

    /// <summary>
    /// The states scale and turn the cushion, and only the layer above moves it, so a mood can
    /// change while the cushion is pushed. "Bend" is read as the time in a clip of length 1 and
    /// starts at Straight, where the cushion is in its middle.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool("Draw"), Parameter.Float("Bend", Catapult.Straight)],
        States =
        [
            new("Rests", new Clip("rests", 5,
                Stretch(Cushion, ToAndFro(5, 3, 0.98f, 1.03f)), Scale("eyes", Blinks.At(1.2f, 3.7f))) { Loops = true })
            {
                Transitions = [new("Gives", "Draw") { Blend = 0.06f }],
            },
            new("Gives", new Clip("gives", 0.5f,
                Scale(Cushion, (0, 0.78f, 1.1f)), Scale("eyes", ToAndFro(0.5f, 1, (1.2f, 0.5f), (1.2f, 0.65f))), Show("mouth", (0, "open")))
            { Loops = true })
            {
                Transitions = [new("Rests", "!Draw") { Blend = 0.5f }],
            },
            new(Giggles, new Clip("giggles", 1.1f,
                Scale(Cushion, (0, 1), (0.08f, 1.25f, 0.78f), (0.24f, 0.85f, 1.2f), (0.42f, 1.1f, 0.92f), (0.7f, 1)),
                Turn(Cushion, ToAndFro(1, 4, -9, 9)),
                Scale("eyes", (0, 1, 0.2f), (0.8f, 1, 0.2f), (0.9f, 1, 1)), Show("mouth", (0, "open"), (0.95f, null))))
            {
                // A boat comes first: "Draw" leads from the giggles straight to Gives. The way to
                // Rests needs no condition, as this clip doesn't loop.
                Transitions = [new("Gives", "Draw") { Blend = 0.1f }, new("Rests") { Blend = 0.1f }],
            },
        ],
        Above =
        [
            new("Bend", new MachineState("Bend", new Clip("bends", 1, Move(Cushion, PushedBy(0), PushedBy(1)))) { TimeParameter = "Bend" }),
        ],
    };

    public static Template AsTemplate() => new("Catapult", Make);

    private static SceneObject Make()
    {
        var catapult = Slings.Make("Catapult", width: 6);
        var picture = catapult.Add("Picture", new SortingGroup { Order = SeaSortingOrders.Floats });
        AddFork(picture, "catapult-back", BackOrder);
        AddFork(picture, "catapult-front", FrontOrder);
        var band = picture.Add("Band");
        var cushion = band.Add(Content.Figure("catapult-cushion"), at: _middle);
        // The clips look for their part by this name below the band, which holds the animator.
        cushion.Name = Cushion;
        cushion.Add(new SortingGroup { Order = CushionOrder });
        var middle = cushion.Add(new CurvedLinePoint());
        AddHalf(band, _back, middle, BackOrder + 1);
        AddHalf(band, _front, middle, FrontOrder - 1);
        var stars = Stars();
        catapult.Add("Stars", at: _middle, stars);
        var moves = band.Add(new Animator(_machine));
        cushion.Add(new TouchReaction
        {
            _reaction = () => moves.PlayFrom(Giggles, 0, blend: 0.04f),
            _sound = Content.Sound("cushion-squeak"),
        });
        // The controller gets the same stars that hang on the catapult. They are outside the
        // picture's group, so that their own order can bring them before the boats.
        var controller = new Catapult { anim = moves, root = band, _particleSystem = stars };
        // Without a hero in the scene, the throw just goes without a cheer.
        controller._onThrow.Add(static () => Hero.instance?.Cheer());
        // With a reach of 3.8 the middle lies at 1.4, so the box goes from 0.5 below the water
        // line to 3.3 above it.
        catapult.Add("Push", at: (0, _reach.Y / 2 - 0.5f), new BoxCollider { Size = _reach, IsTrigger = true },
            new Sound { clips = [Content.Sound("catapult-twang")] }, controller);
        return catapult;
    }

    private static void AddFork(SceneObject picture, string drawing, int order) =>
        picture.Add(Content.Figure(drawing)).Add(new SortingGroup { Order = order });

    /// <summary>The half of the band from a post to the cushion.</summary>
    private static void AddHalf(SceneObject band, Vector2 post, CurvedLinePoint cushion, int order) => band.Add("Half",
        new LineRenderer { Width = 0.16f, Color = Color.Parse("#c9433f"), Order = order },
        new CurvedLineRenderer
        {
            isNeedToSmooth = false,
            linePoints = [band.Add("Post", at: post).Add(new CurvedLinePoint()), cushion],
        });

    /// <summary>
    /// Gives the cushion's place for a bend: 0 at Straight, and the full Way of 2.55 when it is off
    /// by Bend. The keys at 0 and 1 lie on that same line. If Straight were 0.5 and Bend 0.25, they
    /// would be at -5.1 and 5.1, and a bend of 0.75 would give 2.55.
    /// </summary>
    private static Key PushedBy(float bend) => Key.Linear(bend, 0) with { X = (bend - Catapult.Straight) / Catapult.Bend * Way };

    /// <summary>
    /// Doesn't play on its own: it is one burst of ten stars, for the controller to set off.
    /// </summary>
    private static ParticleEmitter Stars() => new()
    {
        Sprites = [Content.Art("little-star")],
        Order = SeaSortingOrders.BeforeBoats + 1,
        Shape = new RoundShape { Size = (1.5f, 1.5f) },
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = 10,
        Life = (0.6f, 1.1f),
        Size = (0.5f, 1),
        StartColor = Bursts.Gold,
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.6f, 1), (1, 0)] },
    };
}
