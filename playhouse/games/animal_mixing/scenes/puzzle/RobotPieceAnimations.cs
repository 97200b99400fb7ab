/*
 * Makes a separate animator machine for each piece of the robot, chosen by the name of its joint.
 * The lowest layer lets the piece grow, then sway until RobotFigure plays "snap" when it lands.
 * Head and body get further layers above it, so that blinking, lamps and heartbeat run on whatever
 * the lowest layer does.
 */
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the robot's pieces do by themselves: all sway until they snap in, the head has a face, and the body a heart.</summary>
internal static class RobotPieceAnimations
{
    private static readonly Clip _appear = new("appear", 0.5f, Scale(Middle, (0, 0), (0.3f, 1.12f), (0.5f, 1))) { SkipsBlend = true };

    /// <summary>
    /// The first key is at 0.26 seconds, so the piece keeps its size until then and swells to 1.12
    /// at 0.36.
    /// </summary>
    private static readonly Clip _snap = new("snap", 0.7f, Scale(Middle, (0.26f, 1), (0.36f, 1.12f), (0.52f, 0.97f), (0.7f, 1)));

    /// <summary>
    /// Calm blinks once early and twice in quick succession near the end of its 4.4 seconds. Both
    /// triggers work from any state, and both faces return to calm by themselves.
    /// </summary>
    private static readonly MachineLayer _face = new("Face",
        new MachineState("calm", new Clip("calm", 4.4f,
            Show("lids", (1.2f, "closed"), (1.33f, null), (3.6f, "closed"), (3.72f, null), (3.9f, "closed"), (4.02f, null)))
        { Loops = true }),
        new MachineState("glad", new Clip("glad", 1.1f,
            Show("mouth", (0, "open")), Show("lids", (0.1f, "closed"), (0.45f, null)),
            Scale("ear*", (0, 1), (0.15f, 1.15f), (0.4f, 1))))
        { Transitions = [new("calm")] },
        new MachineState("oh",
            new Clip("oh", 0.9f, Show("mouth", (0, "o")), Scale("eye*", (0, 1), (0.15f, 1.12f), (0.7f, 1.12f), (0.9f, 1))))
        { Transitions = [new("calm")] })
    { FromAny = [new("glad", "glad"), new("oh", "oh")] };

    private static readonly Clip _lamps = new("lamps", 1,
        Show("lamp-left", (0, "on"), (0.5f, "off")),
        Show("lamp-right", (0, "off"), (0.5f, "on")))
    { Loops = true };

    private static readonly Clip _unpowered = new("unpowered", 1, Turn("needle", (0, 80)));

    /// <summary>
    /// Scale and needle end where they began, so the beat repeats without a jump.
    /// </summary>
    private static readonly Clip _heartbeat = new("heartbeat", 1,
        Show("light", (0, "on")),
        Scale("heart", (0, 1), (0.1f, 1.18f), (0.25f, 1), (0.35f, 1.1f), (0.55f, 1)),
        Turn("needle", (0, -40), (0.5f, -80), (1, -40)))
    { Loops = true };

    /// <summary>
    /// "snap" has no transition, so a piece that has landed doesn't start to sway again by itself.
    /// </summary>
    public static AnimatorMachine Of(string piece) => new()
    {
        Parameters = [Parameter.Bool("On"), Parameter.Trigger("glad"), Parameter.Trigger("oh")],
        States =
        [
            new("appear", _appear) { Transitions = [new("loose")] },
            new("loose", Sway(Chance.Range(2.6f, 3.6f))),
            new("snap", _snap),
        ],
        Above = piece switch
        {
            "head" => [_face, Powered(Movements.Still, _lamps)],
            "body" => [Powered(_unpowered, _heartbeat)],
            _ => [],
        },
    };

    /// <summary>
    /// Swings to either side and back to the middle: with 3 seconds it leans 2.5 degrees at 0.75
    /// and -2.5 at 2.25. Of draws a new length for each piece, so they don't sway in step.
    /// </summary>
    private static Clip Sway(float seconds) =>
        new("sway", seconds, Turn(Middle, (0, 0), (seconds / 4, 2.5f), (seconds * 3 / 4, -2.5f), (seconds, 0))) { Loops = true };

    /// <summary>
    /// Goes one way only: once "On" is set, the layer blends over 0.8 seconds, in the body turning
    /// the needle from 80 towards -40, and has no transition back.
    /// </summary>
    private static MachineLayer Powered(Clip off, Clip running) => new("Power",
        new MachineState("off", off) { Transitions = [new("on", "On") { Blend = 0.8f }] },
        new MachineState("on", running));
}
