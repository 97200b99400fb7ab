/*
 * Supplies the state machines that HarborGame hands to its Animators for vehicles, distant craft,
 * animals, waves and backdrop. A vehicle's base layer rests in Default, loops Go while it is
 * dragged and travels, and plays Stall once after a miss; HarborGame selects these states by name
 * from the drag events. Where a figure answers a finger, a Driver layer above holds Watch and the
 * Touch state, so a greeting leaves the base movement running.
 */
using static Playhouse.Games.AnimalMixing.CategoryClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>How everything in and above the harbor moves.</summary>
internal static class HarborAnimations
{
    /// <summary>Seconds after which a vehicle's movements repeat.</summary>
    private const float Round = 3;

    /// <summary>
    /// Static initializers run from top to bottom, and the machines below read this clip, _greet
    /// and _stall while they are built, so all three must stay above them.
    /// </summary>
    private static readonly Clip _blink = new("blink", 3.7f,
        Show("lids", (1.6f, "closed"), (1.73f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// Vehicles, distant craft and animals share this greeting. The head swings to 9 degrees at
    /// 0.12 s, then -6.75, 4.5 and -2.25, and is level again at 1.1 s, when Driver returns to
    /// Watch.
    /// </summary>
    private static readonly Clip _greet = new("greet", 1.1f,
        Stretch(Whole, (0, 1), (0.1f, 0.88f), (0.26f, 1.08f), (0.42f, 0.97f), (0.6f, 1)),
        Stretch("funnel", (0, 1), (0.12f, 1.3f), (0.3f, 1), (0.45f, 1.3f), (0.85f, 1.25f), (1.1f, 1)),
        Turn("head", DyingSwings(1.1f, 4, 9)),
        Show("lids", (0.1f, "closed"), (0.7f, null)),
        Show("mouth", (0, "open"), (1, null)),
        Show("beak", (0, "open"), (1, null)));

    private static readonly Clip _stall = new("stall", 1, Turn("head", DyingSwings(1, 5, 10)), Show("mouth", (0, "o"), (0.9f, null)));

    public static AnimatorMachine Plane { get; } = Vehicle(bob: 0.09f, rock: 2.5f,
        Show("blades", (0, "fast")),
        Scale("propeller", ToAndFro(Round, 18, (1, 1.04f), (0.9f, 0.84f))),
        Turn("scarf", ToAndFro(Round, 9, -8, 8)));

    public static AnimatorMachine Balloon { get; } = Vehicle(bob: 0.16f, rock: 2,
        Scale("envelope", ToAndFro(Round, 1, 1, 1.03f)),
        Turn("basket", ToAndFro(Round, 1, 4, -4)),
        Turn("bag*", ToAndFro(Round, 2, -9, 9)));

    public static AnimatorMachine Helicopter { get; } = Vehicle(bob: 0.12f, rock: 3,
        Show("blades", (0, "fast")),
        Scale("rotor", ToAndFro(Round, 18, (1, 1), (0.72f, 1))),
        Turn("tail-rotor", Key.Linear(0, 0), Key.Linear(Round, -8 * 360)));

    /// <summary>
    /// Sail and jib swap the same two widths with equal counts, so one is narrow while the other is
    /// wide.
    /// </summary>
    public static AnimatorMachine Sailboat { get; } = Vehicle(bob: 0.04f, rock: 2.5f,
        Scale("sail", ToAndFro(Round, 2, (0.94f, 1), (1.04f, 1))),
        Scale("jib", ToAndFro(Round, 2, (1.04f, 1), (0.94f, 1))),
        Turn("arm-right", ToAndFro(Round, 4, 0, -20)));

    /// <summary>
    /// Two puffs fill a round. Each jumps back to its start between 1.49 and 1.5 s, and again as
    /// the clip repeats; the scale is 0 at those moments, which hides the jump, so change both key
    /// lists together.
    /// </summary>
    public static AnimatorMachine Tug { get; } = Vehicle(bob: 0.04f, rock: 2,
        Move("smoke*", (0, 0.1f, -0.25f), (1.49f, -0.3f, 0.3f), (1.5f, 0.1f, -0.25f), (Round, -0.3f, 0.3f)),
        Scale("smoke*", (0, 0), (0.7f, 1.15f), (1.2f, 1.1f), (1.49f, 0), (2.2f, 1.15f), (2.7f, 1.1f), (Round, 0)));

    public static AnimatorMachine Rowboat { get; } = Vehicle(bob: 0.04f, rock: 2,
        Turn("oar", ToAndFro(Round, 2, 0, -25)),
        Turn("arm-left", ToAndFro(Round, 4, 0, -18)),
        Turn("leaves", ToAndFro(Round, 2, -6, 6)));

    /// <summary>
    /// Has no Go or Stall, since these craft are not dragged; ShuttleTransport moves them and this
    /// only stirs their parts.
    /// </summary>
    public static AnimatorMachine FarVehicle { get; } = new()
    {
        States = [Always(Round,
            Lift("body", ToAndFro(Round, 1, -0.02f, 0.02f)),
            Scale("propeller", ToAndFro(Round, 15, (1, 1), (1, 0.4f))),
            Scale("smoke", ToAndFro(Round, 3, 0.85f, 1.15f)))],
        Above = [Driver(Movements.Still)],
    };

    /// <summary>The cat, the crab, the gull and the seal. Each has some of these parts.</summary>
    public static AnimatorMachine Neighbor { get; } = new()
    {
        States = [Always(2 * Round,
            Turn("tail", ToAndFro(2 * Round, 3, -5, 9)),
            Turn("rod", ToAndFro(2 * Round, 2, 0, -2.5f)),
            Turn("line", ToAndFro(2 * Round, 3, -3, 3)),
            Turn("claw-left", ToAndFro(2 * Round, 4, -6, 12)),
            Turn("claw-right", ToAndFro(2 * Round, 4, 6, -12)),
            Turn("flipper", ToAndFro(2 * Round, 3, -6, 10)),
            Turn("wing", ToAndFro(2 * Round, 2, 0, -4)))],
        Above = [Driver(_blink)],
    };

    public static AnimatorMachine Wave { get; } = new() { States = [Always(2, Move(Middle, ToAndFro(2, 1, (-0.08f, 0), (0.08f, 0))))] };

    public static AnimatorMachine Coast { get; } = new() { States = [Always(Round, Scale("lamp-glow", ToAndFro(Round, 1, 0.7f, 1.3f)))] };

    /// <summary>
    /// One full turn a minute, 6 degrees a second; ending on a whole turn keeps the repeat from
    /// showing.
    /// </summary>
    public static AnimatorMachine Sunshine { get; } = new() { States = [Always(60, Turn(Middle, Key.Linear(0, 0), Key.Linear(60, -360)))] };

    /// <param name="bob">Height of its bobbing, in units up and down.</param>
    /// <param name="rock">Angle of its rocking, in degrees to either side.</param>
    /// <param name="works">What its own parts do on the way.</param>
    private static AnimatorMachine Vehicle(float bob, float rock, params ClipItem[] works) => new()
    {
        States =
        [
            new(Default, Movements.Float),
            Once("Stall", _stall),
            new("Go", new Clip("go", Round,
            [
                Lift("body", ToAndFro(Round, 1, -bob, bob)),
                Turn("body", (0, 0), (Round / 4, rock), (Round * 3 / 4, -rock), (Round, 0)),
                Turn("flag", ToAndFro(Round, 6, -5, 6)),
                .. works,
            ]) { Loops = true }),
        ],
        Above = [Driver(_blink)],
    };

    /// <param name="rest">What is seen of those aboard until a finger comes.</param>
    private static MachineLayer Driver(Clip rest) => new("Driver", new("Watch", rest), Once(Touched, _greet, then: "Watch"));

    /// <summary>
    /// The seconds must equal the span of the items' keys, and these should end where they began,
    /// or the loop jumps.
    /// </summary>
    private static MachineState Always(float seconds, params ReadOnlySpan<ClipItem> items) =>
        new(Default, new Clip("always", seconds, items) { Loops = true });
}
