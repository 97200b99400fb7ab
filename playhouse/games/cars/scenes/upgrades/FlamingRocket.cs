/*
 * Builds a rocket whose flame is driven by the animator parameter "Value". One layer lets the
 * flame flicker without end, and a layer above it sets the flame's size. Make puts the flame into
 * the figure first, and then hangs sparks and the burning sound on the same part.
 */
namespace Playhouse.Games.Cars;

/// <summary>A rocket on a strut. The faster the car, the longer its flame, and the more sparks fly.</summary>
internal static class FlamingRocket
{
    /// <summary>
    /// "Value" stands in for the time of the upper clip, so that clip is a scale to be read and
    /// doesn't run by itself.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Float("Value")],
        States = [new("Flickers", Fire.Flicker)],
        Above = [new("Power", new MachineState("Power", Grows()) { TimeParameter = "Value" })],
    };

    public static SceneObject Make(string drawing)
    {
        var upgrade = Content.Figure(drawing);
        var figure = upgrade.Get<Figure>()!;
        var flame = Content.Figure("cars/rocket-flame");
        flame.Active = false;
        figure.Put("flame", flame);
        // In the garage, sparks are switched off, and so is what sounds beside them.
        var burning = new SoundSource { Clip = Content.Sound("cars/rocket-burn"), Loops = true, PlayOnEnable = true, Volume = 0 };
        // They hang on the part and not on the flame's own figure, which the clip switches on and
        // off.
        figure.Part("flame").Add("Sparks", Sparks(), burning);

        var rocket = figure.Part("rocket");
        rocket.Add(new Animator(_machine));
        rocket.Add(new Rockets { shouldRotateOnMove = true, burning = burning });
        upgrade.Add(new ParticlesController { stopWhenNegativeValue = true });
        return upgrade;
    }

    /// <summary>
    /// At a value of 0 the flame is hidden, from 0.03 it shows, at 0.2 it has 0.7 of its size, and
    /// at 1 it has 1.6.
    /// </summary>
    private static Clip Grows() => new("grows", 1,
        Clip.Switch("rocket-flame", (0, false), (0.03f, true)),
        Clip.Scale("flame", (0, 0.2f), (0.2f, 0.7f), (1, 1.6f)));

    private static ParticleEmitter Sparks() => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("spark")],
        Order = -1,
        Rate = 8,
        Life = (0.5f, 1),
        Size = (0.7f, 1.3f),
        Spin = (-200, 200),
        Velocity = ((-6, -2), (-1.5f, 1.5f)),
        StartColor = (Color.Parse("#ff9d4d"), Color.Parse("#ffe27a")),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };
}
