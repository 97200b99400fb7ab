using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cars.DriverClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the driver does while nobody drives.</summary>
internal static class DriverIdleAnimations
{
    public static Clip LookUp { get; } = LooksUp("look-up", 1.9f, [(0.2f, 0.9f, 1.3f), (1.6f, 0.9f, 1.3f)]);

    /// <summary>He looks up to three places, one after another.</summary>
    public static Clip LookUp3 { get; } = LooksUp("look-up-3", 3.4f,
        [(0.2f, -1.3f, 1.2f), (1.1f, -1.3f, 1.2f), (1.3f, 0, 1.4f), (2.1f, 0, 1.4f), (2.3f, 1.3f, 1.2f), (3.2f, 1.3f, 1.2f)]);

    /// <summary>For a narrow picture, where he looks up to two places.</summary>
    public static Clip LookUp4x3 { get; } = LooksUp("look-up-4x3", 2.6f,
        [(0.2f, -1, 1.4f), (1.2f, -1, 1.4f), (1.4f, 1, 1.4f), (2.4f, 1, 1.4f)]);

    private static Clip LooksUp(string name, float length, Key[] gaze) => Act(name, length,
    [
        Turn("head", [.. gaze.Select(key => (Key)(key.Time, -8 * key.X))]),
        Lift("head", (0, 0), (0.2f, 0.02f), (length, 0.02f)),
        .. Ears((0, 0), (0.2f, 16), (length, 16)),
        Gaze(gaze),
        Mouth((0, "o")),
    ]);
}
