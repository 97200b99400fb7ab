/*
 * Lets the raccoon watch two fireworks, the first on one side and the second on the other, in a
 * single clip. Each time it crouches, throws up both paws and jumps with its mouth open. AddProps
 * supplies the sound the clip plays; the rest moves the raccoon and the wand it holds.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>"Ooh", while it rises, and "aah!" when it opens: twice, on either side.</summary>
internal static class WandFireworksAnimations
{
    /// <summary>
    /// The second round repeats the first 1.3 seconds later: paws up at 0.8 and 2.1, off the ground
    /// at 0.74 and 2.04, mouth open at 0.76 and 2.06. Shift the keys of a round together, or the
    /// jump parts from the cheer. The blink from 1.25 to 1.36 falls into the glance from one side
    /// to the other, between 1.2 and 1.4.
    /// </summary>
    public static Clip Clip { get; } = Holding("fireworks", 3,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.6f, 1.2f, -0.3f, -10), new(0.8f, 1.99f, 1, -34), new(1.2f, 1.95f, 0.9f, -30),
            new(1.9f, 1.2f, -0.3f, -10), new(2.1f, 2.01f, 1.04f, -40), new(2.6f, 1.95f, 0.9f, -30), WandPaw.Ready(3)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.6f, 0.6f, 0.1f), new(0.8f, 2.01f, 1.04f), new(1.2f, 1.95f, 0.9f),
            new(1.9f, 0.6f, 0.1f), new(2.1f, 1.99f, 1), new(2.6f, 1.95f, 0.9f), HeroPaws.Hang(3)),
        Lift(Whole, Key.Corner(0.74f, 0), (0.92f, 0.08f), Key.Corner(1.12f, 0), Key.Corner(2.04f, 0), (2.22f, 0.08f), Key.Corner(2.42f, 0)),
        Stretch("body", (0, 1), (0.68f, 0.9f), (0.85f, 1.08f), (1.16f, 0.94f), (1.4f, 1), (1.98f, 0.9f), (2.15f, 1.08f), (2.46f, 0.94f),
            (2.7f, 1)),
        Turn("head", (0, 0), (0.2f, 4), (0.7f, 9), (0.85f, 11), (1.3f, 5), (1.5f, -4), (2, -9), (2.15f, -11), (2.7f, -4), (3, 0)),
        Lift("head", (0, 0), (0.2f, -0.01f), (0.7f, 0.016f), (0.85f, 0.024f), (1.4f, -0.01f), (2, 0.016f), (2.15f, 0.024f), (2.8f, 0)),
        .. Ears((0, 0), (0.7f, 8), (0.8f, -20), (1.2f, 0), (2, 8), (2.1f, -20), (2.6f, 0)),
        Turn("tail", (0, 0), (0.7f, 8), (0.85f, -18), (1.2f, 6), (2, 8), (2.15f, -18), (2.5f, 6), (3, 0)),
        Gaze((0, 0, 0), (0.15f, -1.1f, -0.6f), (0.7f, -1.1f, 1.4f), (1.2f, -1.1f, 1.2f), (1.4f, 1.1f, -0.6f), (2, 1.1f, 1.4f),
            (2.6f, 1.1f, 1.2f), (3, 0, 0)),
        Scale("eye*", (0.7f, 1), (0.8f, 1.2f), (1.3f, 1), (2, 1), (2.1f, 1.2f), (2.7f, 1)),
        Lids((0, "open"), (1.25f, "closed"), (1.36f, "open"), (2.6f, "happy"), (2.9f, "open")),
        Scale("mouth*", (0, 1), (0.7f, 1.1f), (0.8f, 1.4f), (1.2f, 1.2f), (1.4f, 1), (2, 1.1f), (2.1f, 1.4f), (2.7f, 1.1f)),
        Mouth((0, "o"), (0.76f, "open"), (1.36f, "o"), (2.06f, "open")),
        Hear("wand-ooh", 0.2f),
    ]);

    /// <summary>
    /// The name has to match the one the clip hears at 0.2.
    /// </summary>
    public static void AddProps(Figure raccoon) => raccoon.AddSound("wand-ooh");
}
