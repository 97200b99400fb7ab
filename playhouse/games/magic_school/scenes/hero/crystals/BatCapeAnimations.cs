/*
 * Plays the answer to the purple crystal: the raccoon dresses up, takes off, sleeps upside down,
 * wakes and lands. The constants mark these moments in seconds, and the lines of the clip place
 * their keys relative to them, so moving one shifts body, face, cape and wings together. AddProps
 * must have run on the raccoon first, because the clip finds cape, clasp, fangs, wings and burst
 * by the names given there.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The purple crystal: the raccoon is a bat in a cape, and sleeps hanging upside down.</summary>
internal static class BatCapeAnimations
{
    /// <summary>
    /// Cape, clasp and burst appear now, and the sound starts 0.1 earlier. Fangs (0.5) and wings
    /// (0.6) have times of their own and don't move along.
    /// </summary>
    private const float Dress = 0.35f;
    private const float Fly = 1.5f;
    /// <summary>
    /// Has to be more than 0.9 after Fly, where the last key of the hovering lies (2.4). The turn
    /// begins 0.45 earlier, at 2.35.
    /// </summary>
    private const float Hang = 2.8f;
    /// <summary>
    /// Has to be more than 0.9 after Hang, so that the swaying has settled (3.7) before the raccoon
    /// starts up.
    /// </summary>
    private const float Wake = 4;
    /// <summary>
    /// Has to be more than 0.75 after Wake, when the eyes close once more (4.75).
    /// </summary>
    private const float Land = 5.2f;
    /// <summary>
    /// The props vanish 0.05 to 0.1 before this, so none is left on the raccoon when the clip ends.
    /// </summary>
    private const float Length = 5.8f;

    /// <summary>
    /// The turn stays near 180 for the sleep and goes on to 360 at 4.6, where a stepped key lets it
    /// jump to 0 at 4.62. Both angles look alike, so the raccoon ends upright without spinning
    /// back. While it hangs, the cape's vertical scale is negative (-1.25 at 2.95), which mirrors
    /// the cape against the turned body. The wings swing five times in the 1.3 seconds from Fly to
    /// Hang, and four times in the last second before Land.
    /// </summary>
    public static MachineState State { get; } = ElementReaction.Flying("CrystalsPurple", Act("bat-cape", Length,
    [
        Stretch(Whole, (0, 1), (0.25f, 0.9f), (0.5f, 1.1f), (0.75f, 1), (Fly - 0.2f, 1), (Fly, 0.88f), (Fly + 0.25f, 1.06f),
            (Fly + 0.5f, 1), (Land - 0.1f, 1.03f), (Land, 0.88f), (Land + 0.25f, 1)),
        Move(Whole, (Fly, 0, 0), (Fly + 0.35f, 0, 0.24f), (Fly + 0.6f, -0.07f, 0.2f), (Fly + 0.9f, 0.05f, 0.28f), (Hang, 0, 0.24f),
            (Wake, 0, 0.22f), (Wake + 0.5f, 0, 0.3f), (Land, 0, 0)),
        Turn(Middle, (Hang - 0.45f, 0), (Hang, 186), (Hang + 0.2f, 176), (Hang + 0.5f, 183), (Hang + 0.9f, 177), (Wake, 180),
            (Wake + 0.15f, 172), Key.Stepped(Wake + 0.6f, 360), (Wake + 0.62f, 0)),
        Turn("head", (0, 0), (0.3f, 8), (0.6f, -4), (0.9f, 7), (1.2f, -7), (Fly, 0), (Hang, 0), (Hang + 0.4f, 5), (Wake, 4),
            (Wake + 0.3f, 0)),
        .. Arms((0, 0), (0.25f, -20), (0.55f, 112), (0.75f, 92), (0.95f, 114), (1.15f, 92), (Fly, 30), (Fly + 0.3f, 80), (Hang - 0.3f, 70),
            (Hang, -30), (Wake, -30), (Wake + 0.2f, 100), (Wake + 0.8f, 70), (Length, 0)),
        .. Reach(0.3f, Hang - 0.1f),
        .. Legs((Fly, 0), (Fly + 0.3f, 12), (Fly + 0.7f, -4), (Hang, 0), (Wake, 0), (Wake + 0.2f, 16), (Land, 0)),
        Turn("tail", (0, 0), (0.4f, -14), (0.8f, 6), (Fly, 0), (Fly + 0.4f, 22), (Hang, 10), (Hang + 0.6f, 22), (Wake, 8),
            (Wake + 0.4f, 26), (Length, 0)),
        .. Ears((0.2f, 0), (0.5f, -14), (Fly, 0), (Fly + 0.3f, 18), (Hang, 0), (Wake, 0), (Wake + 0.1f, -16), (Land, 0)),
        Scale("eye*", (Wake, 1), (Wake + 0.1f, 1.22f), (Wake + 0.5f, 1.1f), (Land, 1)),
        Lids((0, "half"), (0.5f, null), (Hang + 0.15f, "half"), (Hang + 0.4f, "closed"), (Wake, null), (Wake + 0.75f, "closed"),
            (Land, null)),
        Mouth((0, "o"), (0.5f, "open"), (Hang, "smile"), (Wake, "o"), (Wake + 0.3f, "open"), (Length - 0.1f, null)),

        .. Pop("bat-fangs", 0.5f, Length - 0.1f),
        Switch("bat-cape", (Dress, true), (Length - 0.05f, false)),
        Scale("bat-cape", (Dress, 0.3f, 0), (Dress + 0.25f, 1.15f, 1.1f), (Dress + 0.45f, 0.96f, 0.97f), (Dress + 0.7f, 1, 1), (Fly, 1, 1),
            (Fly + 0.3f, 0.9f, 1.1f), (Fly + 0.6f, 1.15f, 0.95f),
            (Hang - 0.2f, 1.1f, 0.9f), (Hang + 0.15f, 1.3f, -1.25f), (Hang + 0.4f, 1.4f, -1.15f), (Wake + 0.1f, 1.3f, -1.2f),
            (Wake + 0.5f, 1.1f, 0.9f), (Land - 0.3f, 1.1f, 1.05f), (Length - 0.25f, 1, 1), (Length - 0.05f, 0.3f, 0)),
        .. Pop("bat-clasp", Dress, Length - 0.05f),
        .. Pop("bat-wings", 0.6f, Length - 0.1f),
        Scale("bat-wings-*", [.. ToAndFro(Hang - Fly, 5, (1.05f, 1), (0.6f, 1.1f), at: Fly), (Hang + 0.2f, 0.85f, 1),
            (Hang + 0.6f, 0.8f, 1.05f), (Wake, 0.85f, 1), .. ToAndFro(Land - Wake - 0.2f, 4, (1.1f, 1), (0.6f, 1.1f), at: Wake + 0.2f),
            (Length, 1, 1)]),
        Switch("bat-burst", (Dress, true), (Fly, false)),
        ElementReaction.Say(Dress - 0.1f, HeroSoundType.RoundPotions_Bat),
        ElementReaction.Say(Wake, HeroSoundType.RoundPotions_HappyBat),
    ]));

    public static void AddProps(Figure raccoon)
    {
        // Makes "bat-wings-left" and "bat-wings-right", which the clip moves together as
        // "bat-wings-*". The place (279, 400) becomes (-0.01, -0.5) in the raccoon's own units.
        raccoon.AddWings("bat-wings", at: (279, 400), "crystal-bat-wing", scale: 1.1f);
        raccoon.AddProp("body", "bat-cape", at: (279, 360), "crystal-cape", order: CrystalProps.Behind);
        raccoon.AddProp("body", "bat-clasp", at: (279, 366), "crystal-clasp", scale: 0.8f);
        // Hangs on the head, not the body, to follow its nods.
        raccoon.AddProp("head", "bat-fangs", at: (296, 316), "crystal-fangs", scale: 0.8f);
        // Its sparkles live 0.9 seconds at most, and the clip leaves it on for 1.15, so none is
        // cut off.
        raccoon.AddProp("body", "bat-burst", at: (279, 480)).Add(CrystalProps.Burst(26, speed: 5, "#7d5fc0", "#fff0a8", "#d3c1f5"));
    }
}
