/*
 * Holds the clips that CreaturesGame gives to its heads, bodies and legs. Standing loops while
 * legs wait, each animal has a greeting that lasts CallTime, and the two joy clips play on parts
 * of one creature. Both joys read the same table of jumps, so that a creature made of three
 * separate drawings leaps as one. Parts are addressed by their names in the drawings, where a star
 * stands for any ending.
 */
using static Playhouse.Games.AnimalMixing.AnimalClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>How heads, bodies and legs move. Neighbors stand close, and seams must stay shut: all of it is small.</summary>
internal static class CreatureAnimations
{
    /// <summary>
    /// Length of both joy clips and time of the last jump key. The times in Cheer and UpperJoy are
    /// fixed, and must be adapted if this changes.
    /// </summary>
    private const float JoyTime = 1.7f;
    /// <summary>
    /// Turns a stretch of the legs into a lift of what rides on them. At 0.16 seconds a stretch of
    /// 0.82 gives (0.82 - 1) * 2.5, so bodies and heads sink by 0.45.
    /// </summary>
    private const float LegsHeight = 2.5f;

    /// <summary>The length of a raised arm, which would else reach the neighbor's.</summary>
    private const float Foreshortened = 0.8f;

    /// <summary>Two jumps: how high the feet are, and how far the legs are stretched.</summary>
    private static readonly (float Time, float Height, float Stretch)[] _jumps =
    [
        (0, 0, 1), (0.16f, 0, 0.82f), (0.26f, 0.25f, 1.06f), (0.44f, 0.7f, 1), (0.62f, 0.1f, 1.04f), (0.66f, 0, 0.96f), (0.76f, 0, 0.82f),
        (0.86f, 0.3f, 1.06f), (1.06f, 0.9f, 1), (1.26f, 0.1f, 1.04f), (1.3f, 0, 0.96f), (1.42f, 0, 0.86f), (1.56f, 0, 1.02f),
        (JoyTime, 0, 1),
    ];

    /// <summary>
    /// One clip serves all four drawings of legs, hence legs, tail and tentacles together. Each
    /// motion fits once or twice into the 3.2 seconds, which keeps the loop smooth.
    /// </summary>
    public static Clip Standing { get; } = Living(3.2f,
        Rock("leg-left", 0, -2, 3.2f), Rock("leg-right", 0, 2, 3.2f), Rock("tail", -3, 5, 3.2f, times: 2),
        Rock("tentacle*", -5, 5, 3.2f, times: 2), Rock("tentacle-back*", 5, -5, 3.2f, times: 2));

    /// <summary>
    /// With 4 times, Wag sets eight turns, the first at about 0.07 seconds and the next at 0.21,
    /// between rest at both ends.
    /// </summary>
    public static Clip Lion { get; } = Greeting([
        Scale("mane", (0, 1), (0.2f, 1.12f), (0.85f, 1.1f), (CallTime, 1)), Wag("mane", 5, times: 4), Flap("head", 6),
        .. FlapBoth("ear", 12), Mouth("open")]);

    public static Clip Elephant { get; } = Greeting([.. FlapBoth("ear", 15, times: 3), Flap("trunk", 15), Flap("head", 7), Mouth("open")]);

    /// <summary>
    /// The head turns against the neck, so it stays nearly upright. The mouth has keys of its own
    /// for two short sounds and a long one, and is released before the greeting ends.
    /// </summary>
    public static Clip Giraffe { get; } = Greeting([
        Wag("neck", 9), Wag("head", -7), .. FlapBoth("horn", -14, times: 4), .. FlapBoth("ear", 14, times: 2),
        Show("mouth", (0.03f, "o"), (0.2f, null), (0.28f, "o"), (0.44f, null), (0.52f, "open"), (1, null))]);

    public static Clip Cow { get; } = Greeting([Flap("head", -8), Wag("bell", 22, times: 3), .. FlapBoth("ear", 14, times: 2), Mouth("o")]);

