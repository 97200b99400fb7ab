/*
 * Builds the one dance clip of a guest, with the numbers of its GuestMotionStyle worked into the
 * keys. Of picks a private method by guest; each lists tracks for paws, body, head and face and
 * hands them to Dance, which puts all four under the same state. Times are seconds from the start
 * of the clip, and the last keys bring the moving parts back to rest by its end. The paw methods
 * already turn and scale the arms, so a dance either leads the paws or turns the arms itself, as
 * ClapsWithItsEars does, but not both.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>The dance that each guest has for its favorite food.</summary>
internal static class GuestDanceAnimations
{
    /// <summary>
    /// The default arm takes every guest without a case of its own, and would take a new CafeId
    /// too. GuestMotionStyle.Of splits the guests the same way, so pass the style it gives for this
    /// same guest: with its Spring of 1.35 the leaps of 0.06 become 0.081, but with the hippo's 0.6
    /// only 0.036.
    /// </summary>
    public static Clip Of(CafeId guest, GuestMotionStyle its) => guest switch
    {
        CafeId.Fox => Poses(its),
        CafeId.Raccoon => Stirs(its),
        CafeId.Hippo => DoesBallet(its),
        _ => ClapsWithItsEars(its),
    };

    /// <summary>Points up and down in turn, as at a disco, and swings its tail.</summary>
    private static Clip Poses(GuestMotionStyle its) => Dance(1.75f,
    [
        .. its.RightPaw((0, 0, 0), (0.2f, 1.9f, 2.9f), (0.42f, 1.9f, 2.9f), (0.5f, 1.5f, 0.9f), (0.6f, -0.5f, 0.7f), (0.82f, -0.5f, 0.7f),
            (0.9f, 1.5f, 0.9f), (1, 1.9f, 2.9f), (1.22f, 1.9f, 2.9f), (1.3f, 1.5f, 0.9f), (1.4f, -0.5f, 0.7f), (1.75f, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.2f, 0.85f, 0.5f), (1.4f, 0.85f, 0.5f), (1.75f, 0, 0)),
        Turn(Whole, (0, 0), (0.2f, 7), (0.42f, 6), (0.6f, -6), (0.82f, -5), (1, 7), (1.22f, 6), (1.4f, -6), (1.75f, 0)),
        Turn("head", (0, 0), (0.2f, 8), (0.42f, 7), (0.6f, -9), (0.82f, -8), (1, 8), (1.22f, 7), (1.4f, -8), (1.75f, 0)),
        Turn("tail", (0.1f, 0), (0.3f, its.Tail), (0.7f, -its.Tail), (1.1f, its.Tail), (1.5f, -its.Tail), (1.75f, 0)),
        .. Ears((0, 0), (0.2f, -8), (0.6f, 14), (1, -8), (1.4f, 14), (1.75f, 0)),
        Lids((0.14f, "happy"), (0.52f, "open"), (0.94f, "happy"), (1.34f, "open")),
        Mouth((0.1f, "smile"), (0.95f, "laugh"), (1.55f, null)),
    ]);

    /// <summary>Stirs a huge pot with both paws.</summary>
    private static Clip Stirs(GuestMotionStyle its) => Dance(1.8f,
    [
        .. its.RightPaw(Rounds(side: 1)), .. its.LeftPaw(Rounds(side: -1)),
        Move(Whole, [(0, 0, 0), .. ToAndFro(1.35f, 3, (-0.03f, 0), (0.03f, 0), at: 0.2f), (1.8f, 0, 0)]),
        Stretch(Whole, [(0, 1), .. ToAndFro(1.35f, 6, 0.95f, 1.03f, at: 0.2f), (1.8f, 1)]),
        Turn("body", [(0, 0), .. ToAndFro(1.35f, 3, 6, -6, at: 0.2f), (1.8f, 0)]),
        Turn("head", [(0, 0), .. ToAndFro(1.35f, 3, -9, 9, at: 0.2f), (1.8f, 0)]),
        Lift("hat", [(0, 0), .. ToAndFro(1.35f, 6, 0, 0.04f, at: 0.24f), (1.8f, 0)]),
        Turn("hat", [(0, 0), .. ToAndFro(1.35f, 3, 12, -12, at: 0.24f), (1.8f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(1.35f, 3, -its.Tail, its.Tail, at: 0.26f), (1.8f, 0)]),
        Lids((0.1f, "happy"), (1.6f, null)),
        Mouth((0.08f, "laugh"), (1.6f, null)),
    ]);

    /// <summary>Stands on tiptoe, turns once, and lands heavily.</summary>
    private static Clip DoesBallet(GuestMotionStyle its) => Dance(1.7f,
    [
        .. its.RightPaw((0, 0, 0), (0.28f, 2.1f, 2.9f), (0.4f, 2.1f, 2.9f), (0.66f, 1.7f, 0.9f), (0.78f, 1.7f, 0.9f), (0.94f, 0.2f, 1.1f),
            (1.2f, 0.2f, 1.1f), (1.4f, 1.8f, 1.3f), (1.7f, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.28f, 1.7f, 0.9f), (0.4f, 1.7f, 0.9f), (0.66f, 2.1f, 2.9f), (0.78f, 2.1f, 2.9f), (0.94f, 0.2f, 1.1f),
            (1.2f, 0.2f, 1.1f), (1.4f, 1.8f, 1.3f), (1.7f, 0, 0)),
        Scale(Whole, [(0, 1, 1), (0.12f, 1.05f, 0.93f), (0.28f, 0.98f, 1.05f), (0.82f, 0.98f, 1.05f), (0.88f, 1.04f, 0.95f),
            .. Pirouette(0.94f, 1.24f, 1.08f), (1.34f, 1.09f, 0.87f), (1.52f, 0.98f, 1.03f), (1.7f, 1, 1)]),
        Turn(Whole, (0.1f, 0), (0.3f, 6), (0.4f, 6), (0.66f, -6), (0.78f, -6), (0.92f, 0)),
        Turn("head", (0.1f, 0), (0.3f, 8), (0.4f, 8), (0.66f, -8), (0.78f, -8), (0.92f, 0), (1.4f, -4), (1.7f, 0)),
        .. Ears([(0, 0), .. ToAndFro(1.2f, 4, 0, its.Ears, at: 0.3f), (1.7f, 0)]),
        Lids((0.1f, "shut"), (1.28f, "happy"), (1.6f, null)),
        Mouth((0.1f, "smile"), (1.3f, "laugh"), (1.6f, null)),
    ]);

    /// <summary>Hops while its ears clap above its head.</summary>
    private static Clip ClapsWithItsEars(GuestMotionStyle its) => Dance(1.9f,
    [
        .. its.Leap((0.2f, 0.46f, 0.06f), (0.58f, 0.84f, 0.06f), (0.96f, 1.22f, 0.06f), (1.34f, 1.6f, 0.06f)),
        Turn("ear-left", [(0, 0), .. ToAndFro(1.52f, 4, 26, -20, at: 0.16f), (1.9f, 0)]),
        Turn("ear-right", [(0, 0), .. ToAndFro(1.52f, 4, -26, 20, at: 0.16f), (1.9f, 0)]),
        Turn("arm-left", [(0, 0), .. ToAndFro(1.52f, 4, -20, -95, at: 0.16f), (1.9f, 0)]),
        Turn("arm-right", [(0, 0), .. ToAndFro(1.52f, 4, 20, 95, at: 0.16f), (1.9f, 0)]),
        Turn("head", [(0, 0), .. ToAndFro(1.52f, 2, -8, 8, at: 0.16f), (1.9f, 0)]),
        Lids((0.1f, "happy"), (0.95f, "open"), (1.3f, "happy"), (1.65f, null)),
        Mouth((0.08f, "laugh"), (1.7f, null)),
    ]);

    /// <summary>Keys that lead a paw three times round, as if both held one large spoon.</summary>
    private static Key[] Rounds(float side)
    {
        // Three rounds of eight keys, one for each 45 degrees. Fewer would make the circle
        // coarser, as Reach works out angle and arm length only at the keys.
        const int Steps = 24;
        // Steps + 1 keys for the rounds, since both ends count, and one at rest on either side:
        // 27. The first is not written below and stays all zeros, which Reach reads as time 0 with
        // the paw at rest.
        var keys = new Key[Steps + 3];
        for (var i = 0; i <= Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau * 3 / Steps);
            // The rounds last from 0.2 to 1.55 seconds, like the sway in Stirs. X counts outwards
            // for either paw, so side reverses the cosine to move both the same way: at i = 0 the
            // right paw is 0.95 out and the left -0.55, which is 0.55 on the right side too. They
            // stay 0.4 apart at equal height, and y keeps between 0.63 and 1.47, so no key is
            // mistaken for the 0, 0 of rest.
            keys[i + 1] = (0.2f + 1.35f * i / Steps, 0.2f + side * cos * 0.75f, 1.05f + sin * 0.42f);
        }
        // Back at rest at 1.8, the length of Stirs; change both together.
        keys[^1] = (1.8f, 0, 0);
        return keys;
    }

    /// <summary>
    /// One state name serves all four, so whoever plays the dance needn't know which guest it is.
    /// </summary>
    private static Clip Dance(float length, params ReadOnlySpan<ClipItem> lines) => Act(GuestActions.Dance, length, lines);
}
