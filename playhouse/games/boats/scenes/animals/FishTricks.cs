/*
 * Defines three fish as data: each property makes a SingleFish from two names and three clips, and
 * All turns them into templates. A clip is one trick. It brings the fish back to the pose it began
 * in, so turns of the whole fish end at 0 or 360 degrees. SingleFish.EndsTrick stands 0.05 seconds
 * before the end of each clip, and has to move along when a clip gets longer or shorter.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>The three kinds of fish that drift by alone, and what each of them can do.</summary>
internal static class FishTricks
{
    /// <summary>
    /// Builds new fish and templates at each access, since neither this nor the three properties
    /// keep what they make.
    /// </summary>
    public static Template[] All => [Balloon.AsTemplate(), Sword.AsTemplate(), Lantern.AsTemplate()];

    /// <summary>
    /// Tail and fin shift by -0.08 while the body is blown up, from 0.5 to 1.3, so that they stay
    /// at its edge. In the laughing trick the shaking starts at 0.35 and lasts 0.9 seconds, to
    /// 1.25: just the time in which the fish is held at 180 degrees.
    /// </summary>
    private static SingleFish Balloon => new("fish-balloon", "fish-puff",
        new("puffs-up", 1.9f,
            Scale("body", (0, 1), (0.5f, 1.18f), (1.3f, 1.2f), (1.5f, 0.94f), (1.7f, 1)),
            Scale("spines", (0, 1), (0.5f, 1.32f), (1.3f, 1.34f), (1.5f, 0.9f), (1.7f, 1)),
            Move("tail", (0, 0, 0), (0.5f, -0.08f, 0), (1.3f, -0.08f, 0), (1.5f, 0, 0)),
            Move("fin", (0, 0, 0), (0.5f, -0.08f, 0), (1.3f, -0.08f, 0), (1.5f, 0, 0)),
            Lift(SingleFish.Fish, (0, 0), (1.3f, 0.5f), (1.6f, -0.1f), (1.9f, 0)),
            Show("mouth", (0, "open"), (0.5f, "smile"), (1.3f, "open"), (1.7f, null)),
            SingleFish.EndsTrick(1.85f)),
        new("lets-go", 1.8f,
            // Like a balloon that nobody holds.
            Scale("spines", (0, 1), (0.25f, 1.3f), (0.4f, 1)),
            Move(SingleFish.Fish, (0, 0, 0), (0.3f, 0, 0.2f), (0.6f, 1.1f, 0.6f), (0.9f, 0.2f, 1), (1.2f, -0.9f, 0.3f), (1.5f, 0, -0.4f), (1.8f, 0, 0)),
            Turn(SingleFish.Fish, (0, 0), (0.3f, 10), (1.5f, 370), (1.8f, 360)),
            Show("mouth", (0, "open"), (1.6f, null)),
            SingleFish.EndsTrick(1.75f)),
        new("laughs-upside-down", 1.7f,
            Turn(SingleFish.Fish, (0, 0), (0.35f, 180), (1.25f, 180), (1.6f, 360)),
            Lift(SingleFish.Fish, [(0, 0), .. ToAndFro(0.9f, 5, 0, 0.12f, at: 0.35f), (1.7f, 0)]),
            Turn("fin", ToAndFro(1.6f, 8, -20, 20)),
            Show("mouth", (0.1f, "open"), (1.5f, null)),
            SingleFish.EndsTrick(1.65f)));

    /// <summary>
    /// Lunges and tilts of the fencing share their times, 0.12, 0.42 and 0.8, and should be moved
    /// together. The pirouette is no turn but a change of width between 1 and -1: the drawing
    /// narrows, shows mirrored, and after three such flips ends at 1, facing its own way again.
    /// </summary>
    private static SingleFish Sword => new("fish-sword", "fish-fence",
        new("fences", 1.5f,
            Move(SingleFish.Fish, (0, 0, 0), (0.12f, 0.7f, 0), (0.3f, -0.1f, 0), (0.42f, 0.7f, 0.1f), (0.62f, -0.1f, 0), (0.8f, 0.9f, -0.1f), (1.2f, 0, 0)),
            Turn(SingleFish.Fish, (0, 0), (0.12f, 8), (0.42f, -8), (0.8f, 12), (1.2f, 0)),
            Turn("tail", ToAndFro(1.5f, 7, -20, 20)),
            SingleFish.EndsTrick(1.45f)),
        new("pirouettes", 1.5f,
            Scale(SingleFish.Fish, (0, 1, 1), (0.2f, -1, 1), (0.4f, 1, 1), (0.6f, -1, 1), (0.8f, 1, 1), (1, -1, 1), (1.25f, 1, 1)),
            Lift(SingleFish.Fish, (0, 0), (0.6f, 0.5f), (1.25f, 0)),
            SingleFish.EndsTrick(1.45f)),
        new("loops", 1.4f,
            Move(SingleFish.Fish, (0, 0, 0), (0.3f, 0.8f, 0.3f), (0.6f, 0.3f, 1), (0.9f, -0.6f, 0.4f), (1.25f, 0, 0)),
            Turn(SingleFish.Fish, (0, 0), (0.15f, 20), (1.25f, 360)),
            Turn("tail", ToAndFro(1.4f, 7, -20, 20)),
            SingleFish.EndsTrick(1.35f)));

    /// <summary>
    /// The lamp hits the nose at 0.42 and 0.78, where it swings to -48. The other tracks follow
    /// these times: the eyes are squeezed from 0.44 to 0.9, and the fish keeps still until 0.42,
    /// then rocks back after each knock.
    /// </summary>
    private static SingleFish Lantern => new("fish-lantern", "fish-lamp",
        new("signals", 1.7f,
            Scale("glow", (0, 1), (0.1f, 3), (0.3f, 1), (0.4f, 3), (0.6f, 1), (0.75f, 4), (1.3f, 3.6f), (1.6f, 1)),
            Turn("lamp", (0, 0), (0.2f, 10), (0.6f, -6), (1, 8), (1.6f, 0)),
            Scale("eyes", (0, 1), (0.2f, 1.15f), (1.3f, 1.15f), (1.6f, 1)),
            SingleFish.EndsTrick(1.65f)),
        new("knocks-its-nose", 1.8f,
            Turn("lamp", (0, 0), (0.2f, 22), (0.42f, -48), (0.6f, -20), (0.78f, -48), (1.1f, 12), (1.4f, -5), (1.7f, 0)),
            Scale("eyes", (0, 1, 1), (0.4f, 1, 1), (0.44f, 1.1f, 0.15f), (0.9f, 1.1f, 0.15f), (1, 1, 1)),
            Turn(SingleFish.Fish, (0, 0), (0.42f, 0), (0.5f, 9), (0.78f, 4), (0.9f, 12), (1.6f, 0)),
            SingleFish.EndsTrick(1.75f)),
        new("rolls", 1.5f,
            Turn(SingleFish.Fish, (0, 0), (0.2f, -15), (1.2f, 360)),
            Scale("glow", (0, 1), (0.6f, 2.6f), (1.4f, 1)),
            SingleFish.EndsTrick(1.45f)));
}
