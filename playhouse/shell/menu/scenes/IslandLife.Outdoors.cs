/*
 * Holds four looping clips for outdoor scenes, keyed by part name, time in seconds and value. The
 * first argument of ToAndFro repeats the length of its clip, so both must change together. Parts
 * that jump back to their start do it while scaled to zero: the puff between 1.9 and 2 seconds,
 * the low smoke between 4.9 and 5, and the fish after its leap, though its angle ends at -85 and
 * begins at 85. Moving such a jump without its scale keys would make it visible. The propeller's
 * keys get their X set back to 1, so its blades narrow in Y alone.
 */
namespace Playhouse.Shell;

internal static partial class IslandLife
{
    /// <summary>The raccoon's car bounces on turning wheels and puffs, and the flag flutters.</summary>
    public static Clip Cars { get; } = new("cars", 4,
        Clip.Turn("wheel*", Key.Linear(0, 0), Key.Linear(4, -1080)),
        Clip.Lift("car", Clip.ToAndFro(4, 6, -0.02f, 0.06f)),
        Clip.Turn("car", Clip.ToAndFro(4, 2, -1, 1.2f)),
        Clip.Turn("head", Clip.ToAndFro(4, 2, 3, -3)),
        Clip.Scale("flag", (0, 1, 1), (1, 0.86f, 1.03f), (2, 1, 1), (3, 0.86f, 1.03f), (4, 1, 1)),
        Clip.Move("puff", (0, 0.2f, -0.06f), (1.9f, -0.46f, 0.4f), (2, 0.2f, -0.06f), (3.9f, -0.46f, 0.4f), (4, 0.2f, -0.06f)),
        Clip.Scale("puff", (0, 0), (1.1f, 1.15f), (1.9f, 0), (2, 0), (3.1f, 1.15f), (3.9f, 0), (4, 0)),
        LidsShutAt(2.6f))
    { Loops = true };

    /// <summary>The boat rocks, its captain waves, the lighthouse glows and a fish leaps.</summary>
    public static Clip Boats { get; } = new("boats", 5,
        Clip.Turn("boat", Clip.ToAndFro(5, 2, -3.5f, 3.5f)),
        Clip.Lift("boat", (0, 0), (1.8f, 0.06f), (3.6f, -0.03f), (5, 0)),
        Clip.Move("waves", (0, -0.1f, 0), (1.25f, 0.08f, 0), (2.5f, -0.1f, 0), (3.75f, 0.08f, 0), (5, -0.1f, 0)),
        Clip.Turn("head", Clip.ToAndFro(5, 2, 3, -3)),
        Clip.Turn("arm", Clip.ToAndFro(5, 5, 8, -26)),
        Clip.Scale("glow", Clip.ToAndFro(5, 2, 0.7f, 1.1f)),
        Clip.Lift("fish", Key.Corner(0, -1.3f), (0.9f, 0.5f), Key.Corner(1.8f, -1.3f)),
        Clip.Turn("fish", (0, 85), (0.3f, 75), (1.5f, -75), (1.8f, -85)),
        Clip.Scale("fish", (0, 0), (0.25f, 1), (1.55f, 1), (1.8f, 0)),
        Clip.Scale("splash", (0, 0), (0.2f, 1.1f), (0.7f, 0), (1.55f, 0), (1.8f, 1.2f), (2.4f, 0)),
        LidsShutAt(3.4f))
    { Loops = true };

    /// <summary>The raccoon's plane hovers with a whirling propeller; scarf, windsock and balloon ride the wind.</summary>
    public static Clip Planes { get; } = new("planes", 4,
        Clip.Lift("plane", Clip.ToAndFro(4, 1, -0.14f, 0.1f)),
        Clip.Turn("plane", (0, 0), (1, 3), (3, -3), (4, 0)),
        Clip.Scale("shadow", Clip.ToAndFro(4, 1, 1.05f, 0.85f)),
        Clip.Scale("blades", [.. Clip.ToAndFro(4, 16, 1, 0.2f).Select(key => key with { X = 1 })]),
        Clip.Turn("scarf", Clip.ToAndFro(4, 6, 4, -12)),
        Clip.Turn("head", Clip.ToAndFro(4, 1, -3, 3)),
        Clip.Turn("sock", Clip.ToAndFro(4, 3, -3, 10)),
        Clip.Lift("balloon", Clip.ToAndFro(4, 1, 0.12f, -0.12f)),
        LidsShutAt(1.4f))
    { Loops = true };

    /// <summary>The dinosaur sways neck and tail, the volcano puffs and the egg wobbles.</summary>
    public static Clip Dinos { get; } = new("dinos", 5,
        Clip.Turn("neck", Clip.ToAndFro(5, 1, 5, -5)),
        Clip.Turn("head", (0, 0), (1.2f, 5), (3.6f, -5), (5, 0)),
        Clip.Turn("tail", Clip.ToAndFro(5, 2, 5, -8)),
        Clip.Turn("egg", (0, 0), (3, 0), (3.2f, 9), (3.45f, -9), (3.7f, 6), (3.95f, -3), (4.2f, 0)),
        Clip.Lift("smoke-low", (0, -0.4f), (4.9f, 0.8f), (5, -0.4f)),
        Clip.Scale("smoke-low", (0, 0), (1.2f, 1), (3.4f, 1.4f), (4.9f, 0), (5, 0)),
        Clip.Lift("smoke-high", (0, -0.3f), (2.4f, 0.2f), (2.5f, -1), (5, -0.3f)),
        Clip.Scale("smoke-high", (0, 0.95f), (0.9f, 1), (2.4f, 0), (2.5f, 0), (3.7f, 0.75f), (5, 0.95f)),
        LidsShutAt(2))
    { Loops = true };

    /// <summary>
    /// Makes one blink: the lids are open from the start, closed at the given time and open again
    /// 0.14 seconds later, so 2.6 gives a blink from 2.6 to 2.74. The time must be above zero to
    /// keep the keys in order, and more than 0.14 below the clip's length for the opening key to
    /// fall within it. The drawing needs a part "lids" with the pictures "open" and "closed".
    /// </summary>
    private static ClipItem LidsShutAt(float time) => Clip.Show("lids", (0, "open"), (time, "closed"), (time + 0.14f, "open"));
}
