/*
 * Holds the dinosaurs' movements as clips whose keys pair a time in seconds with a value for a
 * named part. Most pass through Figure, which adds laughing lids and an open mouth for the span
 * called joy; Yawns needs lids of its own and is built directly. The properties are made once and
 * shared, while Rests makes a new clip for each length it is given. DinoFriend turns these clips
 * into animator states and uses an answer's clip name as the name its touch reaction triggers, so
 * the names within one dinosaur must differ. Hatching triggers "cheers" by that very text.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

/// <summary>What the dinosaurs of the valley do when they are touched, each its own thing, and what they do for themselves.</summary>
internal static class DinoAnimations
{
    /// <summary>Its long neck sways to what it hums.</summary>
    public static Clip Hums { get; } = Figure("hums", 2.2f, (0.2f, 1.7f),
        Turn("neck", (0, 0), (0.35f, 14), (0.85f, 1), (1.35f, 13), (1.8f, 1), (2.2f, 0)),
        Turn("head", (0, 0), (0.35f, -12), (0.85f, 8), (1.35f, -10), (1.8f, 2), (2.2f, 0)),
        Stretch("neck", (0, 1), (0.35f, 1.04f), (0.85f, 0.97f), (1.35f, 1.04f), (1.9f, 1)),
        Turn("tail", ToAndFro(2.2f, 3, 0, 9)));

    /// <summary>Looks over its back at its own tail, which wags.</summary>
    public static Clip LooksBack { get; } = Figure("looks back", 2.1f, (0.3f, 1.8f),
        Turn("neck", (0, 0), (0.4f, 24), (1.5f, 22), (2.1f, 0)),
        Turn("head", (0, 0), (0.4f, 12), (0.62f, 2), (0.84f, 14), (1.06f, 2), (1.28f, 14), (1.5f, 6), (2.1f, 0)),
        Stretch(Whole, ToAndFro(1.3f, 4, 1, 0.97f, at: 0.3f)),
        Turn("tail", (0, 0), (0.3f, -22), (0.5f, 4), (0.7f, -22), (0.9f, 4), (1.1f, -22), (1.3f, 4), (1.8f, 0)));

    /// <summary>Its plates swing up one after the other, as they sound.</summary>
    public static Clip RipplesPlates { get; } = Figure("ripples", 1.5f, (0.1f, 1.1f),
        Ripple("plate-1", 0), Ripple("plate-2", 0.07f), Ripple("plate-3", 0.14f),
        Ripple("plate-4", 0.21f), Ripple("plate-5", 0.28f), Ripple("plate-6", 0.35f),
        Stretch(Whole, (0, 1), (0.12f, 0.95f), (0.34f, 1.03f), (0.6f, 1)),
        Turn("tail", (0, 0), (0.3f, 14), (0.6f, -8), (0.9f, 8), (1.3f, 0)),
        Turn("head", (0, 0), (0.3f, 8), (0.9f, 6), (1.4f, 0)));

    /// <summary>Four heavy steps on the spot.</summary>
    public static Clip Marches { get; } = Figure("marches", 1.6f, (0.2f, 1.4f),
        Lift("leg-near-front", Step(0)), Lift("leg-far-back", Step(0)), Lift("leg-near-back", Step(0.24f)),
        Lift("leg-far-front", Step(0.24f)),
        Stretch(Whole, ToAndFro(0.96f, 4, 1, 0.96f)),
        Turn(Whole, ToAndFro(0.96f, 2, 0, 2.5f)),
        Turn("head", (0, 0), (0.12f, 8), (0.36f, -3), (0.6f, 8), (0.84f, -3), (1.15f, 11), (1.5f, 0)),
        Turn("tail", ToAndFro(1.2f, 3, 0, 13)));

    /// <summary>Paints a great arc into the air.</summary>
    public static Clip Paints { get; } = Figure("paints", 2, (0.2f, 1.6f),
        Turn("arm-near", (0, 0), (0.2f, -14), (0.55f, 46), (0.9f, -10), (1.25f, 40), (1.7f, -5), (2, 0)),
        Turn("forearm-near", (0, 0), (0.25f, -16), (0.6f, 24), (0.95f, -16), (1.3f, 20), (1.8f, 0)),
        Turn("hat", (0, 0), (0.3f, 7), (0.6f, -6), (0.9f, 6), (1.2f, -4), (1.6f, 0)),
        Turn("head", (0, 0), (0.5f, 6), (1, -4), (1.5f, 4), (2, 0)),
        Turn("tail", ToAndFro(2, 2, 0, 10)));

    /// <summary>Nods so that its hat flies up.</summary>
    public static Clip TossesHat { get; } = Figure("tosses hat", 1.7f, (0.15f, 1.4f),
        Lift("hat", (0, 0), (0.22f, 0.16f), (0.75f, 0.14f), (1, 0)),
        Turn("hat", (0, 0), (0.22f, 14), (0.75f, 10), (1, -4), (1.2f, 0)),
        Turn("head", (0, 0), (0.3f, 9), (0.8f, 7), (1.1f, -3), (1.5f, 0)),
        Turn("arm-far", (0, 0), (0.25f, -16), (0.5f, 4), (0.75f, -16), (1.2f, 0)),
        Stretch(Whole, (0.85f, 1), (1, 0.95f), (1.2f, 1.02f), (1.4f, 1)),
        Turn("tail", ToAndFro(1.6f, 2, 0, 10)));

    /// <summary>Hops, and her tail becomes a wheel.</summary>
    public static Clip Fans { get; } = Figure("fans", 1.6f, (0.1f, 1.2f),
        Lift(Whole, (0.1f, 0), (0.3f, 0.12f), (0.5f, 0), (0.68f, 0.08f), (0.86f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.88f), (0.2f, 1.08f), (0.5f, 0.9f), (0.62f, 1.05f), (0.88f, 0.93f), (1.05f, 1)),
        Turn("tail", (0, 0), (0.3f, 8), (1.1f, 6), (1.5f, 0)),
        Scale("tail", (0, 1), (0.3f, 1.1f), (1.1f, 1.08f), (1.5f, 1)),
        Turn("feather-1", (0, 0), (0.3f, -12), (1.1f, -10), (1.5f, 0)), Turn("feather-2", (0, 0), (0.3f, -6), (1.1f, -5), (1.5f, 0)),
        Turn("feather-4", (0, 0), (0.3f, 6), (1.1f, 5), (1.5f, 0)), Turn("feather-5", (0, 0), (0.3f, 12), (1.1f, 10), (1.5f, 0)),
        Turn("crest", ToAndFro(1, 4, 0, 9)));

    /// <summary>Flaps its arms as if they were wings.</summary>
    public static Clip Flaps { get; } = Figure("flaps", 1.4f, (0.05f, 1.2f),
        Turn("arm-near", ToAndFro(1, 6, 0, -48)), Turn("arm-far", ToAndFro(1, 6, 0, 48)),
        Lift(Whole, (0.15f, 0), (0.4f, 0.08f), (0.55f, 0.06f), (0.72f, 0.09f), (0.95f, 0)),
        Stretch(Whole, (0, 1), (0.15f, 0.9f), (0.35f, 1.05f), (0.95f, 0.92f), (1.15f, 1)),
        Turn("leg*", ToAndFro(0.6f, 3, 0, 16, at: 0.3f)),
        Turn("crest", ToAndFro(1.2f, 5, 0, 10)),
        Turn("head", ToAndFro(1.2f, 2, 0, 6)));

    /// <summary>Runs so fast that it gets nowhere.</summary>
    public static Clip Races { get; } = Figure("races", 1.9f, (0.2f, 1.5f),
        Turn(Whole, (0, 0), (0.2f, 5), (0.4f, -7), (1.4f, -7), (1.6f, 6), (1.9f, 0)),
        Move(Whole, (0, 0, 0), (0.3f, -0.16f, 0), (1.3f, -0.2f, 0), (1.8f, 0, 0)),
        Turn("leg-near", ToAndFro(1.2f, 7, -34, 34, at: 0.25f)), Turn("leg-far", ToAndFro(1.2f, 7, 34, -34, at: 0.25f)),
        Turn("leg*", (0, 0), (0.2f, 0), (1.6f, 0)),
        Turn("tail", ToAndFro(1.6f, 5, 0, 10)));

    /// <summary>Limbers up: one, two, and high.</summary>
    public static Clip Squats { get; } = Figure("squats", 1.6f, (0.9f, 1.5f),
        Stretch(Whole, (0, 1), (0.2f, 0.8f), (0.42f, 1.04f), (0.5f, 1), (0.7f, 0.8f), (0.92f, 1.06f), (1.2f, 0.9f), (1.4f, 1)),
        Lift(Whole, (0.88f, 0), (1.04f, 0.12f), (1.2f, 0)),
        Turn("arm*", (0, 0), (0.2f, 40), (0.45f, 0), (0.7f, 40), (1, -30), (1.4f, 0)),
        Turn("head", (0, 0), (0.2f, -4), (0.45f, 3), (0.7f, -4), (1.04f, 8), (1.5f, 0)),
        Turn("tail", (0, 0), (0.2f, -12), (0.45f, 6), (0.7f, -12), (1.04f, 12), (1.5f, 0)));

    /// <summary>Rocks on the waves that its flippers make.</summary>
    public static Clip Splashes { get; } = Figure("splashes", 1.9f, (0.1f, 1.6f),
        Turn(Middle, (0, 0), (0.2f, 9), (0.5f, -10), (0.8f, 8), (1.1f, -7), (1.4f, 4), (1.9f, 0)),
        Lift(Middle, (0, 0), (0.2f, -0.08f), (0.45f, 0.14f), (0.75f, -0.06f), (1.05f, 0.1f), (1.4f, -0.02f), (1.9f, 0)),
        Turn("flipper*", ToAndFro(1.6f, 5, 0, 34)), Turn("arm*", ToAndFro(1.6f, 5, 0, -34)),
        Turn("tail", ToAndFro(1.6f, 4, 0, 14)));

    /// <summary>Claps its flippers over its belly, and its head comes up to look.</summary>
    public static Clip Claps { get; } = Figure("claps", 1.5f, (0.1f, 1.3f),
        Turn("arm-near", ToAndFro(1.2f, 4, 0, -30)), Turn("flipper-near", ToAndFro(1.2f, 4, 0, 26)),
        Turn("arm-far", ToAndFro(1.2f, 4, 0, -22)), Turn("flipper-far", ToAndFro(1.2f, 4, 0, 20)),
        Turn("head", (0, 0), (0.3f, -12), (1, -10), (1.5f, 0)),
        Lift(Middle, ToAndFro(1.2f, 4, 0, -0.04f)),
        Turn("tail", (0, 0), (0.4f, 14), (1, 10), (1.5f, 0)));

    /// <summary>Knocks with its hard head: once, twice.</summary>
    public static Clip Knocks { get; } = Figure("knocks", 1.5f, (0.6f, 1.3f),
        Turn(Whole, (0, 0), (0.18f, 9), (0.3f, -7), (0.48f, 7), (0.6f, -7), (0.95f, 2), (1.3f, 0)),
        Turn("head", (0, 0), (0.18f, 12), (0.3f, -18), (0.48f, 10), (0.6f, -18), (0.9f, 4), (1.3f, 0)),
        Turn("tail", (0, 0), (0.3f, 16), (0.6f, -10), (0.9f, 8), (1.4f, 0)));

    /// <summary>Laughs until its belly shakes.</summary>
    public static Clip Laughs { get; } = Figure("laughs", 1.5f, (0.05f, 1.3f),
        Stretch(Whole, (0, 1), (0.1f, 0.94f), (0.19f, 1.02f), (0.28f, 0.94f), (0.37f, 1.02f), (0.46f, 0.94f), (0.55f, 1.02f),
            (0.7f, 0.92f), (1, 1.02f), (1.25f, 1)),
        Turn(Whole, (0, 0), (0.3f, 7), (0.9f, 6), (1.4f, 0)),
        Turn("head", (0, 0), (0.2f, 13), (0.38f, 6), (0.56f, 13), (0.8f, -4), (1.3f, 0)),
        Turn("arm*", ToAndFro(0.9f, 4, 0, 16)),
        Turn("tail", ToAndFro(1.2f, 4, 0, 12)));

    /// <summary>Jumps about, full of giggles.</summary>
    public static Clip Jumps { get; } = Figure("jumps", 1.5f, (0.1f, 1.2f),
        Lift(Whole, (0.1f, 0), (0.28f, 0.2f), (0.46f, 0), (0.64f, 0.26f), (0.84f, 0), (1, 0.1f), (1.14f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.84f), (0.2f, 1.1f), (0.46f, 0.86f), (0.56f, 1.1f), (0.86f, 0.86f), (1, 1.03f), (1.16f, 0.95f),
            (1.3f, 1)),
        Turn(Whole, (0.1f, 0), (0.28f, 9), (0.64f, -9), (1, 0)),
        Turn("arm*", ToAndFro(1.2f, 4, 0, 40)),
        Turn("tail", ToAndFro(1.2f, 5, 0, 22)));

    /// <summary>Yawns and stretches, though it is day.</summary>
    public static Clip Yawns { get; } = new("yawns", 2,
        Show("lids", (0.15f, "half"), (0.4f, "closed"), (1.3f, "half"), (1.55f, null)),
        Show("mouth", (0.3f, "open"), (1.2f, null)),
        Stretch(Whole, (0, 1), (0.3f, 0.95f), (0.8f, 1.08f), (1.1f, 1.07f), (1.4f, 0.96f), (1.7f, 1)),
        Turn("head", (0, 0), (0.3f, -4), (0.8f, 13), (1.15f, 12), (1.5f, -5), (1.9f, 0)),
        Turn("arm-near", (0, 0), (0.8f, 62), (1.1f, 58), (1.6f, 0)), Turn("arm-far", (0, 0), (0.8f, 50), (1.1f, 46), (1.6f, 0)),
        Turn("tail", (0, 0), (0.8f, -16), (1.5f, 6), (2, 0)))
    { ForFigures = true };

    /// <summary>Feels its own tail, which tickles and won't keep still.</summary>
    public static Clip FeelsItsTail { get; } = Figure("feels its tail", 1.5f, (0.3f, 1.3f),
        Turn("tail", ToAndFro(1.2f, 6, 0, 28)),
        Turn("head", (0, 0), (0.2f, 16), (0.9f, 14), (1.4f, 0)),
        Turn(Whole, (0, 0), (0.2f, 5), (0.4f, -4), (0.6f, 5), (0.8f, -4), (1, 3), (1.3f, 0)),
        Turn("arm*", (0, 0), (0.25f, -34), (0.9f, -30), (1.4f, 0)));

    /// <summary>All of them at a feast.</summary>
    public static Clip Cheers { get; } = Figure("cheers", 1.3f, (0.1f, 1.1f),
        Lift(Whole, (0.1f, 0), (0.3f, 0.09f), (0.5f, 0), (0.7f, 0.09f), (0.9f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.92f), (0.22f, 1.05f), (0.5f, 0.93f), (0.62f, 1.05f), (0.92f, 0.94f), (1.15f, 1)),
        Turn("tail", ToAndFro(1.2f, 3, 0, 12)));

    /// <summary>Its life between two touches, another length for each, so that no two move alike.</summary>
    public static Clip Rests(float seconds) => new("rests", seconds,
        Blink(seconds * 0.3f), Blink(seconds * 0.74f),
        Stretch("body", ToAndFro(seconds, 2, 1, 1.012f)),
        Turn("neck", ToAndFro(seconds, 1, -1.5f, 2)),
        Turn("head", (0, 0), (seconds * 0.2f, 2), (seconds * 0.42f, 2), (seconds * 0.5f, -4), (seconds * 0.72f, -4), (seconds * 0.85f, 0)),
        Turn("tail", ToAndFro(seconds, 2, -3, 4)),
        Turn("arm-near", ToAndFro(seconds, 2, 0, 4)),
        Turn("arm-far", ToAndFro(seconds, 2, 0, -4)))
    { ForFigures = true, Loops = true, StaggersStart = true };

    /// <summary>
    /// Closes the lids at the given second and ends that look 0.13 seconds later. Only the start
    /// follows the length of the rest: with 4.9 seconds, Rests blinks from 1.47 to 1.6 and from
    /// about 3.63 to 3.76, and a slower dinosaur blinks less often but just as fast. The later
    /// blink starts at 0.74 of the length, so a rest shorter than half a second would end before
    /// its lids had opened again.
    /// </summary>
    private static ClipItem Blink(float at) => Show("lids", (at, "closed"), (at + 0.13f, null));

    /// <param name="joy">From when to when it laughs, in seconds.</param>
    private static Clip Figure(string name, float length, (float From, float To) joy, params ReadOnlySpan<ClipItem> items) =>
        new(name, length, [.. items, Show("lids", (joy.From, "happy"), (joy.To, null)), Show("mouth", (joy.From, "open"), (joy.To, null))])
        { ForFigures = true };

    /// <summary>Two of four steps, each a quarter of a second after that of the other legs.</summary>
    private static Key[] Step(float at) =>
        [(at, 0), (at + 0.12f, 0.07f), (at + 0.24f, 0), (at + 0.48f, 0), (at + 0.6f, 0.07f), (at + 0.72f, 0)];

    /// <summary>
    /// Starts and ends at 1, the plate's plain height, and swings past it in between, less each
    /// time: up to 1.35, down to 0.9, up to 1.1. It takes 0.55 seconds from its start. Plate-3
    /// starts at 0.14, peaks at 0.26 and is still at 0.69. The starts lie 0.07 apart, less than the
    /// 0.12 a plate needs to its peak, so neighbours overlap and the movement runs along the back
    /// as a wave. The last plate starts at 0.35 and is done at 0.9, well inside the 1.5 seconds of
    /// RipplesPlates; a start after 0.95 would be cut off.
    /// </summary>
    private static ClipItem Ripple(string plate, float at) =>
        Stretch(plate, (at, 1), (at + 0.12f, 1.35f), (at + 0.26f, 0.9f), (at + 0.4f, 1.1f), (at + 0.55f, 1));
}
