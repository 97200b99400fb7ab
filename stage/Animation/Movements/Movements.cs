using static Stage.Clip;

namespace Stage;

/// <summary>
/// Movements that every drawn figure can do: they are made of the part names that our drawings share, and what a figure
/// lacks is left out. So a cat claps its paws, a bird its wings, and an apple at least hops along.
/// </summary>
public static partial class Movements
{
    /// <summary>Stands as it was drawn.</summary>
    public static Clip Still { get; } = new("still", 1);

    /// <summary>Breathes, looks about a little and blinks.</summary>
    public static Clip Idle { get; } = Loop("idle", 4,
        Breathe(4, 2, 0.018f),
        Rock("head", 4, 1, -1.6f, 1.6f),
        Rock("arm-left", 4, 2, 1.5f, -3),
        Rock("arm-right", 4, 2, -1.5f, 3),
        Rock("wing-near", 4, 2, 0, -4),
        Rock("wing-far", 4, 2, 0, -4),
        Rock("tail", 4, 2, 3, -5),
        Rock("fin*", 4, 4, -5, 6),
        Turn("ear-left", (2.5f, 0), (2.6f, 9), (2.72f, -4), (2.82f, 3), (2.95f, 0)),
        Blink(1.3f), Blink(3.3f), Blink(3.55f));

    /// <summary>Closes its eyes for a moment.</summary>
    public static Clip Blinking { get; } = Figure("blink", 0.3f, Blink(0.05f));

    /// <summary>All of them, for menus and previews.</summary>
    public static IReadOnlyList<Clip> All => MovementNames.All;

    /// <summary>The movements for which <see cref="MovementNames"/> has no words.</summary>
    internal static IEnumerable<Clip> Unnamed => [PointLeft, .. _looks];

    /// <summary>By its own name, as in "look-left".</summary>
    public static Clip? Find(string name) => MovementNames.Find(name);

    /// <summary>The movement that a state's name suggests: "Happy2" cheers, "Gull_Idle" breathes. One without any hint hops.</summary>
    public static Clip Nearest(string state) => MovementNames.Nearest(state);

    private static Clip Figure(string name, float length, params ReadOnlySpan<ClipItem> items) =>
        new(name, length, items) { ForFigures = true };

    private static Clip Loop(string name, float length, params ReadOnlySpan<ClipItem> items) =>
        new(name, length, items) { ForFigures = true, Loops = true, StaggersStart = true };

    /// <summary>Turns to and fro so many times in the clip; begins and ends at the first angle.</summary>
    private static ClipItem Rock(string part, float length, int rounds, float from, float to) =>
        Turn(part, ToAndFro(length, rounds, from, to));

    private static ClipItem Breathe(float length, int rounds, float depth) => new ClipItems(
        Stretch("body", ToAndFro(length, rounds, 1, 1 + depth)),
        Lift("head", ToAndFro(length, rounds, 0, depth / 8)));

    private static ClipItem Blink(float at) => Lids((at, "closed"), (at + 0.13f, null));

    private static ClipItem Lids(params ReadOnlySpan<(float, string?)> keys) => Show("lids", keys);

    private static ClipItem Mouth(params ReadOnlySpan<(float, string?)> keys) => Show("mouth", keys);

    /// <summary>An arm that points away is shorter than the head is wide: it grows a little to be seen.</summary>
    private static ClipItem Reach(string arm, float from, float to, float size = 1.22f) =>
        Scale(arm, (from, 1), (from + 0.22f, size), (to - 0.22f, size), (to, 1));

    /// <summary>Both arms alike, the wings with them: 0 hangs, 90 points outwards, 180 up.</summary>
    private static ClipItem Arms(params ReadOnlySpan<Key> keys) => new ClipItems(
        Turn("arm-left", Times(keys, -1)),
        Turn("arm-right", keys),
        Turn("wing*", Times(keys, -0.45f)),
        Turn("fin-side", Times(keys, -0.4f)));

    /// <summary>Leaves the ground at one moment and touches it at another, once or several times; the body gives way in between.</summary>
    private static ClipItem Leap(params ReadOnlySpan<(float From, float To, float Height)> leaps)
    {
        var (begin, end) = (leaps[0].From, leaps[^1].To);
        List<Key> ways = [(begin - 0.16f, 0)], shapes = [(begin - 0.16f, 1), (begin - 0.06f, 0.86f)];
        foreach (var (from, to, height) in leaps)
        {
            ways.AddRange([Key.Corner(from, 0), ((from + to) / 2, height), Key.Corner(to, 0)]);
            shapes.AddRange([(from + 0.04f, 1.1f), ((from + to) / 2, 1), (to - 0.03f, 1.07f), (to + 0.06f, 0.84f)]);
        }
        return new ClipItems(
            Lift(Whole, [.. ways, (end + 0.2f, 0)]),
            Stretch(Whole, [.. shapes, (end + 0.17f, 1.04f), (end + 0.27f, 1)]));
    }
}
