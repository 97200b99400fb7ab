/*
 * Describes the tiger's movements as timed keys, and hands them out together as one
 * FriendAnimations. Nothing is played here: the builders from the static usings take tracks such
 * as Turn, Lift or Lids, each with its own list of keys, and make a clip of them. Times count in
 * seconds from the start of a clip, and within a track they have to rise. Spread builders such as
 * Arms, Ears or Reach give several tracks at once. The sounds named in Say, such as "roars" and
 * "giggle", are also listed in FriendVoice, so a new or renamed one has to be changed in both
 * places.
 */
using Playhouse.Games.MagicSchool;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Dressing.FriendClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Dressing;

/// <summary>The tiger is a cub that would like to be dangerous.</summary>
internal static class TigerAnimations
{
    /// <summary>
    /// The moment in Bored at which the deep breath turns into the roar. Body, head, ears, paws and
    /// mouth hang their keys on it, so that they turn together: the body is tallest at 1.25 - 0.1 =
    /// 1.15 with 1.12, and pressed down to 0.93 at 1.33. The keys before it are plain numbers, the
    /// latest of them the paws' at 0.5. Roar therefore has to stay above 0.6, or the paws' key at
    /// Roar - 0.1 would no longer come after that one.
    /// </summary>
    private const float Roar = 1.25f;
    /// <summary>
    /// The moment of the peep, 1.25 + 0.4 = 1.65, which moves along when Roar is changed. The gap
    /// has to be more than 0.14, because the mouth has a key at Roar + 0.1 = 1.35 and the next at
    /// Peep - 0.04 = 1.61. The keys of the aftermath are plain numbers again: the eyes are widest
    /// from Peep + 0.08 = 1.73 until 2.1. So Peep has to stay below 2.02, which with this gap keeps
    /// Roar below 1.62.
    /// </summary>
    private const float Peep = Roar + 0.4f;

