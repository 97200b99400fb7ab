/*
 * Builds the clip in which the raccoon puffs its cheeks, blows a bubble that grows from Blow to
 * Leave, and bursts it at Poke. At Poke the bubble goes off and the pop picture comes on in the
 * same instant, with the sound, the shut eyes and the wand's reach set to that time. AddProps
 * supplies both pictures and the sounds; the cheeks that the clip also switches, food-cheek-left
 * and food-cheek-right, must be on the figure already.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon blows a bubble of its own through the wand, and pokes it.</summary>
internal static class WandBubblesAnimations
{
    private const string Bubble = "wand-bubble";
    private const string Pop = "wand-pop";

    private const float Blow = 0.6f;
    /// <summary>
    /// Must stay below 1.65 s while Poke is 2.4 s: the tail swings from Leave + 0.05 for 0.8 s, and
    /// its next key is at Poke + 0.1.
    /// </summary>
    private const float Leave = 1.5f;
    /// <summary>
    /// Has to stay below 2.55 s, since the eyes reopen at Poke + 0.3 and the next lid key is at
    /// 2.85 s.
    /// </summary>
    private const float Poke = 2.4f;

    public static Clip Clip { get; } = Holding("bubble", 3.4f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.4f, 1.42f, -0.55f, 14), new(Leave, 1.42f, -0.55f, 14), new(Leave + 0.3f, 1.4f, -0.3f, -10),
            new(Poke - 0.2f, 1.5f, 0, -4), new(Poke, 2, 0.75f, -34), new(Poke + 0.25f, 1.7f, 0.2f, -20), WandPaw.Ready(3.4f)),
        Turn("arm-left", (0, 0), (Blow, 12), (Leave, 16), (Leave + 0.3f, -60), (Poke, -20), (Poke + 0.1f, -86), (2.8f, -30), (3.4f, 0)),

        Switch(Bubble, (Blow, true), (Poke, false)),
        Scale(Bubble, (Blow, 0.1f), (0.9f, 0.5f, 0.46f), (1.2f, 0.72f, 0.8f), (Leave, 1.06f, 0.96f), (Leave + 0.15f, 0.92f, 1.05f),
            (Leave + 0.3f, 1), (Poke - 0.3f, 1.03f, 0.97f), (Poke, 1)),
        Move(Bubble, (Blow, 0, 0), (Leave, 0.14f, 0.02f), (1.9f, 0.24f, 0.1f), (Poke, 0.26f, 0.22f)),
        Switch(Pop, (Poke, true), (Poke + 0.22f, false)),
        Scale(Pop, (Poke, 0.8f), (Poke + 0.22f, 1.25f)),

        Turn("head", (0, 0), (0.4f, -6), (Leave, -4), (Leave + 0.3f, -8), (Poke - 0.1f, -10), (Poke + 0.06f, 7), (2.8f, -3), (3.4f, 0)),
        Lift("head", (0, 0), (0.45f, 0.012f), (Blow, -0.008f), (Leave, -0.014f), (1.9f, 0.014f), (Poke, 0.014f), (Poke + 0.08f, -0.014f),
            (3, 0)),
        Stretch("body", (0, 1), (0.5f, 1.07f), (Leave, 0.94f), (1.9f, 1.03f), (Poke, 1.05f), (Poke + 0.1f, 0.94f), (3, 1)),
        Scale("food-cheek*", (0.3f, 0.5f), (0.55f, 1), (Leave - 0.1f, 0.85f), (Leave, 0.4f)),
        Switch("food-cheek-left", (0.3f, true), (Leave, false)), Switch("food-cheek-right", (0.3f, true), (Leave, false)),
        .. Ears((0, 0), (Blow, 10), (Leave, 14), (1.9f, -8), (Poke, -8), (Poke + 0.08f, 40), (2.9f, 0)),
        Turn("tail", [(0, 0), (Leave, 8), .. ToAndFro(0.8f, 3, 8, -8, at: Leave + 0.05f), (Poke + 0.1f, -20), (3, 4), (3.4f, 0)]),
        Gaze((0, 0, 0), (0.4f, 1, -0.6f), (Leave, 1.2f, -0.2f), (1.9f, 1.2f, 0.6f), (Poke, 1.2f, 1), (2.8f, 1.2f, 1), (3, 0, 0)),
        Scale("eye*", (Blow, 1), (1.2f, 1.12f), (Poke, 1.12f), (2.8f, 1)),
        Lids((0, "open"), (Poke, "closed"), (Poke + 0.3f, "open"), (2.85f, "happy")),
        Mouth((0, "smile"), (Blow, "o"), (Leave + 0.1f, "smile"), (1.9f, "open"), (Poke, "o"), (2.8f, "open")),
        Hear("wand-blow", Blow - 0.2f),
        Hear("wand-poke", Poke),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // The clip carries the bubble by (0.26, 0.22) until Poke. In these coordinates, where the
        // second number falls as things rise, that leads from (400, 290) to (566, 150), so a
        // change to this position or to the last Move key calls for a new place for the pop.
        raccoon.AddProp(raccoon.SceneObject, Bubble, at: (400, 290), ReactionProps.Picture("wand-bubble", order: 6));
        // Where the bubble has flown to when it is poked.
        raccoon.AddProp(raccoon.SceneObject, Pop, at: (566, 150), ReactionProps.Picture("wand-pop", order: 6));
        raccoon.AddSound("wand-blow");
        raccoon.AddSound("wand-poke");
    }
}
