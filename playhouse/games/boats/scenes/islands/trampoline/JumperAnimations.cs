/*
 * Poses the raccoon for the states of JumperStateMachine, which takes each clip from here while it
 * builds its machine. States that may last any length of time, such as standing, falling and being
 * held, get loops; the others get clips that run through once. Each clip is built once and then
 * shared, and the machine relies on this when it compares a jump's clip with Somersaults to decide
 * whether it must finish before he falls. For a jumper in a child's hand the machine calls Held
 * once for each power from 0 to 4, so these poses too are ready before play. Angles of left and
 * right limbs mostly mirror each other with opposite signs.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What the raccoon does on the trampoline, in the air, and in a child's hand.</summary>
internal static class JumperAnimations
{
    /// <summary>
    /// Must stay above the clips: static initializers run from top to bottom, and those of the
    /// clips below already call this builder. Further down it would still be null when the first of
    /// them is made.
    /// </summary>
    private static readonly SeatedClipBuilder _free = new();

    /// <summary>He balances, and looks up to the stars.</summary>
    public static Clip Stands { get; } = _free.Loop("stands", 4,
    [
        Stretch(Whole, ToAndFro(4, 3, 1, 1.03f)),
        Turn(Whole, ToAndFro(4, 2, -2, 2)),
        Turn("head", (0, 0), (1.2f, 0), (1.6f, 8), (2.8f, 8), (3.2f, -4), (4, 0)),
        Turn("arm-left", ToAndFro(4, 2, -48, -66)), Turn("arm-right", ToAndFro(4, 2, 66, 48)),
        Turn("tail", ToAndFro(4, 4, -6, 8)),
        .. Ears((0, 0), (2, 0), (2.1f, 14), (2.2f, 0)),
        Gaze((0, 0, 0), (1.2f, 0, 0), (1.4f, 0.4f, 1.4f), (2.8f, -0.4f, 1.4f), (3.1f, 0, 0), (4, 0, 0)),
        Lids((0.6f, "closed"), (0.73f, null), (3, "closed"), (3.13f, null)),
    ]);

    /// <summary>
    /// The landing, which the machine enters from a jump, a fall or a hand once he neither falls,
    /// jumps nor is dragged. He starts at 0.74 of his height, shoots up to 1.12, dips to 0.95 and
    /// settles at 1. The last keys lead over to Stands, which follows without a condition: the ears
    /// end at 0, and the arms at 56 to either side, within the 48 to 66 between which they sway
    /// there.
    /// </summary>
    public static Clip Squashes { get; } = _free.Act("squashes", 0.45f,
    [
        Stretch(Whole, (0, 0.74f), (0.16f, 1.12f), (0.3f, 0.95f), (0.45f, 1)),
        Turn("arm-left", (0, -100), (0.45f, -56)), Turn("arm-right", (0, 100), (0.45f, 56)),
        .. Ears((0, 50), (0.2f, -14), (0.45f, 0)),
        Lids((0, "closed"), (0.2f, null)),
        Mouth((0, "open")),
    ]);

    /// <summary>A small jump, with bent legs.</summary>
    public static Clip Hops { get; } = _free.Act("hops", 0.5f,
    [
        Stretch(Whole, (0, 1.14f), (0.3f, 1)),
        Turn("leg-left", (0, 0), (0.15f, -26), (0.5f, -18)), Turn("leg-right", (0, 0), (0.15f, 26), (0.5f, 18)),
        Turn("arm-left", (0, -30), (0.15f, -88)), .. Reach("arm-left"),
        Turn("arm-right", (0, 30), (0.15f, 88)), .. Reach("arm-right"),
        Turn("tail", (0, 20), (0.3f, -10)),
        Mouth((0, "smile")),
    ]);

    /// <summary>All four limbs stretch away from him like the rays of a star.</summary>
    public static Clip Spreads { get; } = _free.Act("spreads", 0.6f,
    [
        Stretch(Whole, (0, 1.2f), (0.25f, 1)),
        Turn("leg-left", (0, 0), (0.2f, -52)), Turn("leg-right", (0, 0), (0.2f, 52)),
        Turn("arm-left", (0, 0), (0.2f, -112)), .. Reach("arm-left"),
        Turn("arm-right", (0, 0), (0.2f, 112)), .. Reach("arm-right"),
        Turn("tail", (0, 30), (0.3f, -20)),
        .. Ears((0, 40), (0.3f, -10)),
        Scale("eye*", (0, 1.12f)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He turns head over heels, rolled up.</summary>
    public static Clip Somersaults { get; } = _free.Act("somersaults", 0.62f,
    [
        Turn(Middle, Key.Linear(0, 0), Key.Linear(0.08f, 12), Key.Linear(0.56f, 350), (0.62f, 360)),
        Scale(Middle, (0, 0.9f, 1.2f), (0.14f, 0.92f, 0.88f), (0.5f, 0.92f, 0.88f), (0.62f, 1)),
        Turn("head", (0, 0), (0.12f, -14), (0.5f, -14), (0.62f, 0)),
        Turn("leg-left", (0, 0), (0.12f, -60), (0.5f, -60), (0.62f, -20)),
        Turn("leg-right", (0, 0), (0.12f, 60), (0.5f, 60), (0.62f, 20)),
        Turn("arm-left", (0, -110), (0.14f, -20), (0.5f, -20), (0.62f, -100)),
        Turn("arm-right", (0, 110), (0.14f, 20), (0.5f, 20), (0.62f, 100)),
        Lids((0.1f, "closed"), (0.5f, null)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "open")),
    ]);

    /// <summary>His hat and ears come down later than he.</summary>
    public static Clip Falls { get; } = _free.Loop("falls", 0.5f,
    [
        Turn("leg-left", ToAndFro(0.5f, 1, -32, -14)), Turn("leg-right", ToAndFro(0.5f, 1, 14, 32)),
        Turn("arm-left", ToAndFro(0.5f, 2, -118, -100)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(0.5f, 2, 118, 100)), .. Reach("arm-right"),
        Lift("hat", (0, 0.06f), (0.25f, 0.09f), (0.5f, 0.06f)),
        .. Ears((0, -14)),
        Gaze((0, 0, -0.8f)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He sees the cloth come, and stretches his legs.</summary>
    public static Clip Braces { get; } = _free.Act("braces", 0.3f,
    [
        Stretch(Whole, (0, 1), (0.15f, 1.12f)),
        Turn("arm-left", (0, -110), (0.15f, -84)), .. Reach("arm-left"),
        Turn("arm-right", (0, 110), (0.15f, 84)), .. Reach("arm-right"),
        Lift("hat", (0, 0.08f), (0.3f, 0.05f)),
        .. Ears((0, -14)),
        Scale("eye*", (0, 1.2f)),
        Gaze((0, 0, -1.3f)),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "o")),
    ]);

    /// <summary>In the air he kicks; drawn down into the cloth, he is pressed together the more, until he trembles.</summary>
    /// <param name="power">How far he is pulled down: 0 in the air, up to 4.</param>
    public static Clip Held(int power) => power == 0 ? _dangles : Crouches(power);

    /// <summary>
    /// The pose for power 0, the one held pose that doesn't come from Crouches. Both legs turn the
    /// same way at the same time, which makes the kick: the left one is out at -34 while the right
    /// one is in at -8, then the left one is in at 8 while the right one is out at 34. All sways
    /// fit a whole number of times into the 0.9 seconds, so the loop closes without a jerk.
    /// </summary>
    private static readonly Clip _dangles = _free.Loop("dangles", 0.9f,
    [
        Turn(Whole, ToAndFro(0.9f, 1, -5, 5)),
        Turn("leg-left", ToAndFro(0.9f, 2, -34, 8)), Turn("leg-right", ToAndFro(0.9f, 2, -8, 34)),
        Turn("arm-left", ToAndFro(0.9f, 1, -124, -104)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(0.9f, 1, 104, 124)), .. Reach("arm-right"),
        Turn("tail", ToAndFro(0.9f, 1, -16, 16)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// Makes a new clip at each call, with the power in its name to tell the four apart. The power
    /// isn't checked here: Held keeps 0 away, and the machine asks for no more than 4. At 4 he is
    /// pressed to 1 - 0.26 = 0.74 of his height, just where Squashes begins, and his arms are at 70
    /// + 56 = 126 to either side. The mouth smiles at 1 and 2, and is round at 3 and 4.
    /// </summary>
    private static Clip Crouches(int power)
    {
        // Grows with the square of the power, so that the trembling hardly shows at first and is
        // clear at the end: 0.0007 to either side at 1, 0.0028 at 2, 0.0063 at 3 and 0.0112 at 4,
        // sixteen times the first. Two sways in a loop of 0.2 seconds make ten a second.
        var tremble = power * power * 0.0007f;
        return _free.Loop($"crouches-{power}", 0.2f,
        [
            Stretch(Whole, (0, 1 - 0.065f * power)),
            Move(Whole, ToAndFro(0.2f, 2, (-tremble, 0), (tremble, 0))),
            Turn("arm-left", (0, -70 - 14 * power)), .. Reach("arm-left"),
            Turn("arm-right", (0, 70 + 14 * power)), .. Reach("arm-right"),
            // Not through the rim.
            Turn("tail", (0, -12 * power)),
            .. Ears((0, 16 * power)),
            Lift("hat", (0, -0.004f * power)),
            Scale("eye*", (0, 1 + 0.07f * power)),
            Gaze((0, 0, 0.35f * power)),
            Scale("mouth*", (0, 1 + 0.12f * power)),
            Mouth((0, power < 3 ? "smile" : "o")),
        ]);
    }
}
