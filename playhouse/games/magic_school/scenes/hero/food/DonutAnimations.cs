/*
 * Builds the clip in which the raccoon lifts a donut to one eye, looks through it, eats it in
 * three bites and licks the glaze off its nose. The paws part only for the look, so both arms are
 * put together from the same two lists of points with a different middle, and the donut has a
 * matching path of its own. Peep and Out bound the look, and Lick times the tongue. AddProps adds
 * the donut and the glaze; the tongue, cheeks and slurp come from FoodProps.AddFace, which has to
 * have run on the same raccoon.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon looks through the hole first, and licks the glaze off its nose last.</summary>
internal static class DonutAnimations
{
    private const string Donut = "food-donut";
    private const string Glaze = "food-glaze";
    private const string Tongue = "food-tongue";

    /// <summary>
    /// The left paw and the donut arrive at the eye here, then stay until Out - 0.1. Between the
    /// two the donut tilts 14 degrees to one side and to the other.
    /// </summary>
    private const float Peep = 0.6f;
    /// <summary>
    /// Ends the look; by Out + 0.1 both paws hold the donut again. Keep it between 1.15 and 1.45,
    /// since the donut's tilt has a key at 1.05 before Out - 0.1 and the mouth opens at 1.45.
    /// </summary>
    private const float Out = 1.3f;
    /// <summary>
    /// The tongue is out from 0.15 before this, and the glaze shrinks to half before it goes at
    /// Lick + 0.3. Keep it between 3.75, where the eyes turn to the nose, and 4.05, so that the
    /// smile at Lick + 0.45 stays before the mouth's key at 4.5.
    /// </summary>
    private const float Lick = 3.9f;

    /// <summary>
    /// Both lists have to stand above Clip. Static fields and properties get their values in the
    /// order they are written, so below it they would still be null when Clip spreads them, and the
    /// class would fail to load.
    /// </summary>
    private static readonly HeroPaws[] _catches = [new(0.16f, 0.8f, -0.3f), new(0.3f, 0.8f, -0.35f)];

    /// <summary>
    /// The paths of both paws after the look. Up to the last bite at 2.5 their heights are also the
    /// donut's in Move, times Unit: 0 at 1.6, -0.3 at 1.8, -0.05 at 2.05. A change here needs the
    /// same change there, or the donut slips out of the paws.
    /// </summary>
    private static readonly HeroPaws[] _eats =
    [
        new(Out + 0.1f, 0.8f, -0.3f), new(1.6f, 0.8f, 0), new(1.8f, 0.8f, -0.3f), new(2.05f, 0.8f, -0.05f), new(2.25f, 0.78f, -0.2f),
        new(2.5f, 0.46f, 0.3f), new(2.8f, 0.6f, -0.3f), new(3.6f, 0.6f, -0.35f), new(4.35f, 0.62f, -0.3f),
    ];

    /// <summary>
    /// Carry gets no points here, because during the look one paw is up at the eye and the other
    /// stays low at -0.35. The two Hold lists and Move give the paths instead.
    /// </summary>
    public static Clip Clip { get; } = Act("donut", 4.9f,
    [
        .. HeroPaws.Carry(Donut, lastBite: 2.5f, end: 4.85f),
        .. HeroPaws.Hold("arm-left", [HeroPaws.Hang(0), .. _catches, new(Peep, 1.36f, 1.36f), new(Out - 0.1f, 1.36f, 1.36f), .. _eats,
            HeroPaws.Hang(4.85f)]),
        .. HeroPaws.Hold("arm-right", [HeroPaws.Hang(0), .. _catches, new(Peep, 0.85f, -0.35f), new(Out - 0.1f, 0.85f, -0.35f), .. _eats,
            HeroPaws.Hang(4.85f)]),
        Move(Donut, (0, 0, 0.1f * Unit), (0.16f, 0, -0.3f * Unit), (0.3f, 0, -0.35f * Unit), (Peep, -0.56f * Unit, 1.4f * Unit),
            (Out - 0.1f, -0.56f * Unit, 1.4f * Unit), (Out + 0.1f, 0, -0.3f * Unit), (1.6f, 0, 0), (1.8f, 0, -0.3f * Unit),
            (2.05f, 0, -0.05f * Unit), (2.25f, 0, -0.2f * Unit), (2.5f, 0, 0.3f * Unit)),
        .. Bites(Donut, 1.6f, 2.05f, 2.5f),
        Scale(Donut, (0, 1.25f), (0.16f, 0.92f), (0.3f, 1), (Peep, 1.1f), (Out - 0.1f, 1.1f), (Out + 0.1f, 1), (2.2f, 1), (2.5f, 0.5f)),
        Turn(Donut, (Peep, 0), (0.85f, 14), (1.05f, -14), (Out - 0.1f, 0)),

        Switch(Glaze, (1.6f, true), (Lick + 0.3f, false)),
        Scale(Glaze, (Lick, 1), (Lick + 0.14f, 0.9f), (Lick + 0.28f, 0.5f)),
        Switch(Tongue, (Lick - 0.15f, true), (Lick + 0.45f, false)),
        Scale(Tongue, (Lick - 0.15f, 0.7f, 0), (Lick, 0.8f, -0.75f), (Lick + 0.12f, 0.8f, -0.85f), (Lick + 0.26f, 0.8f, -0.75f),
            (Lick + 0.45f, 0.7f, 0)),
        Turn(Tongue, (Lick, 16), (Lick + 0.26f, -16)),

        Stretch("body", (0, 1), (0.14f, 0.94f), (0.3f, 1), (Peep, 1.04f), (Out, 1), (3.6f, 1), (3.72f, 0.9f), (3.9f, 1)),
        Turn("head", (0, 0), (0.3f, 4), (Peep, -5), (0.85f, -8), (1.05f, -4), (Out - 0.1f, -6), (Out + 0.1f, 3), (1.6f, 0), (2.5f, 4),
            (3, -3), (3.5f, 3), (Lick, 0), (Lick + 0.3f, 0), (4.5f, 6), (4.9f, 3)),
        Lift("head", (0.3f, 0), (Peep, 0.01f), (Out, 0), (1.5f, 0.01f), (1.6f, -0.02f), (1.8f, 0.008f), (2.05f, -0.02f), (2.3f, 0),
            (3.58f, 0.01f), (3.7f, -0.024f), (3.85f, 0)),
        .. Ears((0, 0), (0.2f, -12), (Peep, 0), (Peep + 0.1f, 26), (0.85f, -10), (1.1f, 14), (Out, 0), (3.6f, 0), (3.7f, 18), (Lick, 0),
            (4.4f, -10), (4.9f, 0)),
        Turn("tail", [(0, 0), .. ToAndFro(4.6f, 8, 7, -9, at: 0.2f), (4.9f, 0)]),
        Scale("eye*", (0, 1), (0.2f, 1.1f), (Peep, 1), (1.6f, 1), (3.75f, 1), (Lick, 1.1f), (4.4f, 1)),
        .. Squint((0, 0, -1.2f), (0.3f, 0, -1.2f), (Peep, 0, 0), (Out - 0.1f, 0, 0), (Out + 0.1f, 0, -1), (2.3f, 0, -1), (2.6f, 0, 0),
            (3.6f, 0, 0), (3.75f, 1.4f, -0.8f), (Lick + 0.3f, 1.4f, -0.8f), (4.4f, 0, 0)),
        .. Cheeks(2.5f, 3.6f),
        Lids((0, "open"), (2.55f, "happy"), (3.65f, "open"), (4.3f, "happy")),
        Mouth((0, "o"), (0.3f, "smile"), (Peep, "open"), (Out, "smile"), (1.45f, "open"), (1.6f, "smile"), (1.9f, "open"), (2.05f, "smile"),
            (2.35f, "open"), (2.5f, "smile"), (Lick - 0.15f, "open"), (Lick + 0.45f, "smile"), (4.5f, "open")),

        Hear("food-slurp", Lick - 0.1f),
        ElementReaction.Say(0.8f, HeroSoundType.Flight_Fun),
        ElementReaction.Say(1.6f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.05f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.6f, HeroSoundType.Flight_Chewing),
        ElementReaction.Say(3.62f, HeroSoundType.Flight_ChewingFinish),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // There is one drawing for the whole donut and one for what is left after each of the
        // first two bites. With above at 0 its middle lies right at the paws, at y 381.
        raccoon.AddFood(Donut, size: 0.95f, above: 0, turn: 0,
            ["food-donut", "food-face-donut-bitten", "food-face-donut-half"], "#ff9fbb", "#f0bd7c", "#6fd3b5", "#ffd34e");
        // Lies 50 pixels straight over the tongue's place at (296, 326), so the tongue, turned up
        // by a negative height, reaches towards it. It shows from the first bite at 1.6.
        raccoon.AddToFace(Glaze, "food-face-glaze", at: (296, 276));
    }
}
