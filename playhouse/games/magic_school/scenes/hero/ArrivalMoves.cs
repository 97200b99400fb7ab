using static Playhouse.Games.MagicSchool.HeroPose;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The first that the child sees of the raccoon.</summary>
internal static class ArrivalMoves
{
    private const float Falls = 0.35f;
    private const float Lands = 1.7f;
    private const float Shakes = 2.5f;
    private const float Waves = 3.5f;
    private const float Ends = 5.4f;

    private static readonly string[] _body = ["tail", "leg*", "body", "arm*", "head"];

    /// <summary>It tumbles out of a puff of magic, shakes its fur in order, sees the child, and waves.</summary>
    public static Clip Arrives { get; } = new("arrives", Ends,
    [
        Switch("poof", (0.05f, true)), Switch("poof-stars", (0.15f, true)), Switch("dust", (Shakes + 0.1f, true)),
        .. _body.Select(part => Fade(part, Key.Stepped(0, 0), Key.Stepped(Falls - 0.02f, 1))),

        Move(Whole, Key.Linear(0, -0.46f), Key.Linear(Falls, -0.46f), (Lands - 0.1f, 0)),
        Lift(Whole, (0, 0.62f), (Falls, 0.62f), (0.5f, 0.68f), Key.Corner(0.95f, 0), (1.13f, 0.14f), Key.Corner(1.32f, 0),
            (1.43f, 0.04f), Key.Corner(1.55f, 0), (3.42f, 0), Key.Corner(Waves, 0), (3.66f, 0.07f), Key.Corner(3.82f, 0)),
        Turn(Middle, Key.Linear(Falls, 60), Key.Linear(0.95f, -400), Key.Linear(1.32f, -610), (Lands, -720)),
        Scale(Middle, (0, 0.8f), (1.4f, 0.82f), (Lands, 1)),
        Stretch(Whole, (Lands - 0.1f, 1), (Lands, 0.84f), (1.85f, 1.05f), (2, 1), (3.2f, 1), (3.3f, 0.92f), (3.45f, 1.08f), (3.62f, 1),
            (3.86f, 0.9f), (4, 1.02f), (4.1f, 1)),

        // Curled up, then dizzy.
        .. Legs((Falls, 0), (0.5f, -34), (1.5f, -34), (Lands, 12), (2.1f, 8), (Shakes, 0)),
        Turn("arm-left", (0, 0), (Falls, 50), (1.5f, 50), (Lands + 0.05f, -64), (2.1f, -30), (2.4f, -44), (Shakes, -20), (3.3f, 0)),
        Turn("arm-right", (0, 0), (Falls, -50), (1.5f, -50), (Lands + 0.05f, 64), (2.1f, 40), (2.4f, 30), (Shakes, 20), (3.3f, 0),
            (3.45f, -10), (3.7f, 116), (3.9f, 78), (4.1f, 118), (4.3f, 78), (4.5f, 116), (4.7f, 84), (5.1f, -4), (Ends, 0)),
        .. Reach(3.45f, 5.1f, "arm-right"),
        Turn("head", [(Lands, 0), (1.95f, -9), (2.2f, 8), (Shakes, -5), .. ToAndFro(0.6f, 5, -13, 13, at: Shakes + 0.08f), (3.3f, 0), (3.7f, 8), (4.2f, 4), (4.7f, 8), (Ends, 0)]),
        Turn("body", (Lands, 0), (1.95f, 4), (2.2f, -4), (Shakes, 0), (3.4f, 0), (3.7f, 3), (4.7f, 3), (Ends, 0)),
        Turn("tail", [(Falls, 0), (0.6f, -30), (1.4f, -30), (Lands, 10), (2.2f, -8), .. ToAndFro(0.6f, 4, 14, -14, at: Shakes + 0.08f), (3.4f, 0), .. ToAndFro(1.3f, 4, 6, -12, at: 3.6f), (Ends, 0)]),
        .. Ears([(Falls, 40), (1.4f, 40), (Lands, 60), (2.2f, 34), .. ToAndFro(0.6f, 6, 62, 10, at: Shakes + 0.05f), (3.3f, 34), (3.45f, -12), (3.7f, 0)]),
        Gaze((Lands, 0.9f, 0), (1.8f, 0, 0.9f), (1.9f, -0.9f, 0), (2, 0, -0.9f), (2.1f, 0.9f, 0), (2.2f, 0, 0.9f), (2.3f, -0.9f, 0), (2.4f, 0, -0.9f), (Shakes, 0, 0)),
        Scale("pupil*", (Lands, 0.7f), (2.4f, 0.7f), (3.2f, 1), (3.36f, 1.08f), (3.8f, 1)),
        Lids((0, "closed"), (Lands, null), (Shakes, "closed"), (3.28f, null), (3.95f, "happy"), (4.5f, null)),
        Mouth((0, "open"), (Lands - 0.1f, "o"), (Shakes, "smile"), (3.3f, "o"), (3.5f, "open"), (4.8f, null)),

        HeroAnswer.Say(0.05f, HeroSoundType.StartAnimation),
        HeroAnswer.Say(Shakes, HeroSoundType.Standart_ShowSides),
        HeroAnswer.Say(Waves, HeroSoundType.Standart_Joy),
    ])
    { ForFigures = true, Cuts = true };
}
