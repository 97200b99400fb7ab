/*
 * Builds the clip in which the raccoon shrinks, meets a mouse, waves and grows again, and the
 * props for it. The mouse is a prop with tracks of its own, timed against the raccoon's through
 * Meet and Wave. AddProps creates the mouse, squeak, heart and the two bursts under the names the
 * clip uses. Between the shrinking and Grow the raccoon's scale is held, so all the acting there
 * happens at the small size.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The blue crystal: the raccoon is as small as a mouse, and meets one.</summary>
internal static class MouseSizeAnimations
{
    /// <summary>
    /// Reached at 1.3 seconds through three squashes, and repeated as a key at Grow so that the
    /// scale holds still in between.
    /// </summary>
    private const float Small = 0.34f;
    /// <summary>
    /// The mouse reaches offset 0 here and both jump: the raccoon peaks 0.05 high at 2.42 seconds,
    /// the mouse 0.2 high at the same moment.
    /// </summary>
    private const float Meet = 2.3f;
    /// <summary>
    /// The mouse runs off on literal keys up to 3.75 and ends at Wave + 0.2 = 3.9, so Wave must
    /// stay above 3.55. The arms wave until Wave + 0.8 = 4.5, which has to lie before Grow.
    /// </summary>
    private const float Wave = 3.7f;
    private const float Grow = 4.7f;
    private const float Length = 5.8f;

    /// <summary>
    /// The gaze goes left first and reaches the right at 1.7, just as the mouse is switched on 2.2
    /// to the right. To run back, the mouse is mirrored: a stepped key holds its scale at 1 from
    /// 3.3, and at 3.31 the width is -1, so it is not seen growing thin in between. The heart's
    /// Lift has the same times as its Pop, 2.75 to 3.5, and so it rises for as long as it shows.
    /// </summary>
    public static MachineState State { get; } = ElementReaction.To("CrystalsBlue", Act("mouse-size", Length,
    [
        Scale(Whole, (0, 1, 1), (0.25f, 0.95f, 1.07f), (0.4f, 0.78f, 0.66f), (0.55f, 0.66f, 0.7f), (0.7f, 0.52f, 0.44f),
            (0.85f, 0.46f, 0.5f), (1, 0.38f, 0.29f), (1.15f, Small, 0.37f), (1.3f, Small, Small),
            (Grow, Small, Small), (Grow + 0.12f, 0.5f, 0.42f), (Grow + 0.24f, 0.46f, 0.52f), (Grow + 0.38f, 0.84f, 0.7f),
            (Grow + 0.5f, 0.74f, 0.84f), (Grow + 0.66f, 1.1f, 0.94f), (Grow + 0.82f, 0.95f, 1.05f), (Length, 1, 1)),
        Lift(Whole, Key.Corner(Meet, 0), (Meet + 0.12f, 0.05f), Key.Corner(Meet + 0.25f, 0), Key.Corner(Wave, 0), (Wave + 0.12f, 0.035f),
            Key.Corner(Wave + 0.24f, 0), (Wave + 0.36f, 0.035f), Key.Corner(Wave + 0.48f, 0)),
        Turn("head", (0, 0), (0.3f, 0), (0.5f, 8), (0.7f, -8), (0.9f, 6), (1.1f, 0), (1.35f, 12), (1.6f, -10), (1.9f, -10), (Meet, -4),
            (Meet + 0.2f, -14), (3.3f, -10), (Wave, 0), (Wave + 0.3f, 8), (Grow, 0)),
        Gaze((1.2f, 0, 0), (1.35f, -1.3f, 0), (1.55f, -1.3f, 0), (1.7f, 1.3f, 0), (Wave - 0.2f, 1.4f, 0), (Wave, 0, 1.2f), (Grow, 0, 1.2f),
            (Grow + 0.2f, 0, 0)),
        .. Arms((0, 0), (0.3f, 60), (0.6f, 90), (1.1f, 10), (Meet, 10), (Meet + 0.12f, 100), (Meet + 0.35f, 20), (2.8f, 50), (3.2f, 30),
            (Wave, 20), (Wave + 0.2f, 116), (Wave + 0.4f, 84), (Wave + 0.6f, 116), (Wave + 0.8f, 84), (Grow, 40), (Grow + 0.3f, 90),
            (Length, 0)),
        Turn("tail", (0, 0), (0.5f, -16), (0.9f, 12), (1.4f, 0), (Meet, 0), (Meet + 0.15f, 24), (2.8f, -6), (Wave, 8), (Grow, -6),
            (Grow + 0.5f, 14), (Length, 0)),
        .. Ears((0.3f, 0), (0.5f, 40), (1.2f, 30), (1.6f, 0), (Meet, 0), (Meet + 0.1f, -16), (3, 0)),
        Scale("eye*", (0.3f, 1), (0.5f, 1.2f), (1.9f, 1.15f), (Meet, 1.1f), (Meet + 0.1f, 1.3f), (2.9f, 1.1f), (Grow, 1.15f), (Length, 1)),
        Lids((2.9f, "closed"), (3.2f, null), (Wave + 0.45f, "closed"), (Wave + 0.58f, null), (Grow + 0.4f, "closed"),
            (Length - 0.2f, null)),
        Mouth((0.3f, "o"), (1.7f, "sad"), (Meet, "o"), (2.7f, "open"), (Grow, "o"), (Grow + 0.4f, "open"), (Length - 0.1f, null)),

        Switch("mouse-squeak", (1.4f, true), (1.65f, false), (Meet, true), (Meet + 0.3f, false), (Wave + 0.1f, true),
            (Wave + 0.35f, false), (Wave + 0.5f, true), (Wave + 0.75f, false)),
        .. Pop("mouse-heart", 2.75f, 3.5f), Lift("mouse-heart", (2.75f, 0), (3.5f, 0.12f)),
        Switch("mouse", (1.7f, true), (Wave + 0.2f, false)),
        Move("mouse", (1.7f, 2.2f, 0), (1.8f, 1.75f, 0.12f), (1.9f, 1.3f, 0), (2, 0.9f, 0.12f), (2.1f, 0.45f, 0), (2.2f, 0.1f, 0.05f),
            Key.Corner(Meet, 0), (Meet + 0.12f, 0.05f, 0.2f), Key.Corner(Meet + 0.26f, 0), (2.7f, 0, 0), (2.9f, -0.1f, 0), (3.2f, -0.1f, 0),
            (3.35f, 0, 0), (3.45f, 0.45f, 0.12f), (3.55f, 0.9f, 0), (3.65f, 1.4f, 0.12f), (3.75f, 1.9f, 0), (Wave + 0.2f, 2.6f, 0.12f)),
        Turn("mouse", (1.7f, 8), (2.2f, 8), (Meet, -6), (Meet + 0.2f, 4), (2.7f, 0), (2.9f, 10), (3.2f, 10), (3.35f, -8)),
        Scale("mouse", (1.7f, 1, 1), Key.Stepped(3.3f, 1), (3.31f, -1, 1)),
        Switch("mouse-shrink", (0.3f, true), (1.6f, false)),
        Switch("mouse-grow", (Grow + 0.1f, true)),
        ElementReaction.Say(0.3f, HeroSoundType.RoundPotions_GrowSmall),
        ElementReaction.Say(Grow, HeroSoundType.RoundPotions_GrowBig),
    ]));

    public static void AddProps(Figure raccoon)
    {
        // The mouse's Move offsets count from here, so this is where it stands when they meet, and
        // not where it comes in.
        raccoon.AddProp("", "mouse", at: (800, 690), "crystal-mouse", scale: 2).AddSound("magic_school/crystal-patter");
        // Hung on the head, the squeak follows its tilt. The clip switches it on four times: at
        // 1.4, at Meet and twice during the wave.
        raccoon.AddProp("head", "mouse-squeak", at: (470, 330), "crystal-squeak", scale: 1.3f).AddSound("magic_school/crystal-eek");
        raccoon.AddProp("", "mouse-heart", at: (560, 130), "crystal-heart", scale: 2.4f);
        raccoon.AddProp("", "mouse-shrink", at: (279, 500)).Add(CrystalProps.Burst(22, speed: 4, "#5fb4e0", "#d6f1fc", "#ffffff"));
        raccoon.AddProp("", "mouse-grow", at: (279, 500)).Add(CrystalProps.Burst(22, speed: 5, "#5fb4e0", "#d6f1fc", "#ffffff"));
    }
}
