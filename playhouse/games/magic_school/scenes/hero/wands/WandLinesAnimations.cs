/*
 * Shows the child how to draw with the wand, then keeps the raccoon busy while the child draws. In
 * Shows, Loop leads the paw once around a ring while the trail is on, and from You on the raccoon
 * turns to the child. Follows runs for 5 seconds and switches on the follower that AddProps has
 * hung on the arm. Both tint trail and glow with the same light.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon draws a loop into the air, and nods at the child: now you! Its wand goes along with the child's finger.</summary>
internal static class WandLinesAnimations
{
    /// <summary>
    /// The name ties the part from AddProps to the switch in Follows, which has it on from 0.1 to
    /// 4.8.
    /// </summary>
    private const string Follower = "wand-follower";

    /// <summary>
    /// The raccoon stops drawing and looks at the child. It has to come after 1.5, where the loop
    /// ends, and its last nod, at You + 0.8, has to come before the body shrinks back at 2.6.
    /// </summary>
    private const float You = 1.7f;

    /// <summary>
    /// Has to stay above Shows and Follows: static initializers run from top to bottom, and further
    /// down it would still be unset when the clips read it.
    /// </summary>
    private static readonly Color _light = Color.Parse("#ffc62e");

    /// <summary>
    /// The trail goes on at 0.2, just before the loop starts, and off at 2.2. Its points live for
    /// 0.7 seconds, so the end of the loop, drawn at 1.5, has its full time to fade.
    /// </summary>
    public static Clip Shows { get; } = Holding("lines", 3.1f,
    [
        .. WandPaw.Hold([WandPaw.Ready(0), .. Loop(0.25f, 1.5f), new(You, 1.5f, 0, -30), new(2.7f, 1.5f, 0, -30), WandPaw.Ready(3.1f)]),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(1.4f, 1, -0.4f), new(You, 0.7f, 0.1f), new(You + 0.2f, 0.7f, -0.15f),
            new(You + 0.4f, 0.7f, 0.1f), new(You + 0.6f, 0.7f, -0.15f), new(You + 0.8f, 0.7f, 0.1f), HeroPaws.Hang(3.1f)),
        Scale("arm-left", (1.4f, 1), (You, 1.25f), (You + 0.8f, 1.25f), (3.1f, 1)),
        Switch(WandProps.Trail, (0.2f, true), (2.2f, false)), Tint(WandProps.Trail, (0, _light)),
        Switch(WandProps.Glow, (0.1f, true), (2, false)), Tint(WandProps.Glow, (0, _light)),
        Scale(WandProps.Glow, (0.1f, 0), (0.3f, 1.6f), (1.5f, 1.6f), (2, 0)),

        Turn(Whole, (0, 0), (0.5f, -3), (0.9f, 2), (1.3f, -3), (You, 0)),
        Scale(Whole, (1.5f, 1), (You, 1.06f), (2.6f, 1.06f), (3, 1)),
        Turn("head", (0, 0), (0.5f, -9), (0.9f, -3), (1.3f, -9), (You, 6), (2.6f, 6), (3.1f, 0)),
        Lift("head", (0, 0), (0.6f, 0.016f), (1.2f, 0), (You, 0.01f), (You + 0.2f, -0.02f), (You + 0.4f, 0.01f), (You + 0.6f, -0.02f),
            (You + 0.8f, 0.01f), (3.1f, 0)),
        .. Ears((0, 0), (You - 0.1f, 0), (You, -14), (You + 0.5f, 0)),
        Turn("tail", ToAndFro(3, 5, 6, -10)),
        Gaze((0, 0.6f, 0), (0.3f, 1.2f, -0.2f), (0.6f, 1.2f, 1.2f), (0.9f, 0.4f, 1.2f), (1.2f, 1, -0.2f), (1.5f, 1.2f, 0.6f), (You, 0, 0)),
        Lids((0, "open"), (You + 0.3f, "happy"), (2.7f, "open")),
        Mouth((0, "smile"), (0.3f, "o"), (You, "open")),
        ElementReaction.Say(You, HeroSoundType.MagicWands_Amazing),
    ]);

    /// <summary>It cheers the child on.</summary>
    public static Clip Follows { get; } = Holding("follows", 5,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.3f, 1.9f, 0.4f, -44), new(1.2f, 1.95f, 0.6f, -50), new(2.1f, 1.9f, 0.4f, -44),
            new(3, 1.95f, 0.6f, -50), new(3.9f, 1.9f, 0.4f, -44), new(4.7f, 1.9f, 0.5f, -44), WandPaw.Ready(5)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.9f, 0.7f, -0.2f), new(1.2f, 1.7f, 0.7f), new(1.4f, 1.6f, 0.5f),
            new(1.6f, 1.7f, 0.7f), new(2, 0.7f, -0.2f), new(2.8f, 0.7f, -0.2f), new(3.1f, 1.7f, 0.7f), new(3.3f, 1.6f, 0.5f),
            new(3.5f, 1.7f, 0.7f), new(4, 0.7f, -0.2f), HeroPaws.Hang(4.8f)),
        Switch(Follower, (0.1f, true), (4.8f, false)),
        Switch(WandProps.Glow, (0, true), (4.9f, false)), Tint(WandProps.Glow, (0, _light)),
        Scale(WandProps.Glow, [(0, 0), .. ToAndFro(4.5f, 6, 1.3f, 1.7f, at: 0.2f), (4.9f, 0)]),
        Switch(WandProps.Trail, (0, true), (4.9f, false)), Tint(WandProps.Trail, (0, _light)),
        Lift(Whole, Key.Corner(1.1f, 0), (1.26f, 0.05f), Key.Corner(1.42f, 0), Key.Corner(3, 0), (3.16f, 0.05f), Key.Corner(3.32f, 0)),
        Stretch("body", [.. ToAndFro(4.8f, 6, 1, 1.04f)]),
        Turn("head", [.. ToAndFro(4.8f, 3, -5, 5)]),
        Lift("head", [.. ToAndFro(4.8f, 8, 0, 0.012f)]),
        .. Ears([.. ToAndFro(4.8f, 4, 0, -10)]),
        Turn("tail", [.. ToAndFro(4.8f, 8, 8, -12)]),
        Lids((1.16f, "happy"), (1.7f, "open"), (3.06f, "happy"), (3.6f, "open")),
        Mouth((0, "open"), (0.7f, "smile"), (1.1f, "open"), (2.2f, "o"), (2.7f, "smile"), (3, "open")),
        ElementReaction.Say(1.1f, HeroSoundType.Flight_Fun),
        ElementReaction.Say(2.9f, HeroSoundType.MagicWands_Amazing),
    ]);

    public static void AddProps(Figure raccoon) => WandFollower.AddTo(raccoon, Follower, WandPaw.Arm);

    /// <summary>
    /// Spreads one turn around a ring evenly over the time between from and to, 0.6 wide and 1
    /// high, beginning and ending at its lowest point.
    /// </summary>
    private static IEnumerable<WandPaw> Loop(float from, float to)
    {
        const int Steps = 8;
        // Nine places for eight steps: the last one, at a full turn, closes the ring.
        for (var i = 0; i <= Steps; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Steps);
            // At a quarter turn, i = 2, the sine is 1 and the cosine 0: Out 2.15, Up 0.5, Lean
            // -66, at 0.5625 seconds for a loop from 0.25 to 1.5. The cast matters, as whole
            // numbers would give 0 for each step before the last.
            yield return new(Calc.Lerp(from, to, i / (float)Steps), 1.85f + 0.3f * sin, 0.5f - 0.5f * cos, -46 - 20 * sin);
        }
    }
}