    public static Clip Penguin { get; } = Greeting([.. FlapBoth("arm", 40, times: 5), DrawIn(times: 5), Wag("body", 3)]);

    public static Clip Ladybird { get; } = Greeting([
        .. FlapBoth("shell", 18, times: 2), .. FlapBoth("arm", 25, times: 4), .. FlapBoth("arm-low", 25, times: 3)]);

    public static Clip Sheep { get; } = Greeting([
        Stretch("body", ToAndFro(CallTime, 6, 1, 0.92f)), .. FlapBoth("arm", 28, times: 2), DrawIn(times: 2)]);

    public static Clip Zebra { get; } = Greeting(Wag("arm*", 18, times: 3), Wag("body", 2, times: 3));

    public static Clip Frog { get; } = Greeting([.. FlapBoth("leg", 20, times: 2), Lift("hips", ToAndFro(CallTime, 2, 0, 0.12f))]);

    public static Clip Flamingo { get; } = Greeting(Flap("leg-right", 38, times: 2), Wag("tail", 14, times: 4));

    public static Clip Octopus { get; } = Greeting([
        Wag("tentacle*", 14, times: 3), Wag("tentacle-back*", -14, times: 3), .. FlapBoth("leg", 12, times: 3)]);

    /// <summary>
    /// The right leg leaves the ground at 0.3, just when the left one lands, so one foot is always
    /// down.
    /// </summary>
    public static Clip Crocodile { get; } = Greeting(
        Lift("leg-left", (0, 0), (0.14f, 0.22f), Key.Corner(0.3f, 0), (0.4f, 0)),
        Lift("leg-right", (0.3f, 0), (0.46f, 0.22f), Key.Corner(0.62f, 0), (0.7f, 0)),
        Wag("tail", 15, times: 3));

    public static Clip LegsJoy { get; } = new("joy", JoyTime,
        Lift(Whole, [.. _jumps.Select(jump => (Key)(jump.Time, jump.Height))]),
        Stretch(Whole, [.. _jumps.Select(jump => (Key)(jump.Time, jump.Stretch))]),
        Cheer("leg-left", -12), Cheer("leg-right", 12), Cheer("tail", 14), Cheer("tentacle-left", -16), Cheer("tentacle-right", 16));

    /// <summary>The joy of bodies and heads, which ride on the legs.</summary>
    public static Clip UpperJoy { get; } = new("joy", JoyTime,
        Lift(Whole, [.. _jumps.Select(jump => (Key)(jump.Time, jump.Height + (jump.Stretch - 1) * LegsHeight))]),
        Cheer("arm-left", -70), Cheer("arm-right", 70), Cheer("arm-low-left", -40), Cheer("arm-low-right", 40),
        Cheer("ear-left", -14), Cheer("ear-right", 14),
        Scale("arm*", (0.05f, 1), (0.3f, Foreshortened), (1.25f, Foreshortened), (1.6f, 1)),
        Turn("head", (0, 0), (0.44f, 7), (1.06f, -7), (JoyTime, 0)),
        Show("mouth", (0.15f, "open"), (1.55f, null)),
        Show("lids", (0.28f, "closed"), (0.62f, null)));

    /// <summary>
    /// Give it as many times as the flapping of the arms, so that they are shortest when they are
    /// raised highest.
    /// </summary>
    private static ClipItem DrawIn(int times) => Scale("arm*", ToAndFro(CallTime, times, 1, Foreshortened));

    /// <summary>
    /// Limbs are fully raised at 0.44 and 1.06, the tops of the two jumps, and sink to a quarter
    /// between them: 70 degrees become 17.5. They rest again at 1.5, before the clip ends.
    /// </summary>
    private static ClipItem Cheer(string limb, float angle) =>
        Turn(limb, (0.1f, 0), (0.44f, angle), (0.74f, angle / 4), (1.06f, angle), (1.5f, 0));
}
