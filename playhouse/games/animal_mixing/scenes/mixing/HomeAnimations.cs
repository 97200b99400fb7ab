/*
 * Holds the clips that give the animals of sky, land and water their own living moves, greetings
 * and jump for joy. HomesGame hands the first two kinds to its animals, and
 * MixingStateMachines.ForAnimal makes them the states Play and Greet. Joy is a method because its
 * height depends on the side, and its clip runs in a layer above those states. Clips find what
 * they move by part name or pattern, such as wing-*, so they must agree with the drawings.
 */
using static Playhouse.Games.AnimalMixing.AnimalClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the animals of sky, land and water do beyond the ready movements.</summary>
internal static class HomeAnimations
{
    public static Clip Buzzing { get; } = Living(2,
        Rock("wing-*", -15, 15, 2, times: 16), Lift(Middle, ToAndFro(2, 1, -0.12f, 0.12f)), Rock("ear*", -5, 5, 2, times: 2),
        Show("lids", (1.2f, "closed"), (1.33f, null)));

    /// <summary>
    /// ToAndFro narrows the wings to 0.45, and Y is put back to 1 in each key, so they fold
    /// sideways without losing height.
    /// </summary>
    public static Clip Fluttering { get; } = Living(3,
        Scale("wings", [.. ToAndFro(3, 7, 1, 0.45f).Select(key => key with { Y = 1 })]), Lift(Middle, ToAndFro(3, 1, -0.3f, 0.1f)),
        Rock(Middle, -6, 6, 3, times: 2), Show("lids", (2, "closed"), (2.13f, null)));

    /// <summary>
    /// The spout overshoots to 1.05, settles at 1 and is gone by 1.9 of the 3 seconds, which leaves
    /// a pause before the next one.
    /// </summary>
    public static Clip Spouting { get; } = Living(3,
        Scale("spout", (0, 0), (0.4f, 1.05f), (0.9f, 0.92f), (1.4f, 1), (1.9f, 0)),
        Rock("fin-tail", -10, 10, 3, times: 2), Rock("fin-side", -12, 12, 3, times: 2), Rock(Middle, -2, 2, 3),
        Show("lids", (2.3f, "closed"), (2.43f, null)));

    public static Clip Bird { get; } = Greeting(
        Flap("wing-*", -70, times: 5), Wag("tail", 12, times: 3), Flap("head", 12, times: 2), Flap(Middle, 12),
        Show("mouth", (0, "open"), (0.1f, null), (0.16f, "open"), (0.28f, null), (0.34f, "open"), (0.85f, null)));

    /// <summary>Flies a loop.</summary>
    public static Clip Bee { get; } = Greeting(
        Turn(Middle, (0, 0), (CallTime, -360)), Lift(Middle, ToAndFro(CallTime, 1, 0, 0.3f)), Wag("wing-*", 15, times: 9), Mouth("open"));

    public static Clip Fox { get; } = Greeting([
        Flap("head", -9, times: 3), Wag("tail", 14, times: 4), .. FlapBoth("ear", 10, times: 3), Mouth("open")]);

    /// <summary>
    /// The spout shrinks to 0, the size at which Spouting begins, so it doesn't jump when Greet
    /// goes back to Play.
    /// </summary>
    public static Clip Whale { get; } = Greeting(
        Scale("spout", (0, 0.3f), (0.3f, 1.7f), (0.75f, 1.5f), (CallTime, 0)), Wag("fin-tail", 16, times: 3), Flap(Middle, -8),
        Mouth("open"));

    public static Clip Seahorse { get; } = Greeting(
        Lift(Middle, ToAndFro(CallTime, 3, 0, 0.25f)), Flap("head", 10, times: 3), Wag("fin-side", 25, times: 5), Wag("curl", 6),
        Mouth("o"));

    public static Clip Octopus { get; } = Greeting(
        Wag("leg*", 16, times: 3), Stretch(Middle, ToAndFro(CallTime, 2, 1, 1.15f)), Mouth("open"));

    /// <param name="height">Height of the second jump: small for animals whose lanes lie close above each other.</param>
    public static Clip Joy(float height) => new("joy", 1.5f,
        Lift(Whole, (0.1f, 0), (0.38f, 0.8f * height), Key.Corner(0.64f, 0), (0.96f, height), Key.Corner(1.26f, 0), (1.5f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.86f), (0.24f, 1.08f), (0.56f, 1.02f), (0.66f, 0.86f), (0.8f, 1.08f), (1.18f, 1.02f), (1.3f, 0.88f),
            (1.5f, 1)),
        Turn(Whole, (0.1f, 0), (0.38f, 8), (0.96f, -8), (1.3f, 0)),
        Show("mouth", (0.1f, "open"), (1.35f, null)),
        Show("lids", (0.24f, "closed"), (0.56f, null)));
}
