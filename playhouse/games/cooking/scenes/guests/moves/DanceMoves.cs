/*
 * Gives a guest its dance as a clip: Of picks one of four private methods by the guest's id, and
 * that method lists its tracks and passes them to Dance, which adds the name they share. The
 * temper passed in supplies the paw tracks, the leaps and the measures for ears and tail. The keys
 * written out here start and end at rest, and the tracks of lids and mouth close with null, so a
 * dance leaves no pose of its own behind.
 */
using static Playhouse.Games.Cooking.GuestPose;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>The dance that each guest has for its favourite food.</summary>
internal static class DanceMoves
{
    /// <summary>
    /// The last arm takes every other id, so a guest without a dance of its own claps with its ears
    /// instead of raising an error. CafeId names foods as well, and Of would answer CafeId.Vanilla
    /// with that same clip. A new dance needs its arm above the last one, because the compiler
    /// rejects an arm that can no longer be reached.
    /// </summary>
    public static Clip Of(CafeId guest, GuestTemper its) => guest switch
    {
        CafeId.Fox => Poses(its),
        CafeId.Raccoon => Stirs(its),
        CafeId.Hippo => DoesBallet(its),
        _ => ClapsWithItsEars(its),
    };

    /// <summary>A disco star: up there, down here, and its tail says the rest.</summary>
    private static Clip Poses(GuestTemper its) => Dance(1.75f,
    [
        .. its.RightPaw((0, 0, 0), (0.2f, 1.5f, 2.95f), (0.42f, 1.5f, 2.95f), (0.6f, -0.5f, 0.7f), (0.82f, -0.5f, 0.7f), (1, 1.5f, 2.95f), (1.22f, 1.5f, 2.95f),
            (1.4f, -0.5f, 0.7f), (1.75f, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.2f, 0.85f, 0.5f), (1.4f, 0.85f, 0.5f), (1.75f, 0, 0)),
        Turn(Whole, (0, 0), (0.2f, -7), (0.42f, -6), (0.6f, 6), (0.82f, 5), (1, -7), (1.22f, -6), (1.4f, 6), (1.75f, 0)),
        Turn("head", (0, 0), (0.2f, -10), (0.42f, -8), (0.6f, 10), (0.82f, 8), (1, -10), (1.22f, -8), (1.4f, 8), (1.75f, 0)),
        Turn("tail", (0.1f, 0), (0.3f, its.Tail), (0.7f, -its.Tail), (1.1f, its.Tail), (1.5f, -its.Tail), (1.75f, 0)),
        .. Ears((0, 0), (0.2f, -8), (0.6f, 14), (1, -8), (1.4f, 14), (1.75f, 0)),
        Lids((0.06f, "half"), (1.5f, null)),
        Mouth((0.1f, "smile"), (0.95f, "laugh"), (1.55f, null)),
    ]);

    /// <summary>It stirs a pot that is as large as the café.</summary>
    private static Clip Stirs(GuestTemper its) => Dance(1.8f,
    [
        .. its.Paws((0, 0, 0), (0.18f, 0.3f, 1.1f), (1.5f, 0.3f, 1.1f), (1.8f, 0, 0)),
        Turn("arm-left", [(0, 0), .. ToAndFro(1.3f, 3, 40, 78, at: 0.2f), (1.8f, 0)]),
        Turn("arm-right", [(0, 0), .. ToAndFro(1.3f, 3, -78, -40, at: 0.2f), (1.8f, 0)]),
        Move(Whole, [(0, 0, 0), .. ToAndFro(1.3f, 3, (-0.04f, 0), (0.04f, 0), at: 0.2f), (1.8f, 0, 0)]),
        Stretch(Whole, [(0, 1), .. ToAndFro(1.3f, 6, 0.95f, 1.04f, at: 0.2f), (1.8f, 1)]),
        Turn("body", [(0, 0), .. ToAndFro(1.3f, 3, -6, 6, at: 0.2f), (1.8f, 0)]),
        Turn("head", [(0, 0), .. ToAndFro(1.3f, 3, 9, -9, at: 0.2f), (1.8f, 0)]),
        Lift("hat", [(0, 0), .. ToAndFro(1.3f, 6, 0, 0.04f, at: 0.24f), (1.8f, 0)]),
        Turn("hat", [(0, 0), .. ToAndFro(1.3f, 3, 12, -12, at: 0.24f), (1.8f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(1.3f, 3, -its.Tail, its.Tail, at: 0.26f), (1.8f, 0)]),
        Lids((0.1f, "happy"), (1.6f, null)),
        Mouth((0.08f, "laugh"), (1.6f, null)),
    ]);

    /// <summary>As light as a feather, or so it feels.</summary>
    private static Clip DoesBallet(GuestTemper its) => Dance(1.7f,
    [
        .. its.Paws((0, 0, 0), (0.3f, 0.75f, 3.1f), (1.3f, 0.75f, 3.1f), (1.7f, 0, 0)),
        Scale(Whole, (0, 1, 1), (0.14f, 1.05f, 0.92f), (0.4f, 0.97f, 1.07f), (0.6f, -0.97f, 1.07f), (0.8f, 0.97f, 1.07f), (1, -0.97f, 1.07f), (1.2f, 0.97f, 1.07f),
            (1.42f, 1.07f, 0.9f), (1.6f, 0.99f, 1.02f), (1.7f, 1, 1)),
        Lift(Whole, (0.14f, 0), (0.4f, 0.04f), (1.2f, 0.04f), (1.38f, 0)),
        Turn("head", (0, 0), (0.3f, 6), (1.2f, 6), (1.5f, -4), (1.7f, 0)),
        .. Ears([(0, 0), .. ToAndFro(1, 4, 0, its.Ears, at: 0.3f), (1.6f, 0)]),
        Lids((0.1f, "shut"), (1.3f, "happy"), (1.6f, null)),
        Mouth((0.1f, "smile"), (1.3f, "laugh"), (1.6f, null)),
    ]);

    /// <summary>It hops, and its ears clap the time above its head.</summary>
    private static Clip ClapsWithItsEars(GuestTemper its) => Dance(1.9f,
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

    /// <summary>
    /// Puts all four dances under one name, so a dance is asked for without knowing whose it is,
    /// and a change of the name has to reach whoever asks for it. The length has to cover the last
    /// key: in Stirs the swings start at 0.2 and last 1.3, ending at 1.5, and the rest keys stand
    /// at 1.8, the length given. The tracks come as a span, which cannot be stored in an object, so
    /// they are read during the call.
    /// </summary>
    private static Clip Dance(float length, params ReadOnlySpan<ClipItem> lines) => Act("Dance", length, lines);
}
