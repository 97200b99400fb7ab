/*
 * Holds the motion scripts of four pictures as ready-made PictureLife values, each pairing a Call
 * clip with a Life clip. Both clips are lists of movements aimed at parts of the drawing by name,
 * so a renamed part goes unnoticed by the compiler. Each value is built once, when the class is
 * initialized, and the same instance is handed out from then on.
 */
using static Playhouse.Games.ColoringByTask.LifeMoves;
using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How the things that go come alive.</summary>
internal static class TravelLife
{
    /// <summary>
    /// Both wings get the same span and count, 3 and 6, with opposite signs, so they beat in step
    /// as mirror images. The gull's path ends at (0, 0, 0), where it began.
    /// </summary>
    public static PictureLife Sailboat { get; } = new(
        Call(1.2f,
            Says((0, 1))),
        Life(3,
            Move("gull", (0, 0, 0), (0.75f, -0.2f, 0.12f), (1.5f, -0.4f, 0), (2.25f, -0.2f, -0.08f), (3, 0, 0)),
            Turn("gull", ToAndFro(3, 1, -3, 3)),
            Turn("wing-near", ToAndFro(3, 6, 0, 28)),
            Turn("wing-far", ToAndFro(3, 6, 0, -22)),
            Turn("flag", ToAndFro(3, 4, -7, 7))));

    /// <summary>
    /// Each Puff gives several clip items, hence the spread into a list. The shares 0, 0.33 and
    /// 0.67 lie a third apart, which staggers the three puffs.
    /// </summary>
    public static PictureLife Car { get; } = new(
        Call(1.2f,
            Says((0, 0.13f), (0.2f, 0.5f)),
            Turn("mirror-left", ToAndFro(1.2f, 3, 0, 12)),
            Turn("mirror-right", ToAndFro(1.2f, 3, 0, -12))),
        Life(4,
        [
            Turn("wiper*", ToAndFro(3, 3, 0, 70)),
            .. Puff("puff-1", 0),
            .. Puff("puff-2", 0.33f),
            .. Puff("puff-3", 0.67f),
        ]));

    /// <summary>Its rotor goes faster and faster until no blade can be seen.</summary>
    public static PictureLife Helicopter { get; } = new(
        Call(1.2f,
            Show("rotor", (0, "still"), (1.1f, "spin")),
            Scale("rotor", (0, 1, 1), (0.25f, 0.2f, 1), (0.45f, 1, 1), (0.6f, 0.2f, 1), (0.72f, 1, 1), (0.82f, 0.2f, 1), (0.9f, 1, 1), (0.98f, 0.2f, 1), (1.05f, 1, 1))),
        Life(3.6f,
            Show("rotor", (0, "spin")),
            Turn("rotor", ToAndFro(3.6f, 30, -1.5f, 1.5f)),
            Turn("tail-rotor", Key.Linear(0, 0), Key.Linear(3.6f, -9 * 360)),
            Turn("pilot", ToAndFro(3.6f, 3, -4, 4))));

    public static PictureLife Digger { get; } = new(
        Call(1.2f,
            Scale("beacon", ToAndFro(1.2f, 3, 1, 1.2f))),
        Life(4,
            Turn("arm", ToAndFro(4, 2, 4, -6)),
            Turn("bucket", ToAndFro(0.8f, 1, 0, -35, at: 0.6f)),
            Turn("driver", ToAndFro(4, 3, -3, 3)),
            Turn("chick", ToAndFro(4, 6, -8, 8)),
            Scale("beacon", ToAndFro(4, 8, 1, 1.15f))));

    /// <summary>
    /// The 4 equals the length of the car's Life clip, so the two have to change together.
    /// </summary>
    private static ClipItem[] Puff(string part, float share) => Streams(part, 4, rounds: 2, share, way: (0.1f, 0.25f), grownTo: 1.2f);
}
