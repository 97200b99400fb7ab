/*
 * Holds the clips for laughter, bumps, jelly, pepper, a lick and a blush, which PilotStateMachine
 * ties to its states. Each is an Act with a length and a list of tracks, and a track gives one
 * part of him, or a pattern such as "eye*", its values at set times. Helpers such as Arms and
 * Reach yield several tracks and are therefore spread into the list. A part that a clip switches
 * on, such as the cheeks, tongue or blush, is switched off again by its end: in Puffs at 0.95 of
 * 1.3, in Blushes at 2 of 2.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Planes.PilotClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>What the pilot thinks of the things that he flies into.</summary>
internal static class PilotReactionAnimations
{
    /// <summary>
    /// The colour that Pepper gives to his face and ears: red stays at 255 while green falls to 122
    /// and blue to 92. Both tints go from white at 0 to this at 0.5, hold it until 1.8 because two
    /// neighbouring keys have the same value, and are white again at 2.6, the length of the clip,
    /// so that no red is left over. Keep this field above Pepper: static initialisers run in the
    /// order of the text, and a clip built earlier would take the default value of the field
    /// instead of this colour.
    /// </summary>
    private static readonly Color _hot = Color.Parse("#ff7a5c");

    /// <summary>He giggles behind his paws.</summary>
    public static Clip Giggles { get; } = Act("giggles", 1.4f,
    [
        Lift("body", ToAndFro(1.4f, 7, 0, 0.012f)),
        Turn("head", ToAndFro(1.4f, 3, -9, 9)),
        Lift("head", ToAndFro(1.4f, 7, -0.02f, 0.004f)),
        Turn("arm-left", (0, 146)), Turn("arm-right", (0, -146)), Scale("arm*", (0, 0.9f)),
        Lids((0, "closed")),
        Mouth((0, "open")),
    ]);

    /// <summary>He laughs so much that he beats his plane.</summary>
    public static Clip Drums { get; } = Act("drums", 1.5f,
    [
        Turn("body", ToAndFro(1.5f, 2, -12, 4)),
        Turn("head", ToAndFro(1.5f, 4, -12, 6)),
        Turn("arm-left", ToAndFro(1.5f, 5, -60, -116)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(1.5f, 5, 116, 60)), .. Reach("arm-right"),
        Lids((0, "closed")),
        Scale("mouth*", ToAndFro(1.5f, 5, 1.5f, 1.9f)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// A laugh of 0.8 seconds, little more than half as long as Giggles or Drums. The head is at 14
    /// after 0.15 and still at 8 when the clip ends, and the mouth stays open and wide, so the way
    /// back to rest is left to the blend of 0.25 with which its state returns to Flying. Only the
    /// lids are let go earlier, at 0.7, so his eyes are open before he leaves. The length stands in
    /// three places, the clip, the last head key and the ToAndFro of the lift, and these must
    /// change together.
    /// </summary>
    public static Clip LaughShort { get; } = Act("laugh-short", 0.8f,
    [
        Turn("head", (0, 0), (0.15f, 14), (0.8f, 8)),
        Lift("head", ToAndFro(0.8f, 4, 0, 0.018f)),
        Lids((0, "closed"), (0.7f, null)),
        Scale("mouth*", (0, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>His cap slips over his eyes, and he pushes it up again.</summary>
    public static Clip CapSlips { get; } = Act("cap-slips", 1.6f,
    [
        Stretch(Whole, (0, 0.84f), (0.14f, 1.06f), (0.3f, 1)),
        Cap((0, 0.06f), (0.14f, -0.17f), (0.85f, -0.17f), (1.05f, 0.03f), (1.2f, 0)),
        Turn("head", (0, 12), (0.2f, -6), (0.45f, 8), (0.7f, -8), (0.9f, 0), (1.6f, 0)),
        Turn("arm-left", (0, -60), (0.3f, -96), (0.5f, -70), (0.7f, -96), (0.85f, -136), (1.05f, -152), (1.6f, -60)), .. Reach("arm-left"),
        Turn("arm-right", (0, 60), (0.3f, 70), (0.5f, 96), (0.7f, 70), (1.6f, 40)), .. Reach("arm-right"),
        Scale("eye*", (0.9f, 1.25f), (1.6f, 1.1f)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "o"), (1.05f, "open")),
    ]);

    /// <summary>It has shaken him, from the ears down.</summary>
    public static Clip Shakes { get; } = Act("shakes", 1.1f,
    [
        Turn("head", (0, 24), (0.1f, -20), (0.2f, 18), (0.32f, -14), (0.45f, 10), (0.6f, -6), (0.8f, 0), (1.1f, 0)),
        Move(Whole, (0, -0.05f, 0), (0.1f, 0.03f, 0), (0.2f, -0.02f, 0), (0.35f, 0, 0), (1.1f, 0, 0)),
        Cap((0, 0.1f), (0.25f, 0), (0.35f, 0.03f), (0.45f, 0)),
        .. Arms((0, 110), (0.3f, 70), (1.1f, 50)),
        Lids((0, "closed"), (0.5f, null)),
        Scale("eye*", (0.5f, 1.2f), (1.1f, 1)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "o"), (0.65f, "open")),
    ]);

    /// <summary>It has knocked the air out of him, and he blows up his cheeks.</summary>
    public static Clip Puffs { get; } = Act("puffs", 1.3f,
    [
        Stretch("body", (0, 0.82f), (0.2f, 1.06f), (0.9f, 1.04f), (1.3f, 1)),
        Lift("head", (0, -0.06f), (0.2f, 0.02f), (1.3f, 0)),
        Switch("cheeks", (0, true), (0.95f, false)), Scale("cheeks", (0, 0.8f), (0.2f, 1.35f), (0.8f, 1.25f), (0.95f, 0.9f)),
        Scale("eye*", (0, 1.3f)), Scale("pupil*", (0, 0.7f)),
        .. Arms((0, 96), (0.3f, 80), (1.3f, 60)),
        Mouth((0, "o"), (0.95f, "open")),
    ]);

    /// <summary>Stars go round his head.</summary>
    public static Clip Stunned { get; } = Act("stunned", 2.4f,
    [
        Turn("head", ToAndFro(2.4f, 2, -14, 14)),
        Turn("body", ToAndFro(2.4f, 2, 6, -6)),
        Cap((0, -0.03f)), Turn("hat", (0, 7)),
        Gaze((0, 1, 0), (0.3f, 0, 1), (0.6f, -1, 0), (0.9f, 0, -1), (1.2f, 1, 0), (1.5f, 0, 1), (1.8f, -1, 0), (2.1f, 0, -1), (2.4f, 1, 0)),
        Lids((0, "half")),
        Scale("mouth*", (0, 1.3f, 0.8f)),
        Mouth((0, "o")),
        .. HeroHeadEffects.Dizzy(2.4f, 2),
    ]);

    /// <summary>Something soft has swallowed his plane: he wobbles with it.</summary>
    public static Clip InJelly { get; } = Act("in-jelly", 2,
    [
        Scale(Whole,
            (0, 1.14f, 0.86f), (0.25f, 0.9f, 1.12f), (0.5f, 1.12f, 0.9f), (0.75f, 0.92f, 1.08f),
            (1, 1.08f, 0.94f), (1.25f, 0.95f, 1.05f), (1.5f, 1.05f, 0.96f), (2, 1, 1)),
        Turn("head", ToAndFro(2, 4, -7, 7)),
        .. Arms(ToAndFro(2, 4, 74, 92)),
        Switch("cheeks", (0, true), (1.7f, false)), Scale("cheeks", ToAndFro(2, 4, 1.1f, 1.3f)),
        Scale("eye*", (0, 1.25f)),
        Gaze((0, -1, 0), (0.5f, 1, 0), (1, -1, 0), (1.5f, 1, 0), (2, 0, 0)),
        Mouth((0, "o"), (1.6f, "open")),
    ]);

    /// <summary>It was good: his tongue goes from one corner of his mouth to the other.</summary>
    public static Clip Licks { get; } = Act("licks", 1.1f,
    [
        Turn("head", (0, 0), (0.25f, 7), (0.75f, -7), (1.1f, 0)),
        Lids((0, "closed"), (0.95f, null)),
        Mouth((0, "smile")),
        Switch("tongue", (0, true), (0.9f, false)),
        Scale("tongue", (0, 0.2f), (0.15f, 1.1f), (0.75f, 1.1f), (0.9f, 0.2f)),
        Move("tongue", (0.2f, -0.032f, 0), (0.7f, 0.032f, 0)),
        Turn("tongue", (0.2f, -32), (0.7f, 32)),
    ]);

    /// <summary>Somebody admires him: his cheeks turn red, he folds his paws and giggles.</summary>
    public static Clip Blushes { get; } = Act("blushes", 2,
    [
        Switch("blush", (0, true), (2, false)), Fade("blush", (0, 0), (0.35f, 1), (1.6f, 1), (2, 0)),
        Turn("body", ToAndFro(2, 3, -4, 5)),
        Turn("head", (0, 0), (0.35f, 12), (0.75f, 7), (1.15f, 12), (1.6f, 8), (2, 0)),
        Lift("head", (0, 0), (0.35f, -0.015f), (1.6f, -0.015f), (2, 0)),
        .. Ears((0, 0), (0.4f, 26), (1.6f, 20), (2, 0)),
        Turn("arm-left", (0, 40), (0.3f, 88), (0.8f, 80), (1.2f, 88), (1.6f, 82), (2, 40)),
        Turn("arm-right", (0, -40), (0.3f, -80), (0.8f, -88), (1.2f, -80), (1.6f, -86), (2, -40)),
        Gaze((0, 0, 0), (0.25f, -1.1f, -0.5f), (0.6f, -1.1f, -0.5f), (1.4f, 0.3f, 0.2f), (2, 0, 0)),
        Lids((0.55f, "closed"), (1.4f, null)),
        Scale("mouth*", (0, 1), (0.4f, 1.25f), (1.6f, 1.25f), (2, 1)),
        Mouth((0, "smile")),
    ]);

    /// <summary>It was hot: he turns red and fans his tongue.</summary>
    public static Clip Pepper { get; } = Act("pepper", 2.6f,
    [
        Tint("face", (0, Color.White), (0.5f, _hot), (1.8f, _hot), (2.6f, Color.White)),
        Tint("ear-*", (0, Color.White), (0.5f, _hot), (1.8f, _hot), (2.6f, Color.White)),
        Stretch("head", (0, 1), (0.5f, 1.1f), (0.6f, 1.04f), (2, 1.04f), (2.6f, 1)),
        Move("head", ToAndFro(1.4f, 10, (-0.008f, 0), (0.008f, 0), at: 0.4f)),
        Cap((0.4f, 0), (0.6f, 0.12f), (1.8f, 0.1f), (2.1f, 0)),
        Turn("arm-left", ToAndFro(1.6f, 4, -70, -100, at: 0.4f)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(1.6f, 4, 100, 70, at: 0.4f)), .. Reach("arm-right"),
        Scale("eye*", (0, 1), (0.5f, 1.3f), (2, 1.2f), (2.6f, 1)),
        Scale("mouth*", (0, 1), (0.5f, 1.9f), (2, 1.7f), (2.6f, 1)),
        Mouth((0, "o"), (0.4f, "open")),
    ]);
}
