/*
 * Holds the panda's clips in one shared set for FriendStateMachine, and adds the bubble that its
 * doze blows up. Clips find parts by name, so AddBubble has to have put the bubble under the face
 * before the doze can show it. The doze is keyed around two moments, reaching the ground and
 * waking, with body, legs, cape, arms and ears timed from them. The weight lies in the numbers
 * given to the common helpers: it leaps 0.1 high where the cat leaps 0.18, and its breathing loop
 * on stage takes 5 s instead of 4.2.
 */
using Playhouse.Games.MagicSchool;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Dressing.FriendClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Dressing;

/// <summary>The panda takes its time. It is heavy, and everything about it wobbles.</summary>
internal static class PandaAnimations
{
    /// <summary>
    /// Names the object, its picture and the part that the doze's Switch and Scale lines move. All
    /// of them use this one constant, so a new name here needs only the picture renamed with it.
    /// </summary>
    private const string Bubble = "nose-bubble";

    /// <summary>How far it sinks until it sits on the ground.</summary>
    private const float Sits = -0.108f;
    /// <summary>
    /// The moment, in seconds, at which it reaches the ground. Body, legs, cape and arms all have a
    /// key here, so they land together after a fall of 0.6 s that begins at 0.9 s. Fixed keys stand
    /// on both sides: head and arms have one at 1 s, and the body's breathing starts at 2 s, after
    /// its key at Down + 0.2. To keep the keys in order, this has to stay between 1 and 1.8 s.
    /// </summary>
    private const float Down = 1.5f;
    /// <summary>
    /// The moment at which the bubble vanishes and it starts up. The body hops from Sits to -0.078
    /// at 5.24 s and stands at 5.6 s, while the legs stay down until 5.2 s. The breathing before it
    /// ends at 2 + 3 = 5 s, and several keys after it, from 5.6 to 6.1 s, are fixed numbers. Those
    /// don't move along, so Wakes + 0.12 has to stay below 5.6 unless they are changed too.
    /// </summary>
    private const float Wakes = 5.1f;

