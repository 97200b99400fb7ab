/*
 * Builds the movements that fit any wand, and gives the other wand animations their common frame,
 * Holding. Holding puts two lines before those it is given: the wrist is switched on at 0, and the
 * paw is raised for the whole length. Most movements here begin and end at WandPaw.Ready, so one
 * can follow another without a jump. Casts starts lower, while the wand grows out of the paw, and
 * is built anew for each call because its light differs. Bows goes through Act instead, since it
 * has to hide the wand halfway and lower the paw.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does with every wand: it calls the magic, enjoys it, and thanks for it.</summary>
internal static class WandCommonAnimations
{
    /// <summary>Seconds until the magic begins.</summary>
    public const float Flick = 1.5f;

    /// <summary>
    /// The moment in Bows at which the wand is gone: the wrist has shrunk to 0 and is switched off,
    /// the farewell stars are switched on, and the mouth turns to "o". All of them use this number
    /// so that the stars cover the disappearance, and the sound leads by 0.1, at 0.4. The wrist
    /// still swells at 0.42 and the mouth changes again at 0.85, so the value has to lie between
    /// those two.
    /// </summary>
    private const float Vanish = 0.5f;

    /// <summary>
    /// The beat is 0.3 seconds, and the paws take turns on it: at 0.3 the wand is up at 0.8 while
    /// the left paw is at 0, and at 0.6 the wand is at 0 and the left paw at 0.8. Body and head
    /// swing over on the same times, so another tempo means moving the keys of all four. The eight
    /// lifts of the head in 2.4 seconds make one for each beat, the four of ears and tail one for
    /// every two. The mouth changes halfway between beats, from 0.45 on.
    /// </summary>
    public static Clip Conducts { get; } = Holding("conducts", 2.5f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.3f, 1.95f, 0.8f, -46), new(0.6f, 1.46f, 0, -8), new(0.9f, 1.97f, 0.82f, -50),
            new(1.2f, 1.46f, 0, -8), new(1.5f, 1.99f, 0.86f, -54), new(1.8f, 1.46f, 0, -8), new(2.1f, 1.95f, 0.8f, -46),
            WandPaw.Ready(2.5f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.3f, 1.2f, 0), new(0.6f, 1.95f, 0.8f), new(0.9f, 1.2f, 0),
            new(1.2f, 1.97f, 0.82f), new(1.5f, 1.2f, 0), new(1.8f, 1.95f, 0.8f), new(2.1f, 1.2f, 0), HeroPaws.Hang(2.5f)),
        Turn(Whole, (0, 0), (0.3f, -3), (0.6f, 3), (0.9f, -3), (1.2f, 3), (1.5f, -3), (1.8f, 3), (2.1f, -2), (2.5f, 0)),
        Turn("head", (0, 0), (0.3f, -7), (0.6f, 7), (0.9f, -7), (1.2f, 7), (1.5f, -7), (1.8f, 7), (2.1f, -5), (2.5f, 0)),
        Lift("head", ToAndFro(2.4f, 8, 0, 0.014f)),
        .. Ears(ToAndFro(2.4f, 4, 0, 14)),
        Turn("tail", ToAndFro(2.4f, 4, 8, -12)),
        Lids((0, "open"), (0.3f, "happy"), (2.2f, "open")),
        Mouth((0, "open"), (0.45f, "o"), (0.75f, "open"), (1.05f, "o"), (1.35f, "open"), (1.65f, "o"), (1.95f, "open")),
        Hear("wand-sing", 0.15f),
    ]);

    /// <summary>There, and there, and up there!</summary>
    public static Clip Marvels { get; } = Holding("marvels", 2.7f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.9f, 1.36f, -0.15f, -20), new(1.15f, 2.05f, 0.8f, -66), new(1.25f, 2.03f, 0.76f, -62),
            new(2.2f, 2.03f, 0.76f, -62), WandPaw.Ready(2.7f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.25f, 2.05f, 0.7f), new(0.35f, 2.01f, 0.66f), new(0.95f, 2.01f, 0.66f),
            new(1.2f, 0.75f, 0.3f), new(2.2f, 0.75f, 0.3f), HeroPaws.Hang(2.7f)),
        Turn(Whole, (0, 0), (0.25f, 3), (0.95f, 3), (1.2f, -3), (2.2f, -3), (2.6f, 0)),
        Turn("head", (0, 0), (0.25f, 9), (0.95f, 8), (1.2f, -9), (1.7f, -7), (1.9f, 0), (2.7f, 0)),
        Lift("head", (0, 0), (0.25f, 0.016f), (0.95f, 0.01f), (1.2f, 0.018f), (1.7f, 0.01f), (1.95f, 0.03f), (2.4f, 0.024f), (2.7f, 0)),
        Stretch("body", (0, 1), (0.25f, 1.05f), (0.95f, 1), (1.2f, 1.05f), (1.7f, 1), (1.95f, 1.07f), (2.4f, 1.05f), (2.7f, 1)),
        .. Ears((0, 0), (0.2f, -12), (0.8f, 0), (1.15f, -12), (1.7f, 0), (1.95f, 20), (2.7f, 0)),
        Turn("tail", [.. ToAndFro(2.6f, 3, 6, -8)]),
        Scale("eye*", (0, 1), (0.2f, 1.12f), (2.4f, 1.12f), (2.7f, 1)),
        Gaze((0, 0, 0), (0.15f, -1.3f, 0.6f), (0.95f, -1.3f, 0.6f), (1.1f, 1.3f, 0.6f), (1.7f, 1.3f, 0.6f), (1.9f, 0, 1.5f),
            (2.4f, 0, 1.5f), (2.7f, 0, 0)),
        Lids((0, "open"), (0.04f, "closed"), (0.14f, "open"), (0.98f, "closed"), (1.1f, "open"), (1.76f, "closed"), (1.88f, "open")),
        Mouth((0, "smile"), (0.15f, "o"), (0.6f, "open"), (1.1f, "o"), (1.45f, "open"), (1.9f, "o"), (2.3f, "open")),
        ElementReaction.Say(0.15f, HeroSoundType.MagicWands_Amazing),
    ]);

    /// <summary>
    /// Both paws get their places from Clapping, so they meet at the same times. The left one holds
    /// no wand: only the Paw of each place is used there, and the 0 given as its lean has no
    /// effect. The three hops have a rhythm of their own, with their tops at 0.38, 0.76 and 1.16
    /// and the ground at 0.56, 0.96 and 1.36. The legs spread at each top and close on each
    /// landing, and the ears fly up as it lands, so these lines have to be moved together. The
    /// sound starts at 0.3, with the first clap.
    /// </summary>
    public static Clip Claps { get; } = Holding("claps", 2.3f,
    [
        .. WandPaw.Hold([WandPaw.Ready(0), .. Clapping(-76), WandPaw.Ready(2.3f)]),
        .. HeroPaws.Hold("arm-left", [HeroPaws.Hang(0), .. Clapping(0).Select(place => place.Paw), HeroPaws.Hang(2.3f)]),
        Lift(Whole, (0.1f, 0), Key.Corner(0.2f, 0), (0.38f, 0.07f), Key.Corner(0.56f, 0), (0.76f, 0.07f), Key.Corner(0.96f, 0),
            (1.16f, 0.07f), Key.Corner(1.36f, 0), (1.4f, 0)),
        Stretch("body", (0, 1), (0.18f, 0.92f), (0.3f, 1.05f), (0.56f, 0.93f), (0.7f, 1.05f), (0.96f, 0.93f), (1.1f, 1.05f), (1.4f, 0.92f),
            (1.6f, 1)),
        Turn("head", ToAndFro(2.2f, 3, -5, 6)),
        .. Ears((0, 0), (0.38f, -8), (0.56f, 20), (0.76f, -8), (0.96f, 20), (1.16f, -8), (1.38f, 20), (1.7f, 0)),
        Turn("leg-left", (0.2f, 0), (0.38f, -14), (0.56f, 0), (0.76f, -14), (0.96f, 0), (1.16f, -14), (1.36f, 0)),
        Turn("leg-right", (0.2f, 0), (0.38f, 14), (0.56f, 0), (0.76f, 14), (0.96f, 0), (1.16f, 14), (1.36f, 0)),
        Turn("tail", ToAndFro(2.2f, 6, 10, -14)),
        Lids((0, "happy"), (1.9f, "open")),
        Scale("mouth*", ToAndFro(2, 4, 1.15f, 1.35f)),
        Mouth((0, "open")),
        ElementReaction.Say(0.1f, HeroSoundType.Flight_Fun),
        Hear("wand-clap", 0.3f),
    ]);

    /// <summary>From one foot to the other, and once around.</summary>
    public static Clip Dances { get; } = Holding("dances", 2.8f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.3f, 1.95f, 0.8f, -40), new(0.6f, 1.4f, 0.1f, -20), new(0.9f, 1.95f, 0.8f, -40),
            new(1.2f, 1.4f, 0.1f, -20), new(1.5f, 1.75f, 0.95f, -10), new(2.1f, 1.75f, 0.95f, -10), new(2.4f, 1.95f, 0.8f, -40),
            WandPaw.Ready(2.8f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.3f, 1.4f, 0), new(0.6f, 1.85f, 0.7f), new(0.9f, 1.4f, 0),
            new(1.2f, 1.85f, 0.7f), new(1.5f, 1.4f, 0.6f), new(2.1f, 1.4f, 0.6f), new(2.4f, 1.85f, 0.7f), HeroPaws.Hang(2.8f)),
        Move(Whole, (0, 0, 0), (0.3f, 0.03f, 0.02f), (0.6f, -0.03f, 0), (0.9f, 0.03f, 0.02f), (1.2f, -0.03f, 0), (1.5f, 0, 0),
            (1.75f, 0, 0.06f), (2, 0, 0), (2.4f, 0.02f, 0.01f), (2.8f, 0, 0)),
        Turn(Whole, (0, 0), (0.3f, -5), (0.6f, 5), (0.9f, -5), (1.2f, 5), (1.5f, 0), (2.1f, 0), (2.4f, -4), (2.8f, 0)),
        // Seen from behind it would look the same: it turns around by growing thin.
        Scale(Middle, (1.5f, 1, 1), new Key(1.6f, 0.3f, 1, Interpolation.Stepped), (1.62f, -0.3f, 1), (1.74f, -1, 1),
            new Key(1.86f, -0.3f, 1, Interpolation.Stepped), (1.88f, 0.3f, 1), (2, 1, 1)),
        Turn("leg-left", (0, 0), (0.3f, -16), (0.6f, 0), (0.9f, -16), (1.2f, 0), (2.4f, -12), (2.8f, 0)),
        Turn("leg-right", (0.3f, 0), (0.6f, 16), (0.9f, 0), (1.2f, 16), (1.5f, 0)),
        Turn("head", (0, 0), (0.3f, 8), (0.6f, -8), (0.9f, 8), (1.2f, -8), (1.5f, 0), (2.1f, 0), (2.4f, 7), (2.8f, 0)),
        .. Ears(ToAndFro(2.7f, 5, 0, 18)),
        Turn("tail", ToAndFro(2.7f, 5, 14, -18)),
        Lids((0, "happy"), (1.2f, "open"), (1.5f, "happy"), (2.6f, "open")),
        Mouth((0, "open"), (1.2f, "smile"), (1.5f, "open")),
        Hear("wand-dance", 0),
    ]);

    /// <summary>The wand goes in a puff of stars, and it bows.</summary>
    public static Clip Bows { get; } = Act("bows", 2.2f,
    [
        Switch(WandPaw.Wrist, (0, true), (Vanish, false)), HeroPaws.Raise(0, 0.95f),
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.35f, 1.75f, 0.7f, -14), new(Vanish, 1.75f, 0.8f, -14)),
        .. HeroPaws.Hold(WandPaw.Arm, WandPaw.Ready(0).Paw, new(0.35f, 1.75f, 0.7f), new(Vanish, 1.75f, 0.8f), new(0.9f, 1.85f, 0.5f),
            new(1.15f, 0.15f, -0.4f), new(1.7f, 0.15f, -0.4f), HeroPaws.Hang(2.2f)),
        Scale(WandPaw.Wrist, (0.3f, 1), (0.42f, 1.2f), (Vanish, 0)),
        Turn("arm-left", (0, 0), (0.5f, -30), (0.9f, -60), (1.15f, -56), (1.7f, -56), (2.2f, 0)),
        Switch(WandProps.Farewell, (Vanish, true)),
        Turn("head", (0, 0), (0.35f, -8), (0.9f, -5), (1.15f, 4), (1.7f, 4), (2, -4), (2.2f, 0)),
        Lift("head", (0, 0), (0.35f, 0.014f), (0.9f, 0.014f), (1.15f, -0.085f), (1.6f, -0.085f), (1.95f, 0.012f), (2.2f, 0)),
        Stretch("body", (0, 1), (0.9f, 1.04f), (1.15f, 0.84f), (1.6f, 0.84f), (1.95f, 1.04f), (2.2f, 1)),
        .. Ears((0, 0), (0.9f, -8), (1.15f, 30), (1.6f, 30), (1.95f, -6), (2.2f, 0)),
        Turn("tail", (0, 0), (0.9f, 4), (1.15f, 24), (1.6f, 24), (2, -6), (2.2f, 0)),
        Gaze((0, 1, 0.6f), (0.8f, 1, 0.8f), (1, 0, 0)),
        Scale("eye*", (0.4f, 1), (0.5f, 1.12f), (1, 1)),
        Lids((0, "open"), (1, "happy")),
        Mouth((0, "smile"), (Vanish, "o"), (0.85f, "smile"), (1.75f, "open")),
        Hear("wand-farewell", Vanish - 0.1f),
    ]);

    /// <summary>A look, a deep breath, and a great swing from one side to the other.</summary>
    public static Clip Casts(Color light) => Holding("casts", 2.6f,
    [
        .. WandPaw.Hold(new(0, 0.9f, -0.2f, 0), new(0.16f, 1.75f, 0.5f, -10), new(0.6f, 1.77f, 0.54f, -14), new(1, 0.1f, -0.25f, 78),
            new(1.18f, 0, -0.3f, 90), new(1.36f, 0.7f, 1, 12), new(Flick, 2.03f, 0.95f, -58), new(Flick + 0.12f, 2.09f, 0.75f, -78),
            new(Flick + 0.4f, 1.85f, 0.85f, -46), new(2.2f, 1.85f, 0.85f, -46), WandPaw.Ready(2.6f)),
        Scale(WandPaw.Wrist, (0, 0.3f), (0.14f, 1.25f), (0.26f, 0.94f), (0.38f, 1)),
        Tint(WandProps.Glow, (0, light)), Tint(WandProps.Trail, (0, light)),
        Switch(WandProps.Glow, (0, true), (2.4f, false)),
        Scale(WandProps.Glow, (0, 0), (0.2f, 1.4f), (0.6f, 1.1f), (1.18f, 1.4f), (Flick, 1.8f), (Flick + 0.08f, 3), (Flick + 0.4f, 1.6f),
            (2.4f, 0)),
        Switch(WandProps.Trail, (1.16f, true), (2.3f, false)),
        Switch(WandProps.Sparks, (Flick, true)),

        Turn(Whole, (0.6f, 0), (1.16f, 5), (Flick, -5), (2, -2), (2.6f, 0)),
        Stretch("body", (0, 1), (0.14f, 0.95f), (0.3f, 1.03f), (0.6f, 1), (1.16f, 0.92f), (1.4f, 1.08f), (Flick + 0.1f, 1.02f),
            (2.1f, 1.04f), (2.6f, 1)),
        Turn("head", (0, 0), (0.2f, -6), (0.6f, -8), (1.16f, 9), (Flick, -8), (2.2f, -8), (2.6f, 0)),
        Lift("head", (0, 0), (0.2f, 0.014f), (0.6f, 0.006f), (1.16f, -0.022f), (1.4f, 0.02f), (2.1f, 0.01f), (2.6f, 0)),
        .. Ears((0, 0), (0.14f, -14), (0.5f, 0), (1.16f, 20), (Flick, -10), (2.1f, -6), (2.6f, 0)),
        Turn("arm-left", (0, 0), (0.2f, -24), (0.7f, -16), (1.16f, 14), (Flick, -70), (2.1f, -52), (2.6f, 0)),
        Turn("tail", (0, 0), (0.3f, -10), (1.16f, 12), (Flick, -20), (1.9f, 8), (2.2f, -6), (2.6f, 0)),
        Scale("eye*", (0, 1), (0.16f, 1.14f), (0.7f, 1.06f), (1.16f, 1), (Flick, 1.12f), (2.6f, 1)),
        Gaze((0, 0.8f, 0), (0.6f, 1.1f, 0.3f), (1.16f, -1, -0.2f), (Flick, 1.1f, 0.8f), (2.2f, 1, 1.2f), (2.6f, 0, 0)),
        Lids((0, "open"), (1, "half"), (1.3f, "open")),
        Mouth((0, "o"), (0.35f, "open"), (0.9f, "smile"), (1.3f, "o"), (Flick, "open")),
        ElementReaction.Say(0, HeroSoundType.MagicWands_Magic),
    ]);

    /// <summary>A movement with the wand in its paw.</summary>
    public static Clip Holding(string name, float length, params ReadOnlySpan<ClipItem> lines) =>
        Act(name, length, [Switch(WandPaw.Wrist, (0, true)), HeroPaws.Raise(0, length), .. lines]);

    /// <summary>
    /// Yields the places of one clapping paw in order of time, two for each clap. Callers set their
    /// own first and last place around them, at 0 and 2.3, so the times here have to stay strictly
    /// between. The lean is the same in every place: WandPaw.Hold takes the turn of the paw off it,
    /// which keeps the wand at one slant while the arm swings.
    /// </summary>
    private static IEnumerable<WandPaw> Clapping(float lean)
    {
        // Eight claps, at 0.3, 0.5 and so on to 1.7. The next would fall on 1.9, where the loop
        // ends. The last place is therefore the opening at 1.8, which leaves half a second for the
        // way back to rest at 2.3. A new start time has to be carried over to the "wand-clap"
        // sound in Claps.
        for (var time = 0.3f; time < 1.9f; time += 0.2f)
        {
            // Together. Out is measured from the middle of the body, so the same small 0.22 brings
            // either paw close to the middle from its own side, and the two meet there.
            yield return new(time, 0.22f, -0.35f, lean);
            // Apart and a little higher, half a step later: the clap at 0.3 opens at 0.4 and
            // closes again at 0.5. With a step below 0.1 in the loop, this key would come after
            // the next clap.
            yield return new(time + 0.1f, 0.75f, -0.25f, lean);
        }
    }
}
