/*
 * Holds a call clip and an idle clip for each picture of the farm, built once as static data.
 * PictureAnimations.Of picks a pair by the picture's name, and AddTo starts both clips together on
 * separate layers, the call once and the idle in a loop. Times are seconds from the start of a
 * clip. Hand-written idle keys end on the value they began with, so that the loop closes without a
 * jump. Where parts move in time with each other, as the rooster's wing does with its two hops,
 * their tracks share start and length and must be changed together.
 */
using static Playhouse.Games.ColoringByTask.PictureClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How the pictures of the farm come alive.</summary>
internal static class FarmAnimations
{
    /// <summary>
    /// The wings take angles of opposite sign, so they mirror each other. In the idle, hat and
    /// wings wait until second 3, long after the call of 1.2 seconds that turns the same parts from
    /// the other layer. The butterfly leaves its place at 0.6 and is back at 3.7, before the round
    /// ends at 4.
    /// </summary>
    public static PictureAnimations Chick { get; } = new(
        Call(1.2f,
            Says((0, 0.42f), (0.54f, 0.84f)),
            Turn("wing-left", ToAndFro(1.2f, 5, 0, -35)),
            Turn("wing-right", ToAndFro(1.2f, 5, 0, 35)),
            Turn("hat", (0, 0), (0.2f, -16), (0.48f, -3), (0.68f, -18), (1.2f, 0))),
        Idle(4,
            Looks((0, 0, 0), (0.8f, 0.12f, 0), (2.4f, 0.14f, 0.05f), (3.2f, 0, 0), (3.5f, 0, -0.06f), (4, 0, 0)),
            Turn("hat", (0, 0), (3, 0), (3.3f, -14), (3.7f, 0)),
            Turn("wing-left", ToAndFro(0.6f, 2, 0, -22, at: 3)),
            Turn("wing-right", ToAndFro(0.6f, 2, 0, 22, at: 3)),
            Move("butterfly", (0.6f, 0, 0), (1.4f, 0.5f, 0.65f), (2.2f, 1.1f, 0.6f), (3, 0.8f, 0.2f), (3.7f, 0, 0)),
            Turn("butterfly", (0.6f, 0), (1.2f, -14), (2.2f, 0), (2.8f, 12), (3.7f, 0)),
            Turn("butterfly-left", ToAndFro(4, 13, 0, -25)),
            Turn("butterfly-right", ToAndFro(4, 13, 0, 25))));

    /// <summary>
    /// The eyes stay closed from 0.1 to 2, around the whole time that the face is held low (0.3 to
    /// 1.9), and the ears twitch only after they open. The items stand in a list because each
    /// Bubble spreads two into it, one that moves and one that fades.
    /// </summary>
    public static PictureAnimations Pig { get; } = new(
        Call(1.2f, Says((0, 0.17f), (0.24f, 0.42f), (0.48f, 0.76f))),
        Idle(4,
        [
            Turn("arm", ToAndFro(2, 5, 0, 6)),
            Looks((0, 0, 0), (0.3f, 0.08f, -0.06f), (1.9f, 0.08f, -0.06f), (2.4f, 0.16f, 0.02f), (3.4f, 0.16f, 0.02f), (4, 0, 0)),
            Turn("ear-left", ToAndFro(1, 2, 0, 14, at: 2.2f)),
            Turn("ear-right", ToAndFro(1, 2, 0, -14, at: 2.4f)),
            Show("eyes", (0.1f, "closed"), (2, null)),
            Lift("duck", ToAndFro(4, 2, 0, 0.06f)),
            Turn("duck", ToAndFro(4, 2, -3, 5)),
            .. Bubble("bubble-1", 0.2f),
            .. Bubble("bubble-2", 0.5f),
            .. Bubble("bubble-3", 0.8f),
        ]));

    /// <summary>The cow, whose tail knocks an apple off the tree into the pail.</summary>
    public static PictureAnimations Cow { get; } = new(
        Call(3,
            Says((0.1f, 0.95f)),
            Turn("bell", (0, 0), (0.25f, 6), (0.6f, -8), (0.95f, 15), (1.3f, -13), (1.65f, 10), (2, -7), (2.35f, 4), (2.7f, -2), (3, 0))),
        Idle(4,
            Looks((0, 0, 0), (0.5f, 0.13f, 0.02f), (2, 0.13f, 0.02f), (2.5f, -0.08f, 0.03f), (3.6f, -0.08f, 0.03f), (4, 0, 0)),
            Move("mouth", ToAndFro(2, 5, (0, 0), (0.1f, 0.03f), at: 2)),
            Turn("flower", ToAndFro(2, 5, 0, -12, at: 2)),
            Turn("tail", ToAndFro(1.8f, 2, 0, 42)),
            Lift("apple", (0, 0), (1.35f, 0), Key.Corner(1.75f, -1.95f), Key.Stepped(1.85f, -2.1f), (2.8f, 0)),
            Fade("apple", (0, 1), (1.75f, 1), Key.Stepped(1.85f, 0), (2.8f, 1)),
            Scale("apple", Key.Stepped(0, 1), (2.8f, 0), (3.4f, 1)),
            Turn("ear-left", ToAndFro(0.5f, 2, 0, -18, at: 2)),
            Turn("ear-right", ToAndFro(0.5f, 2, 0, 18, at: 2.4f)),
            Turn("tuft", ToAndFro(4, 4, 0, 6)),
            Turn("bell", ToAndFro(4, 2, -3, 3))));

    /// <summary>The rooster crows, and the horse answers.</summary>
    public static PictureAnimations Barn { get; } = new(
        Call(1.6f,
            Turn("rooster", (0, 0), (0.26f, -8), (0.42f, -16), (0.85f, -16), (1.05f, 0)),
            Show("beak",
                (0, "open"), (0.1f, null), (0.14f, "open"), (0.23f, null), (0.27f, "open"), (0.37f, null), (0.41f, "open"), (0.9f, null)),
            Turn("wing", ToAndFro(0.9f, 5, 0, 50)),
            Says((0.95f, 1.5f)),
            Show("eyes", (0.95f, "closed"), (1.5f, null))),
        Idle(4,
            Looks(
                (0, 0, 0), (1.5f, 0, 0), (1.9f, 0.1f, -0.02f), (2.9f, 0.1f, -0.02f),
                (3.3f, -0.06f, 0.03f), (3.7f, -0.06f, 0.03f), (4, 0, 0)),
            Turn("mane", ToAndFro(4, 4, -4, 6)),
            Turn("ear-left", ToAndFro(0.6f, 2, 0, 16, at: 1.8f)),
            Turn("ear-right", ToAndFro(0.6f, 2, 0, -16, at: 3.2f)),
            Hops("rooster", 0.18f, 2, at: 1.8f),
            Turn("wing", ToAndFro(2 * HopTime, 3, 0, 50, at: 1.8f)),
            Turn("plumes", ToAndFro(4, 4, 0, -9)),
            Hops("chick", 0.24f, 3, at: 2.5f),
            Turn("chick", ToAndFro(1, 2, 0, 14, at: 0.6f))));

    /// <summary>
    /// One round lasts 4 seconds, as long as the pig's idle, so a bubble ends at the share it began
    /// with; change both together. A start of 0.2 puts it at (0.03, 0.36) when the clip begins, and
    /// 0.5 at (0.075, 0.9), which keeps the bubbles apart.
    /// </summary>
    private static ClipItem[] Bubble(string part, float start) => Streams(part, 4, rounds: 1, start, way: (0.15f, 1.8f));
}
