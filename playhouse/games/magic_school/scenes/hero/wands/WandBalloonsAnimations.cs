/*
 * Builds the clip in which the left paw takes a balloon's string at Catch, the body leaves the
 * floor after Rise and the paw lets go at Let. Between Catch and Let the paw stays at (Out, Up)
 * and the balloon's own offset is zero. AddProps places the balloon from the same two constants,
 * so paw and string stay together. It must run before the clip plays, as it also adds the sound
 * heard at Rise.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon catches a balloon, which lifts it off its feet.</summary>
internal static class WandBalloonsAnimations
{
    private const string Balloon = "wand-balloon";

    private const float Catch = 0.6f;
    /// <summary>
    /// Has to fall between Catch and 1.05 s, where the tail starts to swing.
    /// </summary>
    private const float Rise = 0.9f;
    /// <summary>
    /// The fixed keys around it leave room between 2.4 and 2.9 s. The landing hangs on it: feet
    /// down at 2.94 s, deepest squash at 2.98 s.
    /// </summary>
    private const float Let = 2.7f;

    /// <summary>The paw at the string.</summary>
    private const float Out = 1.5f;
    private const float Up = 0.75f;

    /// <summary>
    /// After Let the left paw waves, its reach going between 1.95 and 1.75 every 0.15 s, before it
    /// hangs again at 3.9 s.
    /// </summary>
    public static Clip Clip { get; } = Holding("balloon", 3.9f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(Rise, 1.4f, -0.2f, -20), new(1.4f, 1.95f, 0.5f, -50), new(1.9f, 1.85f, 0.1f, -34),
            new(2.4f, 1.95f, 0.5f, -50), new(Let + 0.3f, 1.5f, 0, -30), WandPaw.Ready(3.9f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(Catch - 0.15f, 1.2f, 0.2f), new(Catch, Out, Up), new(Let, Out, Up),
            new(Let + 0.35f, 1.95f, 0.8f), new(Let + 0.5f, 1.75f, 0.8f), new(Let + 0.65f, 1.95f, 0.8f), new(Let + 0.8f, 1.75f, 0.8f),
            HeroPaws.Hang(3.9f)),
        Switch(Balloon, (0, true), (3.85f, false)),
        Move(Balloon, (0, -0.2f, -0.34f), (Catch, 0, 0), (Let, 0, 0), (3.2f, -0.04f, 0.3f), (3.85f, -0.1f, 0.95f)),
        Turn(Balloon, (0, -6), (Catch, 4), (1.2f, -6), (1.8f, 6), (2.4f, -6), (Let, 4), (3.85f, -4)),

        Move(Whole, (Rise, 0, 0), (1.5f, -0.05f, 0.13f), (2, 0.05f, 0.16f), (2.4f, -0.03f, 0.15f), (Let, 0, 0.14f),
            Key.Corner(Let + 0.24f, 0)),
        Turn(Whole, (Rise, 0), (1.2f, 7), (1.7f, -4), (2.2f, 7), (Let, 0)),
        Stretch("body", (0, 1), (Rise, 0.98f), (1.2f, 1.08f), (Let, 1.06f), (Let + 0.28f, 0.86f), (Let + 0.5f, 1.04f), (3.4f, 1)),
        Turn("leg-left", [(Rise, 0), .. ToAndFro(1.5f, 4, -24, 16, at: 1.1f), (Let + 0.2f, 0)]),
        Turn("leg-right", [(Rise, 0), .. ToAndFro(1.5f, 4, -16, 24, at: 1.1f), (Let + 0.2f, 0)]),
        Turn("head", (0, 0), (0.3f, 8), (Catch, 9), (1.3f, 3), (1.8f, -6), (2.3f, 5), (Let, 0), (Let + 0.3f, 4), (3.4f, 10), (3.9f, 0)),
        Lift("head", (0, 0), (Catch, 0.012f), (Let, 0.01f), (Let + 0.28f, -0.02f), (3.2f, 0.016f), (3.9f, 0)),
        .. Ears([(0, 0), (Rise, 0), (1.1f, -20), .. ToAndFro(1.3f, 3, 20, 4, at: 1.3f), (Let + 0.3f, -14), (3.2f, 0)]),
        Turn("tail", [(0, 0), (Rise, 0), .. ToAndFro(1.6f, 3, 26, 6, at: 1.05f), (Let + 0.3f, -16), (3.3f, 6), (3.9f, 0)]),
        Scale("eye*", (Rise, 1), (1.1f, 1.2f), (1.6f, 1.05f), (Let, 1)),
        Gaze((0, -1, 0.4f), (Catch, -1, 1.2f), (Rise, -0.6f, 1.2f), (1.15f, 0, -1.4f), (1.5f, 0, -1.4f), (1.7f, 0, 0), (Let + 0.3f, 0, 0),
            (3.2f, -0.8f, 1.4f), (3.7f, -0.8f, 1.4f), (3.9f, 0, 0)),
        Lids((0, "open"), (1.7f, "happy"), (Let, "open")),
        Scale("mouth*", (1.5f, 1), (1.8f, 1.3f), (Let, 1.1f), (3, 1)),
        Mouth((0, "smile"), (0.2f, "open"), (Rise + 0.1f, "o"), (1.6f, "open"), (Let + 0.2f, "o"), (3.1f, "open")),
        Hear("wand-float", Rise),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // Works out to (128, 306). Out and Up are scaled by 100 and subtracted, so the balloon
        // follows a change to the paw's place: raising Up by 0.1 takes 10 off the second number.
        raccoon.AddProp(raccoon.SceneObject, Balloon, at: (278 - 100 * Out, 381 - 100 * Up),
            ReactionProps.Picture("wand-balloon", order: 2));
        raccoon.AddSound("wand-float");
    }
}
