/*
 * Holds three looping clips, each a list of items that name a part of an island's drawing and give
 * it keys of a time in seconds and a value. Items may start late or end early, but the movements
 * return to the value they began with, so the loop closes without a jump; the gear gets there by a
 * full turn. In Sorting, AnimalHop supplies the hops, while arms and wings have keys of their own,
 * starting 0.1 seconds before the hop. Whoever shifts a hop must therefore shift those too.
 */
using static Stage.Clip;

namespace Playhouse.Shell;

internal static partial class IslandAnimations
{
    /// <summary>The ball hops into the round hole and out again; the triangle bobs with joy.</summary>
    public static Clip Shapes { get; } = new("shapes", 5,
        Move("ball", new Key(0.9f, 0, 0, Interpolation.Corner), (1.3f, 0.9f, 1.6f), new Key(1.6f, 1.63f, 1.08f, Interpolation.Corner),
            new Key(3, 1.63f, 1.08f, Interpolation.Corner), (3.25f, 1, 1.45f), new Key(3.7f, 0, 0, Interpolation.Corner),
            (3.9f, 0, 0.26f), new Key(4.1f, 0, 0, Interpolation.Corner)),
        Scale("ball", (0.9f, 1), (1.25f, 0.94f), (1.6f, 0.7f), (1.8f, 0.76f), (3, 0.76f), (3.5f, 1)),
        Turn("ball", (0.3f, 0), (0.8f, 14), (1.3f, -18), (1.7f, 0), (2.05f, 12), (2.45f, -12), (2.9f, 0), (3.4f, 18), (4.2f, 0)),
        Fade("ball-shadow", (0.9f, 1), (1.1f, 0), (3.5f, 0), (3.7f, 1), (3.9f, 0.6f), (4.1f, 1)),
        Show("ball-eyes", (1.7f, "closed"), (2.3f, null)),
        Stretch("triangle", (1.6f, 1), (1.8f, 0.9f), (2.05f, 1.06f), (2.3f, 0.93f), (2.55f, 1.04f), (2.8f, 1)),
        Show("triangle-eyes", (1.8f, "closed"), (2.6f, null)),
        Show("cube-eyes", (4.4f, "closed"), (4.53f, null)))
    { Loops = true };

    /// <summary>The animals hop one after another, from the big one to the small one.</summary>
    public static Clip Sorting { get; } = new("sorting", 4,
    [
        .. AnimalHop("big", 0.4f, 0.38f),
        Turn("big-arm-left", (0.3f, 0), (0.65f, -48), (1.1f, 0)),
        Turn("big-arm-right", (0.3f, 0), (0.65f, 48), (1.1f, 0)),
        Turn("big-tail", (0, 0), (0.7f, 12), (1.3f, -3), (2.2f, 7), (3.1f, -2), (4, 0)),
        Turn("big-head", (1.1f, 0), (1.7f, 4), (2.9f, -4), (3.6f, 0)),
        .. AnimalHop("middle", 1.4f, 0.5f),
        Turn("middle-arm-left", (1.3f, 0), (1.65f, -70), (2.1f, 0)),
        Turn("middle-arm-right", (1.3f, 0), (1.65f, 70), (2.1f, 0)),
        .. AnimalHop("small", 2.4f, 0.7f),
        Turn("small-wing*", (2.3f, 0), (2.48f, 35), (2.62f, 0), (2.76f, 35), (3, 0)),
    ])
    { Loops = true };

    /// <summary>The robot waves, its antenna blinks and the gear turns.</summary>
    public static Clip Puzzle { get; } = new("puzzle", 6,
        Turn("arm", (0, 0), (0.5f, 26), (0.9f, -6), (1.3f, 26), (1.7f, -6), (2.1f, 26), (2.6f, 0), (3.6f, 0), (4.1f, 22), (4.5f, -6),
            (4.9f, 22), (5.5f, 0)),
        Turn("head", (0, 0), (0.8f, -5), (2.2f, -5), (3.2f, 2), (4.4f, -4), (6, 0)),
        Show("eyes", (2.9f, "closed"), (3.05f, null)),
        Show("lamp", (0.5f, "on"), (1.4f, null), (2.5f, "on"), (3.4f, null), (4.5f, "on"), (5.4f, null)),
        Scale("glow", (0.45f, 0.3f), (0.7f, 1), (1.25f, 1), (1.45f, 0.3f), (2.45f, 0.3f), (2.7f, 1), (3.25f, 1), (3.45f, 0.3f),
            (4.45f, 0.3f), (4.7f, 1), (5.25f, 1), (5.45f, 0.3f)),
        Turn("gear", Key.Linear(0, 0), Key.Linear(6, -360)),
        Stretch("piece", (2.7f, 1), (2.9f, 0.92f), (3.15f, 1.06f), (3.4f, 0.97f), (3.6f, 1)))
    { Loops = true };

    /// <summary>
    /// Makes the two items of one hop, which the caller spreads into its clip: the lift leaves the
    /// ground at the given time, peaks 0.25 seconds later and lands after 0.5. The stretch frames
    /// it, with a squash to 0.9 just before takeoff and another just after landing. It reaches from
    /// 0.3 seconds before to 0.8 after, so a hop at 2.4 takes from 2.1 to 3.2; in a clip of four
    /// seconds the time must lie between 0.3 and 3.2.
    /// </summary>
    private static ClipItem[] AnimalHop(string animal, float at, float height) =>
    [
        Lift(animal, Key.Corner(at, 0), (at + 0.25f, height), Key.Corner(at + 0.5f, 0)),
        Stretch(animal, (at - 0.3f, 1), (at - 0.08f, 0.9f), (at + 0.06f, 1.05f), (at + 0.25f, 1), (at + 0.47f, 1.03f), (at + 0.58f, 0.9f),
            (at + 0.8f, 1)),
    ];
}