    /// <summary>
    /// In the belly idle the arms swing the same way at the same time, so one paw is in while the
    /// other is out; two rounds of that make four pats, and the body dips four times in the same
    /// 1.2 s. In the doze the bubble swells to 0.7, shrinks to 0.25, swells again and is switched
    /// off at its largest, 1.35; the two snores are set at 2.3 and 3.85 s, where each swelling
    /// begins. Eager lifts the right leg at 0 and 1.6 s and the left at 0.8 s, so the loop closes
    /// without a jump.
    /// </summary>
    public static FriendAnimations All { get; } = new()
    {
        Stands = Breathing("stands", 5, sway: 3, arms: 4),
        HoldsStill = Breathing("holds-still", 4.4f, sway: 3, arms: 14),

        Idles =
        [
            Act("pats-its-belly", 2.8f,
            [
                Gaze((0.1f, 0, 0), (0.4f, 0, -1.2f), (2.1f, 0, -1.2f), (2.4f, 0, 0)),
                Lift("head", (0.1f, 0), (0.5f, -0.02f), (2.1f, -0.02f), (2.5f, 0)),
                Turn("arm-left", [(0, 0), (0.6f, 24), .. ToAndFro(1.2f, 2, 24, -4, at: 0.7f), (2.5f, 0)]),
                Turn("arm-right", [(0, 0), (0.6f, 4), .. ToAndFro(1.2f, 2, 4, -24, at: 0.7f), (2.5f, 0)]),
                Stretch("body", [(0.6f, 1), .. ToAndFro(1.2f, 4, 1, 0.96f, at: 0.7f), (2.2f, 1)]),
                Lids((1.9f, "happy"), (2.5f, null)),
            ]),

            Act("shifts-its-weight", 3.4f,
            [
                Turn(Whole, (0, 0), (0.6f, 4), (1.3f, 4), (2, -4), (2.7f, -4), (3.3f, 0)),
                Lift("leg-right", (0.5f, 0), (0.8f, 0.022f), (1.3f, 0.022f), (1.6f, 0)),
                Lift("leg-left", (1.9f, 0), (2.2f, 0.022f), (2.7f, 0.022f), (3, 0)),
                Turn("head", (0, 0), (0.7f, -8), (1.3f, -8), (2.1f, 8), (2.7f, 8), (3.4f, 0)),
                .. Arms((0, 0), (0.6f, 18), (2.7f, 18), (3.3f, 0)),
                Lids((0.6f, "happy"), (2.8f, null)),
            ]),

            Act("nearly-topples-over", 3,
            [
                Turn(Whole, (0, 0), (0.9f, -9), (1.15f, -11), (1.5f, 6), (1.8f, -3), (2.1f, 0)),
                Turn("leg-left", (0.6f, 0), (1.1f, -30), (1.45f, 0)),
                Turn("arm-left", (0.5f, 0), (1, -70), (1.15f, -110), (1.3f, -60), (1.45f, -100), (1.8f, -30), (2.3f, 0)),
                Turn("arm-right", (0.5f, 0), (1, 70), (1.15f, 40), (1.3f, 100), (1.45f, 50), (1.8f, 30), (2.3f, 0)),
                Turn("head", (0, 0), (0.9f, 8), (1.15f, 12), (1.5f, -6), (2.1f, 0)),
                Scale("pupil*", (0.8f, 1), (1.1f, 0.7f), (1.7f, 0.7f), (2.1f, 1)),
                Lids((0, "half"), (0.8f, null), (2.1f, "happy"), (2.7f, null)),
                Mouth((0.9f, "o"), (1.8f, null)),
            ]),
        ],

        // It sits down and nods off, until its own snoring wakes it.
        Bored = Reaction("dozes", 6.2f,
        [
            Lift("body", (0, 0), (0.9f, 0.01f), (Down, Sits), (Down + 0.12f, Sits + 0.012f), (Down + 0.26f, Sits), (Wakes, Sits),
                (Wakes + 0.14f, Sits + 0.03f), (Wakes + 0.5f, 0)),
            Lift("leg*", (0.9f, 0), (Down, Sits + 0.012f), (Wakes + 0.1f, Sits + 0.012f), (Wakes + 0.45f, 0)),
            // A cape gathers on the ground.
            Scale("back", (0.9f, 1, 1), (Down, 1.06f, 0.72f), (Wakes + 0.1f, 1.06f, 0.72f), (Wakes + 0.45f, 1, 1)),
            .. Legs((0.9f, 0), (Down, 66), (Wakes + 0.1f, 66), (Wakes + 0.45f, 0)),
            Stretch("body", [(0, 1), (0.5f, 1.06f), (0.9f, 1), (Down, 0.9f), (Down + 0.2f, 1), .. ToAndFro(3, 2, 0.97f, 1.04f, at: 2),
                (Wakes, 0.97f), (Wakes + 0.14f, 1.08f), (Wakes + 0.5f, 1)]),
            Turn("head", (0, 0), (0.5f, 8), (1, 0), (2.2f, 6), (2.7f, 14), (2.85f, 6), (3.4f, 12), (4.2f, 17), (4.4f, 10), (Wakes, 18),
                (Wakes + 0.12f, -5), (5.6f, 4), (6.1f, 0)),
            Lift("head", (1.9f, 0), (2.7f, -0.026f), (2.85f, -0.012f), (4.2f, -0.03f), (4.4f, -0.016f), (Wakes, -0.03f),
                (Wakes + 0.12f, 0.016f), (5.6f, 0)),
            .. Arms((0, 0), (0.5f, 40), (1, 20), (Down, 30), (2.2f, 10), (Wakes, 10), (Wakes + 0.12f, 66), (5.6f, 20), (6.1f, 0)),
            .. Ears((2, 0), (2.7f, 22), (Wakes, 26), (Wakes + 0.12f, -14), (5.7f, 0)),
            Scale("mouth*", (0, 1), (0.2f, 1), (0.5f, 1.4f, 1.5f), (0.9f, 1)),
            Scale("pupil*", (Wakes, 1), (Wakes + 0.1f, 0.66f), (5.6f, 0.8f), (6, 1)),
            Lids((0.15f, "closed"), (1, "half"), (2.3f, "closed"), (Wakes, "open"), (5.7f, "closed"), (5.85f, "open")),
            Mouth((0.2f, "open"), (0.9f, "smile"), (2.6f, "o"), (5.7f, "smile")),
            Switch(Bubble, (2.3f, true), (Wakes, false)),
            Scale(Bubble, (2.3f, 0), (3, 0.7f), (3.7f, 0.25f), (4.5f, 1), (4.8f, 0.8f), (Wakes, 1.35f)),
            Say(0.1f, "bored"), Say(2.3f, "dozes"), Say(3.85f, "dozes"),
        ]),

        Tickled = Reaction("wobbles", 1.5f,
        [
            Scale("body", [(0, 1, 1), .. ToAndFro(1, 4, (1.06f, 0.95f), (0.97f, 1.03f), at: 0.1f), (1.4f, 1, 1)]),
            Turn(Whole, [(0, 0), .. ToAndFro(1, 2, 4, -4, at: 0.1f), (1.4f, 0)]),
            Lift("head", [(0, 0), .. ToAndFro(1, 4, -0.02f, 0.004f, at: 0.1f), (1.4f, 0)]),
            Turn("head", [(0, 0), .. ToAndFro(1, 2, -9, 9, at: 0.1f), (1.5f, 0)]),
            .. Arms([(0, 0), .. ToAndFro(1, 4, -20, -8, at: 0.1f), (1.5f, 0)]),
            .. Ears((0, 0), (0.15f, 20), (1.1f, 16), (1.5f, 0)),
            Lids((0.05f, "happy"), (1.3f, "open")), Mouth((0.08f, "open"), (1.25f, "smile")),
            Say(0.02f, "giggle"),
        ]),

        Jumps = JumpsForJoy("jumps", 0.1f,
        [
            .. Arms((0, 0), (0.1f, -10), (0.26f, 80), (0.42f, 60), (0.6f, 26), (0.75f, 10)),
            .. Legs((0.1f, 0), (0.26f, 20), (0.42f, 0)),
            .. Ears((0.1f, 0), (0.3f, -20), (0.46f, 30), (0.7f, 0)),
        ]),

        Eager = LongReaction("holds-its-cheeks", 1.6f,
        [
            .. Paws(0, 1.6f, new(0, 1.1f, 0.3f), new(0.4f, 1.06f, 0.36f), new(0.8f, 1.1f, 0.3f), new(1.2f, 1.06f, 0.36f),
                new(1.6f, 1.1f, 0.3f)),
            Turn(Whole, ToAndFro(1.6f, 1, 5, -5)),
            Lift("leg-right", (0, 0.02f), (0.4f, 0), (1.2f, 0), (1.6f, 0.02f)), Lift("leg-left", (0.4f, 0), (0.8f, 0.02f), (1.2f, 0)),
            Turn("head", ToAndFro(1.6f, 1, -8, 8)),
            .. Ears(ToAndFro(1.6f, 2, -10, 0)),
            Scale("eye*", (0, 1.08f)), Scale("pupil*", (0, 1.08f)),
            Mouth((0, "open")),
        ]),

        Doubts = Doubting("wonders", 2.2f, tilt: -13,
        [
            .. HeroPaws.Hold("arm-left", new(0, 0.5f, -0.5f), new(1.1f, 0.46f, -0.44f), new(2.2f, 0.5f, -0.5f)),
            HeroPaws.Raise(0, 2.2f),
            Turn("body", (0, 3)),
        ]),

        Pleased = Admiring("waddles-round", 2.3f,
        [
            .. Claps(1.15f, 3, end: 2.3f),
            Turn(Whole, (0, 0), (0.3f, 4), (0.55f, -4), (0.8f, 4), (1.05f, 0)),
            Stretch("body", [(1.1f, 1), .. ToAndFro(0.8f, 3, 0.96f, 1.03f, at: 1.15f), (2.2f, 1)]),
        ]),
    };

    /// <summary>
    /// Call it once for a panda figure that has a part called "face". The bubble becomes a child of
    /// that part, so it follows the nodding head without lines of its own for that.
    /// </summary>
    public static void AddBubble(Figure panda)
    {
        // The path comes out as "dressing/nose-bubble", so the art has to carry the same name as
        // the part in the clip.
        var picture = new SpriteRenderer { Sprite = Content.Art($"dressing/{Bubble}"), Order = 2 };
        // It starts inactive because only the doze switches it on, at 2.3 s, with a scale of 0
        // from which it grows. Left active, it would hang at the face at full size from the start.
        panda.Part("face").Add(Bubble, at: (0.24f, 0.66f), picture).Active = false;
    }
}
