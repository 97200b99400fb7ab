/*
 * Plays a butterfly landing on the raccoon's head and leaving again, in one clip of 3.2 seconds.
 * AddProps hangs the butterfly and its sound on the raccoon, and Clip moves them by the same
 * names. Its place in AddProps is the seat, so the clip's Move is an offset that is zero while it
 * sits. Flutter beats both wings in three runs: to 0.8, from 0.85 to 2.25, and from 2.3 to 3.1.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>One of the butterflies sits down on the raccoon's nose, which has to keep quite still. It tickles.</summary>
internal static class WandButterfliesAnimations
{
    private const string Butterfly = "wand-butterfly";
    private const string Wing = "wand-wing-";

    /// <summary>
    /// The landing. The approach has a fixed key at 0.65 and the ears one at 1.3, so it has to stay
    /// between them for the keys to remain in order.
    /// </summary>
    private const float Sits = 0.8f;
    /// <summary>
    /// The take-off. The tickled head swings from 1.4 for 0.8 seconds, to 2.2, and the left arm has
    /// keys at Off + 0.1 and at 2.6: keep this above 2.2 and below 2.5.
    /// </summary>
    private const float Off = 2.3f;

    public static Clip Clip { get; } = Holding("butterfly", 3.2f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(Sits, 1.4f, -0.25f, -24), new(Off - 0.1f, 1.36f, -0.2f, -20),
            new(Off + 0.1f, 1.95f, 0.5f, -40), new(2.9f, 1.85f, 0.1f, -30), WandPaw.Ready(3.2f)),
        Turn("arm-left", (0, 0), (Sits, -20), (Off - 0.1f, -26), (Off + 0.1f, -100), (2.6f, -116), (2.75f, -96), (2.9f, -116), (3.2f, 0)),

        Switch(Butterfly, (0, true), (3.15f, false)),
        Move(Butterfly, (0, -0.62f, 0.42f), (0.25f, -0.34f, 0.2f), (0.45f, -0.14f, 0.26f), (0.65f, 0.06f, 0.1f), (Sits, 0, 0), (Off, 0, 0),
            (Off + 0.25f, 0.1f, 0.16f), (2.85f, 0.26f, 0.24f), (3.15f, 0.6f, 0.5f)),
        Turn(Butterfly, (0, -30), (0.4f, -10), (Sits, 0), (Off, 0), (Off + 0.25f, -20), (3.15f, -40)),
        Scale(Butterfly, (0, 1.5f), (Sits, 1.3f), (Off, 1.3f), (3.15f, 1.5f)),
        Scale(Wing + "left", Flutter()), Scale(Wing + "right", Flutter()),

        Lift(Whole, (Off, 0), Key.Corner(Off + 0.06f, 0), (Off + 0.22f, 0.05f), Key.Corner(Off + 0.38f, 0)),
        Stretch("body", (0, 1), (Sits, 1.04f), (Off - 0.1f, 1.06f), (Off + 0.06f, 0.94f), (2.7f, 1)),
        Turn("head", [(0, 0), (0.3f, 6), (Sits, 0), .. ToAndFro(0.8f, 8, -1.4f, 1.4f, at: 1.4f), (Off, 0), (Off + 0.15f, 6), (2.8f, -7),
            (3.2f, 0)]),
        Lift("head", (0, 0), (0.5f, 0.014f), (Sits, -0.008f), (Sits + 0.15f, 0), (Off, 0), (Off + 0.15f, 0.02f), (3, 0)),
        .. Ears((0, 0), (Sits, -8), (1.3f, -8), (1.4f, 10), (1.5f, -8), (1.8f, -8), (1.9f, 10), (2, -8), (Off, -10), (Off + 0.15f, 20),
            (3, 0)),
        Turn("tail", [(0, 0), (Sits, -10), (Off, -12), .. ToAndFro(0.8f, 3, 10, -12, at: Off + 0.08f)]),
        Scale("eye*", (0.6f, 1), (Sits, 1.16f), (Off, 1.16f), (2.7f, 1)),
        .. Squint((0, -0.2f, 1.4f), (0.6f, 0.4f, 0.6f), (Sits, 1.5f, -0.9f), (Off, 1.5f, -0.9f), (Off + 0.2f, 0, 1.2f), (3, 0, 1),
            (3.2f, 0, 0)),
        Lids((0, "open"), (Off + 0.3f, "happy"), (2.9f, "open")),
        Scale("mouth*", [(Sits, 1), .. ToAndFro(0.8f, 6, (0.8f, 0.9f), (1, 1.1f), at: 1.4f), (Off, 0.8f), (Off + 0.1f, 1.3f), (3, 1)]),
        Mouth((0, "o"), (Sits, "smile"), (Off, "open")),
        Hear("wand-tickle", Sits + 0.5f),
    ]);

    /// <summary>
    /// The butterfly belongs to the head, so it goes along when the tickled head turns or lifts.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        var butterfly = raccoon.AddProp(raccoon.Part("head"), Butterfly, at: (296, 258));
        // One wing picture serves both sides: a turn of -1 mirrors it.
        foreach (var (side, turn) in ((string, int)[])[("left", 1), ("right", -1)])
        {
            // The mirroring sits on this outer object because the clip scales the wing inside it.
            // On one object, the flutter and the -1 would compete for the same scale.
            var half = butterfly.Add(side);
            half.Transform.Scale = (turn, 1, 1);
            half.Add(Wing + side, ReactionProps.Picture("wand-butterfly-wing", order: 2));
        }
        butterfly.Add("wand-butterfly-body", ReactionProps.Picture("wand-butterfly-body", order: 2));
        raccoon.AddSound("wand-tickle");
    }

    /// <summary>Slowly while it sits.</summary>
    private static Key[] Flutter() =>
        [.. ToAndFro(Sits, 5, (1, 1), (0.35f, 1)), .. ToAndFro(Off - Sits - 0.1f, 2, (1, 1), (0.3f, 1), at: Sits + 0.05f),
            .. ToAndFro(0.8f, 5, (1, 1), (0.35f, 1), at: Off)];
}
