using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>How the party's things wait, land, sit in their places and answer a touch.</summary>
internal static class ItemAnimations
{
    // "Play" begins with the drop; the thing arrives this much later.
    private const float Flight = DragToZone.TimeTween;

    private static readonly ClipItem _bob = Lift(Middle, (0, -0.05f), (1.2f, 0.05f), (2.4f, -0.05f));

    public static AnimatorMachine Hat { get; } = Machine(
        waits: Loop(_bob, Sway("pompom", 9)),
        lands: at => [Squash(at), Wobble("pompom", at, 32)],
        sits: Loop(Sway("pompom", 6)));

    public static AnimatorMachine Bow { get; } = Machine(
        waits: Loop(_bob, Sway("loop-left", 4), Sway("loop-right", -4)),
        lands: at =>
            [Scale(Middle, (at, 1), (at + 0.1f, 1.25f), (at + 0.4f, 1)), Wobble("loop-left", at, 16), Wobble("loop-right", at, -16)],
        sits: Loop(Sway("loop-left", 2), Sway("loop-right", -2)));

    public static AnimatorMachine Balloon { get; } = Machine(
        waits: Loop(_bob, Sway("string", 7)),
        lands: at => [Squash(at), Wobble(Whole, at, 9)],
        sits: Loop(Sway(Whole, 4)));

    /// <summary>The cake, whose candle is lit as it lands. The state "Out" blows it out, and a touch lights it again.</summary>
    public static AnimatorMachine Cake { get; } = Machine(
        waits: Loop(_bob, Scale("flame", (0, 0))),
        lands: at => [Squash(at), Scale("flame", (0, 0), (at + 0.1f, 0), (at + 0.3f, 1.6f), (at + 0.6f, 1))],
        sits: Loop(Sway("flame", 7),
            Scale("flame", (0, 1, 1), (0.3f, 0.9f, 1.14f), (0.7f, 1.04f, 0.95f), (1.1f, 0.92f, 1.1f), (1.5f, 1, 0.97f), (2, 0.9f, 1.15f),
                (2.4f, 1, 1))),
        new MachineState("Out", new Clip("out", 0.3f, Scale("flame", (0, 1, 1), (0.1f, 1.5f, 0.7f), (0.3f, 0, 0)))));

    /// <summary>The shadow of a thing, which comes a little after it and goes as it arrives.</summary>
    public static AnimatorMachine Shadow { get; } = new()
    {
        Parameters = [Parameter.Bool("Wanted")],
        States =
        [
            new("Unseen", new Clip("unseen", 1, Fade(Middle, (0, 0)))) { Transitions = [new("Seen", "Wanted") { Blend = 0.7f }] },
            new("Seen", new Clip("seen", 1.8f, Fade(Middle, (0, 1)), Scale(Middle, (0, 1), (0.9f, 1.04f), (1.8f, 1))) { Loops = true })
            {
                Transitions = [new("Unseen", "!Wanted") { Blend = Flight }],
            },
        ],
    };

    /// <param name="lands">What it does from this second on.</param>
    private static AnimatorMachine Machine(Clip waits, Func<float, ClipItem[]> lands, Clip sits, params MachineState[] others) => new()
    {
        States =
        [
            new("Wait", waits),
            new("Play", new Clip("land", Flight + 1, lands(Flight))) { Transitions = [new("Sit")] },
            new("Tickled", new Clip("tickled", 1, lands(0))) { Transitions = [new("Sit")] },
            new("Sit", sits),
            .. others,
        ],
    };

    private static Clip Loop(params ReadOnlySpan<ClipItem> items) => new("loop", 2.4f, items) { Loops = true, StaggersStart = true };

    private static ClipItem Sway(string part, float angle) => Turn(part, (0, 0), (0.6f, angle), (1.8f, -angle), (2.4f, 0));

    private static ClipItem Squash(float at) =>
        Stretch(Whole, (at, 1), (at + 0.08f, 0.78f), (at + 0.24f, 1.12f), (at + 0.38f, 0.95f), (at + 0.55f, 1));

    private static ClipItem Wobble(string part, float at, float angle) =>
        Turn(part, (at, 0), (at + 0.12f, angle), (at + 0.3f, -0.8f * angle), (at + 0.5f, 0.5f * angle), (at + 0.72f, -0.25f * angle),
            (at + 1, 0));
}
