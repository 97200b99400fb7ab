/*
 * Builds three roof pieces out of figures, animators and sounds. Crown and horn share
 * MakeRepeating, which pairs a short clip with a voice, both repeated after the same delay. The
 * propeller instead loops without pause, and its own machine calls for the sound. All three
 * animators start disabled, and are left to the upgrade components added beside them.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>What sits on a car's roof: a crown that shines, a horn that toots, a hat whose propeller spins.</summary>
internal static class Headgear
{
    /// <summary>
    /// Turn and stretch share their key times, and both end where they began, so the crown is at
    /// rest until the next time.
    /// </summary>
    private static readonly AnimatorMachine _shines = Once(new Clip("shines", 1.1f,
        Clip.Turn(Clip.Whole, (0, 0), (0.15f, 8), (0.4f, -6), (0.7f, 3), (1.1f, 0)),
        Clip.Stretch(Clip.Whole, (0, 1), (0.15f, 1.15f), (0.4f, 0.95f), (0.7f, 1.03f), (1.1f, 1))));

    /// <summary>
    /// The bulb is squeezed twice, at 0.1 and 0.3 seconds.
    /// </summary>
    private static readonly AnimatorMachine _toots = Once(new Clip("toots", 0.6f,
        Clip.Scale("bulb", (0, 1), (0.1f, 0.7f), (0.2f, 1.05f), (0.3f, 0.7f), (0.5f, 1.05f), (0.6f, 1))));

    // Seen from the side, a blade that goes round is now long, now short.
    private static readonly AnimatorMachine _spins = new()
    {
        States = [new("spins", new Clip("spins", 0.4f, Clip.Scale("rotor", (0, 1, 1), (0.2f, -1, 1), (0.4f, 1, 1))) { Loops = true })],
        Above =
        [
            new("Voice", new MachineState("whirrs", new Clip("whirrs", 6,
                Clip.Call<UpgradesEnabledAnimation>(3, static propeller => propeller.PlayAnimationSound(0))) { Loops = true })),
        ],
    };

    public static SceneObject MakeCrown(string drawing)
    {
        // The clip takes 1.1 of the 7 seconds, which leaves nearly 6 of rest.
        var crown = MakeRepeating(drawing, _shines, "cars/crown-sparkle", delay: 7);
        crown.Add("Glitter", at: (0, 0.9f), new ParticleEmitter
        {
            Sprites = [Content.Art("twinkle")],
            Order = 1,
            InWorld = false,
            Shape = new BoxShape { Size = (2.2f, 1.4f) },
            Rate = 4,
            Life = (0.6f, 1),
            Size = (0.8f, 1.5f),
            Spin = (-90, 90),
            SizeOverLife = Curve.Through((0, 0), (0.5f, 1), (1, 0)),
        });
        // Comes after the emitter has been added to the crown.
        crown.Add(new ParticlesController());
        return crown;
    }

    public static SceneObject MakeHorn(string drawing) => MakeRepeating(drawing, _toots, "horn", delay: 9);

    public static SceneObject MakePropeller(string drawing)
    {
        var propeller = Content.Figure(drawing);
        propeller.Add(new Sound { clips = [Content.Sound("cars/propeller-whirr")] });
        // The "whirrs" clip calls this component, 3 seconds into each round of 6, so it has to sit
        // on the propeller together with the animator.
        propeller.Add(new UpgradesEnabledAnimation { anim = propeller.Add(new Animator(_spins) { Enabled = false }) });
        return propeller;
    }

    /// <param name="delay">Seconds from one time to the next at which it moves and is heard.</param>
    private static SceneObject MakeRepeating(string drawing, AnimatorMachine machine, string voice, float delay)
    {
        var upgrade = Content.Figure(drawing);
        upgrade.Add(new Animator(machine) { Enabled = false });
        upgrade.Add(new Sound { clips = [Content.Sound(voice)] });
        // Movement and voice are timed by two separate components. Give both the same delay, or
        // they drift apart.
        upgrade.Add(new UpgradeAnimation { delay = delay });
        upgrade.Add(new UpgradeSound { delay = delay });
        return upgrade;
    }

    /// <summary>
    /// For a clip that doesn't loop: its one state has no transition, and takes the clip's name.
    /// </summary>
    private static AnimatorMachine Once(Clip clip) => new() { States = [new(clip.Name, clip)] };
}