    /// <summary>
    /// Built once by the static initializer, so all users share the same clips. The arms mirror
    /// each other by sign: showing a muscle is about -112 for the left and 112 for the right. In
    /// the march the left leg lifts at 0.25, 1.05 and 1.85 and the right at 0.65 and 1.45, and each
    /// is down 0.1 before the other starts, so one foot is on the floor. The idles lead each part
    /// back to its resting value before they end, or the next clip would start with a jump. In
    /// Eager a track with a single key holds one pose throughout.
    /// </summary>
    public static FriendAnimations All { get; } = new()
    {
        Stands = Breathing("stands", 3.7f, sway: 3, arms: 8),
        HoldsStill = Breathing("holds-still", 3.2f, sway: 3, arms: 18),

        Idles =
        [
            Act("shows-its-muscles", 3,
            [
                Turn("arm-left", (0.1f, 0), (0.5f, -112), (0.75f, -100), (1, -116), (1.25f, -100), (1.5f, -30), (2.6f, -30), (2.9f, 0)),
                Turn("arm-right", (0.1f, 0), (0.5f, 30), (1.3f, 30), (1.7f, 112), (1.95f, 100), (2.2f, 116), (2.45f, 100), (2.9f, 0)),
                .. Reach(0.2f, 1.5f, "arm-left"), .. Reach(1.4f, 2.8f, "arm-right"),
                Stretch("body", (0.1f, 1), (0.5f, 1.06f), (2.4f, 1.06f), (2.8f, 1)),
                Turn("head", (0.1f, 0), (0.5f, 9), (1.3f, 9), (1.7f, -9), (2.4f, -9), (2.9f, 0)),
                Gaze((0.2f, 0, 0), (0.5f, -1, 0.4f), (1.3f, -1, 0.4f), (1.7f, 1, 0.4f), (2.4f, 1, 0.4f), (2.8f, 0, 0)),
                Lids((0.9f, "half"), (1.4f, null), (2.1f, "half"), (2.5f, null)),
            ]),

            Act("wants-to-pounce", 2.4f,
            [
                .. Leap((1.5f, 1.8f, 0.07f)),
                Turn("body", [(0.1f, 0), (0.4f, 0), .. ToAndFro(0.9f, 5, -5, 5, at: 0.45f), (1.5f, 0)]),
                Turn("tail", [(0.1f, 0), .. ToAndFro(1.2f, 5, 10, -14, at: 0.3f), (1.9f, -10), (2.3f, 0)]),
                Lift("head", (0.1f, 0), (0.5f, -0.028f), (1.4f, -0.028f), (1.6f, 0)),
                .. Arms((0.1f, 0), (0.5f, 26), (1.4f, 26), (1.6f, 74), (1.85f, 40), (2.3f, 0)),
                .. Ears((0.1f, 0), (0.5f, 20), (1.4f, 20), (1.6f, -10), (2.2f, 0)),
                Scale("pupil*", (0.2f, 1), (0.6f, 1.14f), (1.5f, 1.14f), (1.9f, 1)),
                Mouth((1.5f, "open"), (2.1f, null)),
            ]),

            Act("marches", 2.4f,
            [
                Lift("leg-left", (0.1f, 0), (0.25f, 0.045f), (0.4f, 0), (0.9f, 0), (1.05f, 0.045f), (1.2f, 0), (1.7f, 0), (1.85f, 0.045f),
                    (2, 0)),
                Lift("leg-right", (0.5f, 0), (0.65f, 0.045f), (0.8f, 0), (1.3f, 0), (1.45f, 0.045f), (1.6f, 0)),
                Turn("arm-left", [(0, 0), .. ToAndFro(1.9f, 3, -36, 10, at: 0.2f), (2.4f, 0)]),
                Turn("arm-right", [(0, 0), .. ToAndFro(1.9f, 3, -10, 36, at: 0.2f), (2.4f, 0)]),
                Turn("body", [(0, 0), .. ToAndFro(1.9f, 3, -3, 3, at: 0.2f), (2.4f, 0)]),
                Lift("head", (0, 0), (0.2f, 0.01f), (2, 0.01f), (2.3f, 0)),
                Turn("tail", [(0, 0), .. ToAndFro(1.9f, 3, -8, 8, at: 0.2f), (2.4f, 0)]),
            ]),
        ],

        // It takes a deep breath for a terrible roar, and a peep comes out. Did anybody hear?
        Bored = Reaction("practises-its-roar", 4.8f,
        [
            Stretch("body", (0, 1), (0.3f, 0.97f), (Roar - 0.1f, 1.12f), (Roar + 0.08f, 0.93f), (Peep, 0.96f), (Peep + 0.2f, 0.9f),
                (2.4f, 0.95f), (4.2f, 0.97f), (4.7f, 1)),
            Turn("head", (0, 0), (0.3f, -3), (Roar - 0.1f, 11), (Roar + 0.08f, -6), (Peep, -5), (Peep + 0.1f, 4), (2.3f, 0), (2.6f, 10),
                (3.1f, 10), (3.4f, -10), (3.9f, -10), (4.4f, 0)),
            Lift("head", (0.3f, 0), (Roar - 0.1f, 0.02f), (Roar + 0.08f, -0.02f), (Peep + 0.15f, -0.012f), (2.4f, -0.03f), (4, -0.03f),
                (4.5f, 0)),
            HeroPaws.Raise(0.5f, 4.5f),
            .. Both(HeroPaws.Hang(0), new(0.5f, 1, -0.7f), new(Roar - 0.1f, 1.7f, 0.6f), new(Roar + 0.1f, 1.5f, 0.35f),
                new(Peep, 1.5f, 0.3f), new(Peep + 0.45f, 1.3f, 0), new(Peep + 0.65f, 0.24f, 0.42f), new(4, 0.24f, 0.42f),
                HeroPaws.Hang(4.6f)),
            .. Ears((0.3f, 0), (Roar - 0.1f, -10), (Roar + 0.1f, 16), (Peep, 10), (Peep + 0.1f, -16), (2.3f, 34), (4, 34), (4.5f, 0)),
            Turn("tail", [(0, 0), (Roar, -24), (Peep, -24), (Peep + 0.1f, 14), .. ToAndFro(2, 3, 10, 4, at: 2.3f), (4.7f, 0)]),
            Scale("mouth*", (0, 1), (Roar, 1), (Roar + 0.1f, 1.6f, 1.5f), (Peep - 0.04f, 1.5f, 1.4f), (Peep + 0.04f, 0.7f), (2.2f, 0.7f),
                (2.6f, 1)),
            Scale("eye*", (Peep, 1), (Peep + 0.08f, 1.2f), (2.1f, 1.2f), (2.4f, 1)),
            Scale("pupil*", (Peep, 1), (Peep + 0.08f, 0.66f), (2.1f, 0.66f), (2.5f, 0.9f), (4.4f, 1)),
            Gaze((2.3f, 0, 0), (2.5f, -1, 0), (3.1f, -1, 0), (3.3f, 1, 0), (3.9f, 1, 0), (4.2f, 0, 0)),
            Lids((0.4f, "closed"), (Roar, "half"), (Peep, "open"), (4.1f, "happy"), (4.6f, "open")),
            Mouth((0.3f, "o"), (Roar, "open"), (Peep, "o"), (2.5f, "smile")),
            Say(0.5f, "breathes-in"), Say(Roar, "roars"),
        ]),

        Tickled = Reaction("holds-its-belly", 1.3f,
        [
            Turn(Whole, [(0, 0), .. ToAndFro(0.9f, 2, 6, -6, at: 0.1f), (1.25f, 0)]),
            Turn("leg-left", (0.1f, 0), (0.25f, -30), (0.4f, 0), (0.6f, 0), (0.75f, -30), (0.9f, 0)),
            Turn("leg-right", (0.35f, 0), (0.5f, 30), (0.65f, 0), (0.85f, 0), (1, 26), (1.15f, 0)),
            Stretch("body", [(0, 1), .. ToAndFro(0.9f, 5, 0.93f, 1.02f, at: 0.1f), (1.2f, 1)]),
            .. Arms([(0, 0), .. ToAndFro(0.9f, 5, -28, -14, at: 0.1f), (1.3f, 0)]),
            Turn("head", [(0, 0), .. ToAndFro(0.9f, 2, 10, -6, at: 0.1f), (1.3f, 0)]),
            Scale("mouth*", [(0, 1), .. ToAndFro(0.9f, 4, 1.2f, 1.4f, at: 0.1f), (1.2f, 1)]),
            .. Ears((0, 0), (0.1f, 22), (0.9f, 16), (1.3f, 0)),
            Lids((0.05f, "happy"), (1.15f, "open")), Mouth((0.05f, "open"), (1.15f, "smile")),
            Say(0.02f, "giggle"),
        ]),

        Jumps = JumpsForJoy("jumps", 0.16f,
        [
            Turn("arm-left", (0, 0), (0.08f, 12), (0.24f, -40), (0.46f, -40), (0.75f, -10)),
            Turn("arm-right", (0, 0), (0.08f, -12), (0.24f, 112), (0.5f, 106), (0.75f, 30)), .. Reach(0, 0.75f, "arm-right"),
            Turn("leg-left", (0.1f, 0), (0.26f, -10), (0.42f, 0)), Turn("leg-right", (0.1f, 0), (0.26f, 44), (0.42f, 0)),
            Turn("tail", (0.08f, 0), (0.26f, 20), (0.5f, -10), (0.75f, 0)),
        ]),

        Eager = LongReaction("cheers-for-it", 1,
        [
            Lift(Whole, ToAndFro(1, 3, 0, 0.03f)),
            Turn("arm-left", ToAndFro(1, 3, -126, -96)), Turn("arm-right", ToAndFro(1, 3, 126, 96)),
            Scale("arm*", (0, 1.2f, 1.35f)), Move("arm-left", (0, -0.03f, -0.01f)), Move("arm-right", (0, 0.03f, -0.01f)),
            Turn("head", ToAndFro(1, 1, 6, -6)),
            .. Ears(ToAndFro(1, 3, 6, -6)),
            Turn("tail", ToAndFro(1, 3, 10, -14)),
            Scale("mouth*", (0, 1.2f)), Scale("pupil*", (0, 1.06f)),
            Mouth((0, "open")),
        ]),

        Doubts = Doubting("thinks-it-over", 1.9f, tilt: 10,
        [
            HeroPaws.Raise(0, 1.9f),
            .. HeroPaws.Hold("arm-left", new(0, 0.3f, 0.02f), new(0.5f, 0.36f, 0.06f), new(0.95f, 0.3f, 0.02f), new(1.45f, 0.36f, 0.06f),
                new(1.9f, 0.3f, 0.02f)),
            Turn("arm-right", (0, -24)),
            Turn("tail", ToAndFro(1.9f, 2, 6, -8)),
        ]),

        // Now it is dangerous. Or at least very handsome.
        Pleased = Admiring("puffs-itself-up", 2.1f,
        [
            Stretch("body", (0, 1), (0.9f, 1), (1.15f, 1.09f), (1.8f, 1.07f), (2.1f, 1)),
            .. Claps(1.05f, 3, end: 2.1f),
            .. Leap((1.1f, 1.34f, 0.04f), (1.42f, 1.66f, 0.04f)),
            Turn("tail", [(0, 0), .. ToAndFro(1.8f, 4, 10, -16, at: 0.2f), (2.1f, 0)]),
        ]),
    };

    /// <summary>
    /// Gives both arms the same path, left first, as one array that Bored spreads among its other
    /// tracks. Nothing is mirrored here: Hold gets the name of the arm and the same points for
    /// either side. The points have to be passed in order of time, as in Bored, where they run 0,
    /// 0.5, 1.15, 1.35, 1.65, 2.1, 2.3, 4 and 4.6. For a gesture with one paw, call Hold directly,
    /// as Doubts does.
    /// </summary>
    private static ClipItem[] Both(params HeroPaws[] paws) => [.. HeroPaws.Hold("arm-left", paws), .. HeroPaws.Hold("arm-right", paws)];
}
