/*
 * Builds the floating clip for the red crystal and the props round the body. The clip lifts the
 * raccoon, folds its legs through Crossed, lets it look down at Peek, laugh at Giggle and drop at
 * Land. AddProps makes the objects that the clip shows by name, and gives the stars two components
 * that work alongside the clip: LevitationOrbit moves the stars, and LevitationLegs holds the
 * pictures of both legs.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The red crystal: the raccoon floats cross-legged among stars, until it looks down.</summary>
internal static class LevitationAnimations
{
    /// <summary>
    /// Moves two Stretch keys only. The lift starts at a literal 0.4 and the stars pop up at a
    /// literal 0.7, so a new value here does not delay them.
    /// </summary>
    private const float Float = 0.7f;
    private const float Peek = 2.9f;
    private const float Giggle = 3.6f;
    /// <summary>
    /// Lift, legs, stars, glow and dust all end here, and the burst starts 0.05 seconds earlier.
    /// The head still nods at Giggle + 0.75 = 4.35 and the legs stay crossed until 4.5, so Land
    /// must come after both.
    /// </summary>
    private const float Land = 5;
    private const float Length = 5.7f;
    private const int Stars = 7;

    /// <summary>
    /// Crossed gets 1 for the left leg and -1 for the right, so they turn to 78 and -78 degrees and
    /// shift by -0.045 and 0.045: a mirrored pair. Both start at 0.4, when the lift does.
    /// </summary>
    public static MachineState State { get; } = ElementReaction.Flying("CrystalsRed", Act("levitation", Length,
    [
        Stretch(Whole, (0, 1), (0.5f, 0.94f), (Float + 0.3f, 1.03f), (Float + 0.8f, 1), (Land - 0.1f, 1.03f), (Land, 0.84f),
            (Land + 0.25f, 1.03f), (Length, 1)),
        Lift(Whole, (0.4f, 0), (1.3f, 0.26f), (1.8f, 0.23f), (2.3f, 0.27f), (Peek, 0.24f), (Peek + 0.15f, 0.3f), (Peek + 0.5f, 0.24f),
            (Giggle + 0.3f, 0.27f), (4.3f, 0.23f), (4.6f, 0.25f), (Land, 0)),
        Turn(Whole, (1, 0), (1.6f, 2.5f), (2.4f, -2.5f), (Peek, 0), (Peek + 0.15f, 6), (Peek + 0.35f, -6), (Peek + 0.55f, 3), (Giggle, 0)),
        Turn("head", (0, 0), (0.4f, -5), (1, 4), (2.6f, 4), (Peek - 0.1f, 0), (Peek + 0.3f, -8), (Giggle, 0), (Giggle + 0.15f, 7),
            (Giggle + 0.3f, 2), (Giggle + 0.45f, 8), (Giggle + 0.6f, 2), (Giggle + 0.75f, 7), (Land, 0)),
        .. Arms((0, 0), (0.5f, 30), (1.1f, 42), (Peek, 42), (Peek + 0.15f, 100), (Peek + 0.3f, 70), (Peek + 0.45f, 100), (Giggle, 50),
            (4.6f, 44), (Land, 80), (Length, 0)),
        .. Crossed("leg-left", 1), .. Crossed("leg-right", -1),
        Turn("tail", (0, 0), (0.6f, -8), (1.3f, 14), (2, 4), (2.7f, 14), (Peek + 0.2f, -16), (Giggle, 10), (4.4f, 0), (Land + 0.2f, -8),
            (Length, 0)),
        .. Ears((Peek, 0), (Peek + 0.15f, -16), (Giggle, 0)),
        Gaze((Peek - 0.3f, 0, 0), (Peek - 0.1f, 0, -1.2f), (Giggle - 0.2f, 0, -1.2f), (Giggle, 0, 0)),
        Scale("eye*", (Peek - 0.2f, 1), (Peek, 1.24f), (Giggle, 1)),
        Lids((0.3f, "half"), (0.6f, "closed"), (Peek - 0.2f, null), (Giggle, "closed"), (4.6f, null)),
        Mouth((0.6f, "smile"), (Peek - 0.1f, "o"), (Giggle, "open"), (Land + 0.3f, null)),

        .. Pop("levitation-stars", 0.7f, Land),
        .. Pop("levitation-glow", 0.6f, Land),
        Switch("levitation-dust", (0.9f, true), (Land, false)),
        Switch("levitation-burst", (Land - 0.05f, true)),
        ElementReaction.Say(0.5f, HeroSoundType.RoundPotions_Levitation),
    ]));

    /// <param name="inwards">1 when the other leg is to the right.</param>
    private static ClipItem[] Crossed(string leg, int inwards) =>
    [
        Turn(leg, (0.4f, 0), (1, inwards * 78), (4.5f, inwards * 78), (Land, 0)),
        Move(leg, (0.4f, 0, 0), (1, inwards * -0.045f, 0), (4.5f, inwards * -0.045f, 0), (Land, 0, 0)),
        Scale(leg, (0.4f, 1), (1, 1, 1.5f), (4.5f, 1, 1.5f), (Land, 1)),
    ];

    public static void AddProps(Figure raccoon)
    {
        raccoon.AddProp("body", "levitation-glow", at: (279, 470), "crystal-glow", scale: 5, order: CrystalProps.Behind);
        var stars = raccoon.AddProp("body", "levitation-stars", at: (279, 425));
        // The orbit spaces its children by their count, so Stars can change freely. It expects a
        // SpriteRenderer on each direct child, so nothing without a picture may be added beneath
        // this object.
        for (var i = 0; i < Stars; i++)
            stars.Add($"levitation-star-{i}").Add(ReactionProps.Picture("crystal-star"));
        stars.Add(new LevitationOrbit());
        stars.Add(new LevitationLegs { _legs = [.. Pictures("leg-left"), .. Pictures("leg-right")] });
        raccoon.AddProp("body", "levitation-dust", at: (279, 520))
            .Add(CrystalProps.Trail(16, around: (6, 2.4f), "#ffd34e", "#fff0a8", "#ffffff"));
        raccoon.AddProp("body", "levitation-burst", at: (279, 470)).Add(CrystalProps.Burst(18, speed: 5, "#ffd34e", "#fff0a8"));

        IEnumerable<SpriteRenderer> Pictures(string part) => raccoon.Part(part).GetAllBelow<SpriteRenderer>(Search.All);
    }
}
