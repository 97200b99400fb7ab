/*
 * Builds one clip of 3.1 seconds in which the raccoon draws a loop with the wand and then turns to
 * the child. Loop supplies the paw's path between two resting keys, and the other lines time body,
 * face, trail and glow to it. They share one clock, in seconds from the start of the clip.
 */
using static Playhouse.Games.MagicSchool.FoodPose;
using static Playhouse.Games.MagicSchool.WandMoves;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon draws a loop into the air, and nods at the child: now you!</summary>
internal static class WandLines
{
    /// <summary>
    /// Has to stay above 1.5, where the loop ends, and below 2.3, since the left paw's last bob at
    /// You + 0.8 must come before its rest at 3.1.
    /// </summary>
    private const float You = 1.7f;

    /// <summary>
    /// Glow and trail go out at 2 and 2.2, before the paw starts back at 2.7, so the way back
    /// leaves no line.
    /// </summary>
    public static Clip Clip { get; } = Holding("lines", 3.1f,
    [
        .. WandPaw.Hold([WandPaw.Ready(0), .. Loop(0.25f, 1.5f), new(You, 1.5f, 0, -30), new(2.7f, 1.5f, 0, -30), WandPaw.Ready(3.1f)]),
        .. FoodPaws.Hold("arm-left", FoodPaws.Hang(0), new(1.4f, 1, -0.4f), new(You, 0.7f, 0.1f), new(You + 0.2f, 0.7f, -0.15f), new(You + 0.4f, 0.7f, 0.1f), new(You + 0.6f, 0.7f, -0.15f), new(You + 0.8f, 0.7f, 0.1f), FoodPaws.Hang(3.1f)),
        Scale("arm-left", (1.4f, 1), (You, 1.25f), (You + 0.8f, 1.25f), (3.1f, 1)),
        Switch(WandProps.Trail, (0.2f, true), (2.2f, false)), Tint(WandProps.Trail, (0, Color.Parse("#ffc62e"))),
        Switch(WandProps.Glow, (0.1f, true), (2, false)), Tint(WandProps.Glow, (0, Color.Parse("#ffc62e"))), Scale(WandProps.Glow, (0.1f, 0), (0.3f, 1.6f), (1.5f, 1.6f), (2, 0)),

        Turn(Whole, (0, 0), (0.5f, -3), (0.9f, 2), (1.3f, -3), (You, 0)),
        Scale(Whole, (1.5f, 1), (You, 1.06f), (2.6f, 1.06f), (3, 1)),
        Turn("head", (0, 0), (0.5f, -9), (0.9f, -3), (1.3f, -9), (You, 6), (2.6f, 6), (3.1f, 0)),
        Lift("head", (0, 0), (0.6f, 0.016f), (1.2f, 0), (You, 0.01f), (You + 0.2f, -0.02f), (You + 0.4f, 0.01f), (You + 0.6f, -0.02f), (You + 0.8f, 0.01f), (3.1f, 0)),
        .. Ears((0, 0), (You - 0.1f, 0), (You, -14), (You + 0.5f, 0)),
        Turn("tail", ToAndFro(3, 5, 6, -10)),
        Gaze((0, 0.6f, 0), (0.3f, 1.2f, -0.2f), (0.6f, 1.2f, 1.2f), (0.9f, 0.4f, 1.2f), (1.2f, 1, -0.2f), (1.5f, 1.2f, 0.6f), (You, 0, 0)),
        Lids((0, "open"), (You + 0.3f, "happy"), (2.7f, "open")),
        Mouth((0, "smile"), (0.3f, "o"), (You, "open")),
        HeroAnswer.Say(You, HeroSoundType.MagicWands_Amazing),
    ]);

    private static IEnumerable<WandPaw> Loop(float from, float to)
    {
        const int Steps = 8;
        // Counts up to Steps itself: nine keys, the last of which lies where the first does and
        // closes the loop.
        for (var i = 0; i <= Steps; i++)
        {
            // A quarter of the way, at i = 2, sin is 1 and cos 0, which gives (2, 0.5) and -64 at
            // about 0.56 seconds. Halfway it is (1.6, 1) and -34.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Steps);
            yield return new(Calc.Lerp(from, to, i / (float)Steps), 1.6f + 0.4f * sin, 0.5f - 0.5f * cos, -34 - 30 * sin);
        }
    }
}
