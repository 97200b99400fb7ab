/*
 * Builds a hedgehog with a snorkel, who moves by one animator machine. A touch sets the Gargles
 * trigger and makes the snorkel bubble harder for a moment. Boats are felt by a tall trigger area:
 * its CollisionHedgehog holds the same animator and the foam, and its two events start and stop
 * the looped noise. Make works from the inside out, because the handlers need the parts they
 * capture.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A hedgehog in his bath below the sea. Boats that pass above are lifted by his foam.</summary>
internal static class BathingHedgehog
{
    private const float Size = 0.8f;
    /// <summary>
    /// The name of the bool parameter, not of the state, which is called "Blows". Transitions use
    /// it plain to begin blowing, and with "!" to end it.
    /// </summary>
    private const string Blows = "bubbleflow";
    private const string Gargles = "Gargles";
    /// <summary>
    /// Shorter than the gargling clip of 1.2 seconds: the strong bubbling ends about when the
    /// cheeks fall in, at 0.95.
    /// </summary>
    private const float GargleSeconds = 0.9f;

    /// <summary>The size of the area in which boats are lifted: from the bath to well above the water.</summary>
    private static readonly Vector2 _column = (3.5f, 8);

    /// <summary>
    /// Gargles can start from any state, so a touch also interrupts the blowing. It has two ways
    /// out: to Blows while that parameter is set, otherwise to Bathes. The one with the condition
    /// stands before the one without.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Bool(Blows), Parameter.Trigger(Gargles)],
        States =
        [
            new("Bathes", new Clip("bathes", 5,
                Scale("cheeks", ToAndFro(5, 2, 1, 1.05f)),
                Stretch("spines", ToAndFro(5, 2, 1, 1.03f)),
                Turn("snorkel", ToAndFro(5, 2, -2, 2)),
                Move("pupil*", (0, 0, 0), (1, 0, 0), (1.2f, 0, 0.06f), (2.6f, 0, 0.06f), (2.8f, -0.05f, 0), (3.8f, -0.05f, 0), (4, 0, 0)),
                Show("lids", (0.8f, "closed"), (0.94f, null), (3.3f, "closed"), (3.44f, null)))
            { Loops = true }) { Transitions = [new("Blows", Blows) { Blend = 0.1f }] },
            new("Blows", new Clip("blows", 0.8f,
                Scale("cheeks", ToAndFro(0.8f, 2, 1.25f, 1.4f)),
                Scale("spines", ToAndFro(0.8f, 2, 1.05f, 1.1f)),
                Turn("snorkel", ToAndFro(0.8f, 2, -8, 8)),
                Stretch(Whole, ToAndFro(0.8f, 2, 0.97f, 1.03f)),
                Show("lids", (0, "happy"))) { Loops = true }) { Transitions = [new("Bathes", "!" + Blows) { Blend = 0.3f }] },
            new(Gargles, new Clip("gargles", 1.2f,
                Scale("cheeks", (0, 1), (0.15f, 1.4f), (0.7f, 1.35f), (0.95f, 0.95f), (1.2f, 1)),
                Scale("spines", (0, 1), (0.12f, 1.16f), (0.3f, 1.05f), (0.45f, 1.14f), (0.9f, 1)),
                Turn("snorkel", ToAndFro(1.1f, 6, -10, 10)),
                Stretch(Whole, (0, 1), (0.1f, 0.88f), (0.3f, 1.07f), (0.5f, 0.97f), (0.7f, 1)),
                Show("lids", (0, "happy"), (1, null)),
                Show("mouth", (0.7f, "open"), (1.1f, null)))) { Transitions = [new("Blows", Blows), new("Bathes")] },
        ],
        FromAny = [new(Gargles, Gargles)],
    };

    public static Template AsTemplate() => new("Bathing hedgehog", Make);

    private static SceneObject Make()
    {
        var hedgehog = DeepAnimal.Place("Bathing hedgehog");
        Dune.AddSand(hedgehog);
        var figure = Content.Figure("sea-hedgehog", Size);
        var snorkel = figure.Get<Figure>()!.Part("bubbles").Add("Snorkel", DeepAnimal.Bubbles(rate: 1.5f));
        var strength = snorkel.Add(new ParticleSystemEmission { _toEmission = 30, _toSize = 0.8f });
        // AddTo creates the animator and hands it to this answer at each touch, after its own
        // burst of bubbles.
        var animator = DeepAnimal.AddTo(hedgehog, (0, DeepAnimal.Ground), figure, _machine, "hedgehog-gargle", animator =>
        {
            animator.Set(Gargles);
            strength.SetFor(GargleSeconds);
        });

        var noise = new SoundLoop();
        var column = new CollisionHedgehog { hedgehogAnimator = animator, particles = [Foam()] };
        column._blows.Add(noise.PlayLoopSound);
        column._rests.Add(noise.StopLoopSound);
        // This is the very emitter that the column holds, not a second one from Foam(), so what is
        // done to the column's particles shows here.
        hedgehog.Add("Foam", at: (0, Dune.Top + 1), column.particles[0]);
        // Half the height is added because the box is centred on its object: with a height of 8 it
        // reaches from Dune.Top to Dune.Top + 8.
        hedgehog.Add("Column", at: (0, Dune.Top + _column.Y / 2), new BoxCollider { Size = _column, IsTrigger = true }, column,
            new SoundSource { Clip = Content.Sound("hedgehog-bubbles"), Volume = 0.8f }, noise);
        return hedgehog;
    }

    /// <summary>Soap bubbles, which fly on above the water.</summary>
    private static ParticleEmitter Foam() => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaSortingOrders.DeepAnimals + 1,
        Shape = new BoxShape { Size = (3.4f, 0.3f) },
        Rate = 45,
        Life = (1, 1.9f),
        Size = (0.4f, 1.5f),
        Velocity = ((-0.5f, 0.5f), (3, 4.6f)),
        SizeOverLife = Curve.Line((0, 0.3f), (0.2f, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 1), (0.85f, 1), (1, 0)] },
    };
}
