/*
 * Holds the cauldron's clips and the state machine that chooses between them. Resting loops, lick
 * and laugh are short answers that lead back to rest, and correct and wrong are endings that keep
 * their last pose. Both endings call PotionsCauldron partway through: correct at 1.2 seconds,
 * between the deepest crouch and the highest stretch, and wrong at 2.92, just after the mouth
 * opens to burp. The hiccups in wrong begin at 0.56, 1.26 and 1.96 seconds; if the first is moved,
 * FirstHiccup must move with it, because the sound is delayed by that value.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The movements of the cauldron: after each fruit, at a touch, and for both endings.</summary>
internal static class CauldronAnimations
{
    /// <summary>
    /// Serves as the name of the trigger and of the state, and LivingCauldron sets the trigger
    /// through it. The drawings of the mouth are named separately inside the clips.
    /// </summary>
    public const string Lick = "lick";
    public const string Laugh = "laugh";

    /// <summary>Seconds after a wrong fruit; the sound of all three begins then.</summary>
    public const float FirstHiccup = 0.56f;

    /// <summary>
    /// Two breaths of 2.2 seconds each fill the 4.4 seconds, and the last key equals the first, so
    /// the loop closes without a jump. The right ear twitches 0.15 seconds after the left, and each
    /// blink lasts 0.14 seconds.
    /// </summary>
    private static readonly Clip _rest = new("rest", 4.4f,
        Clip.Stretch(Clip.Whole, (0, 1), (1.1f, 1.018f), (2.2f, 1), (3.3f, 1.018f), (4.4f, 1)),
        Clip.Turn("ear-left", (1.9f, 0), (2.05f, 9), (2.2f, 0)),
        Clip.Turn("ear-right", (2.05f, 0), (2.2f, -9), (2.35f, 0)),
        Clip.Show("eyes", (1.4f, "shut"), (1.54f, null), (4, "shut"), (4.14f, null)))
    { Loops = true };

    /// <summary>
    /// The scaling of the tongue runs from 0.16 to 0.95 seconds, exactly while the mouth shows it.
    /// Eyes and mouth are released at 0.95, before the clip ends at 1.1, so the change to rest does
    /// not show a leftover face.
    /// </summary>
    private static readonly Clip _lick = new("lick", 1.1f,
        Clip.Stretch(Clip.Whole, (0, 1), (0.08f, 0.93f), (0.22f, 1.05f), (0.36f, 0.985f), (0.5f, 1)),
        Clip.Turn("ear-left", Clip.ToAndFro(0.5f, 2, 0, 16)),
        Clip.Turn("ear-right", Clip.ToAndFro(0.5f, 2, 0, -16)),
        Clip.Show("eyes", (0, "wide"), (0.14f, "happy"), (0.95f, null)),
        Clip.Show("mouth", (0, "oh"), (0.16f, "lick"), (0.95f, null)),
        Clip.Scale("mouth.lick", (0.16f, 1), (0.32f, 1.12f, 0.95f), (0.5f, 0.95f, 1.05f), (0.7f, 1.08f, 0.96f), (0.95f, 1)));

    /// <summary>
    /// Body and tilt are back at their neutral values after 1 second and the face is released at
    /// 1.05, all before the end at 1.2, so rest can follow smoothly.
    /// </summary>
    private static readonly Clip _laugh = new("laugh", 1.2f,
        Clip.Stretch(Clip.Whole,
            (0, 1), (0.08f, 0.95f), (0.2f, 1.05f), (0.34f, 0.97f), (0.48f, 1.04f), (0.62f, 0.98f), (0.78f, 1.02f), (1, 1)),
        Clip.Turn(Clip.Whole, (0.1f, 0), (0.3f, 2.5f), (0.55f, -2.5f), (0.8f, 1.5f), (1, 0)),
        Clip.Turn("ear-left", Clip.ToAndFro(0.9f, 4, 0, 20)),
        Clip.Turn("ear-right", Clip.ToAndFro(0.9f, 4, 0, -20)),
        Clip.Show("eyes", (0, "happy"), (1.05f, null)),
        Clip.Show("mouth", (0, "laugh"), (1.05f, null)));

    /// <summary>It trembles more and more, until the potion jumps out of it.</summary>
    private static readonly Clip _correct = new("correct", 3.4f,
        Clip.Stretch(Clip.Whole,
            (0, 1), (0.12f, 0.95f), (0.28f, 1.04f), (0.44f, 0.95f), (0.6f, 1.05f), (0.76f, 0.93f), (0.9f, 1.05f),
            (1.12f, 0.82f), (1.28f, 1.14f), (1.46f, 0.95f), (1.62f, 1.03f), (1.8f, 1)),
        Clip.Turn(Clip.Whole, [(0, 0), .. Clip.ToAndFro(0.9f, 7, -1.6f, 1.6f, at: 0.1f), (1.08f, 0)]),
        Clip.Lift(Clip.Whole, (1.12f, 0), (1.3f, 0.45f), (1.48f, 0)),
        Clip.Turn("ear-left", Clip.ToAndFro(2.6f, 11, 0, 24)),
        Clip.Turn("ear-right", Clip.ToAndFro(2.6f, 11, 0, -24)),
        Clip.Show("eyes", (0, "wide"), (0.75f, "squint"), (1.22f, "happy")),
        Clip.Show("mouth", (0, "oh"), (0.75f, "wobble"), (1.22f, "laugh")),
        Clip.Call<PotionsCauldron>(1.2f, cauldron => cauldron.OnRightPotionAnimationEnd()))
    { StaysAtEnd = true };

    /// <summary>Three hiccups, and then something comes up that nobody has put in. It falls back, and the cauldron laughs.</summary>
    private static readonly Clip _wrong = new("wrong", 6.3f,
        Clip.Stretch(Clip.Whole,
            (0, 1), (0.5f, 1), (0.58f, 0.88f), (0.68f, 1.1f), (0.84f, 0.98f), (1, 1), (1.2f, 1), (1.28f, 0.88f), (1.38f, 1.1f),
            (1.54f, 0.98f), (1.7f, 1), (1.9f, 1), (1.98f, 0.85f), (2.08f, 1.13f), (2.24f, 0.97f), (2.4f, 1), (2.85f, 0.84f), (3, 1.16f),
            (3.2f, 0.96f), (3.4f, 1),
            (5.5f, 1), (5.6f, 0.9f), (5.75f, 1.06f), (5.9f, 0.97f), (6.05f, 1.02f), (6.2f, 1)),
        Clip.Lift(Clip.Whole,
            (0.58f, 0), (0.7f, 0.32f), (0.84f, 0), (1.28f, 0), (1.4f, 0.32f), (1.54f, 0), (1.98f, 0), (2.1f, 0.42f), (2.24f, 0)),
        Clip.Turn(Clip.Whole, (0, 0), (0.25f, 3), (0.5f, 0), (0.7f, -3), (0.9f, 0), (1.4f, 3), (1.6f, 0), (2.1f, -4), (2.3f, 0)),
        Clip.Turn("ear-left",
            (0.56f, 0), (0.68f, 30), (0.9f, 0), (1.26f, 0), (1.38f, 30), (1.6f, 0),
            (1.96f, 0), (2.08f, 34), (2.3f, 0), (2.85f, -18), (3, 26), (3.3f, 0)),
        Clip.Turn("ear-right",
            (0.56f, 0), (0.68f, -30), (0.9f, 0), (1.26f, 0), (1.38f, -30), (1.6f, 0),
            (1.96f, 0), (2.08f, -34), (2.3f, 0), (2.85f, 18), (3, -26), (3.3f, 0)),
        Clip.Show("eyes",
            (0, "wide"), (2.4f, "squint"), (2.9f, "wide"), (3.5f, "shut"), (3.64f, "open"), (3.78f, "shut"), (3.92f, "open"),
            (4.92f, "wide"), (5.55f, "happy")),
        Clip.Show("mouth",
            (0, "wobble"), (0.56f, "oh"), (0.9f, "wobble"), (1.26f, "oh"), (1.6f, "wobble"), (1.96f, "oh"), (2.4f, "wobble"),
            (2.9f, "burp"), (3.5f, "smile"), (4.92f, "oh"), (5.55f, "laugh")),
        Clip.Call<PotionsCauldron>(2.92f, cauldron => cauldron.OnWrongPotionAnimationEnd()))
    { StaysAtEnd = true };

    /// <summary>
    /// Lick and laugh list each other and themselves, so a new fruit or touch cuts in at once
    /// instead of waiting. Their last transition names no trigger and is the way back to rest. The
    /// endings can be entered from any state but have no transitions of their own, so a lick or
    /// laugh trigger cannot break them off. State names given as targets must match the names in
    /// States.
    /// </summary>
    public static AnimatorMachine Machine { get; } = new()
    {
        Parameters = [Parameter.Trigger("correct"), Parameter.Trigger("wrong"), Parameter.Trigger(Lick), Parameter.Trigger(Laugh)],
        States =
        [
            new("rest", _rest) { Transitions = [new(Lick, Lick), new(Laugh, Laugh)] },
            new(Lick, _lick) { Transitions = [new(Lick, Lick), new(Laugh, Laugh), new("rest")] },
            new(Laugh, _laugh) { Transitions = [new(Lick, Lick), new(Laugh, Laugh), new("rest")] },
            new("correct", _correct),
            new("wrong", _wrong),
        ],
        FromAny = [new("correct", "correct"), new("wrong", "wrong")],
    };
}
