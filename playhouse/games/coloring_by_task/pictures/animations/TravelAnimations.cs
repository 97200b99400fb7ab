/*
 * Holds the call and idle clips of the travel pictures as static data; PictureAnimations.Of picks
 * a pair by name, and both clips start together on their own layers. An idle loops, so its tracks
 * either return to their first value or end where the restart does not show: the tail rotor makes
 * nine whole turns, and each puff of the car's smoke hands its place to the next. The helpers at
 * the end have clip lengths written into them, so a changed idle length must be changed there too.
 */
using static Playhouse.Games.ColoringByTask.PictureClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How the things that go come alive.</summary>
internal static class TravelAnimations
{
    /// <summary>
    /// The sailor's eyes have a track of their own, since the blinking that all pictures share
    /// moves only the part "eyes". They are closed from 0.4 to 1.6, while the boat's face is held
    /// to one side.
    /// </summary>
    public static PictureAnimations Sailboat { get; } = new(
        Call(1.2f,
            Says((0, 1)),
            Turn("sailor-arm", ToAndFro(1.2f, 3, 0, 26))),
        Idle(3,
            Looks((0, 0, 0), (0.4f, 0.12f, 0.06f), (1.6f, 0.12f, 0.08f), (2.1f, -0.12f, 0.08f), (2.7f, -0.12f, 0.08f), (3, 0, 0)),
            Turn("sailor-head", ToAndFro(3, 2, -4, 5)),
            Turn("sailor-arm", ToAndFro(1.6f, 4, 0, 24, at: 0.2f)),
            Show("sailor-eyes", (0.4f, "closed"), (1.6f, null)),
            Move("gull", (0, 0, 0), (0.8f, 0.1f, 0.35f), (1.5f, 0.28f, 0.3f), (2.3f, 0.14f, -0.05f), (3, 0, 0)),
            Turn("gull", ToAndFro(3, 1, -3, 3)),
            Turn("wing-near", ToAndFro(3, 6, 0, 28)),
            Turn("wing-far", ToAndFro(3, 6, 0, -22)),
            Turn("flag", ToAndFro(3, 4, -7, 7))));

    /// <summary>
    /// Each puff ends the 3 seconds at its own place and full size, where the next one begins the
    /// following round. The last has none to follow it, so it fades from 1.5 on and is gone when
    /// the clip restarts. An ear of the sheep twitches within each of the two spans in which the
    /// sheep holds its lean, 0.4 to 1.3 and 1.8 to 2.6.
    /// </summary>
    public static PictureAnimations Car { get; } = new(
        Call(1.2f,
            Says((0, 0.13f), (0.2f, 0.5f)),
            Turn("mirror-left", ToAndFro(1.2f, 3, 0, 12)),
            Turn("mirror-right", ToAndFro(1.2f, 3, 0, -12)),
            Turn("aerial", ToAndFro(1.2f, 4, 0, -9))),
        Idle(3,
        [
            Looks((0, 0, 0), (0.3f, -0.12f, -0.04f), (1.1f, -0.12f, -0.04f), (1.4f, 0.12f, 0.04f), (2.4f, 0.12f, 0.04f), (2.7f, 0, 0)),
            Turn("aerial", ToAndFro(3, 3, 4, -6)),
            Turn("pennant", ToAndFro(3, 6, -8, 8)),
            Turn("sheep", (0, 0), (0.4f, -7), (1.3f, -7), (1.8f, 4), (2.6f, 4), (3, 0)),
            Turn("sheep-ear-left", ToAndFro(0.5f, 2, 0, 18, at: 0.5f)),
            Turn("sheep-ear-right", ToAndFro(0.5f, 2, 0, -18, at: 1.9f)),
            Turn("wiper*", ToAndFro(1, 1, 0, 70)),
            .. Drifts("puff-1", from: (0, -0.3f), size: 0.2f),
            .. Drifts("puff-2", from: (-0.2f, -0.38f), size: 0.68f),
            .. Drifts("puff-3", from: (-0.28f, -0.46f), size: 0.78f),
            Fade("puff-3", (0, 1), (1.5f, 1), (3, 0)),
        ]));

    /// <summary>The helicopter, whose rotor turns faster until no blade can be seen.</summary>
    public static PictureAnimations Helicopter { get; } = new(
        Call(1.2f,
            Show("rotor", (0, "still"), (1.1f, "spin")),
            Scale("rotor",
                (0, 1, 1), (0.25f, 0.2f, 1), (0.45f, 1, 1), (0.6f, 0.2f, 1), (0.72f, 1, 1),
                (0.82f, 0.2f, 1), (0.9f, 1, 1), (0.98f, 0.2f, 1), (1.05f, 1, 1))),
        Idle(3.6f,
            Show("rotor", (0, "spin")),
            Turn("rotor", ToAndFro(3.6f, 30, -1.5f, 1.5f)),
            Turn("tail-rotor", Key.Linear(0, 0), Key.Linear(3.6f, -9 * 360)),
            Turn("pilot", ToAndFro(3.6f, 3, -2.5f, 2.5f)),
            Turn("pilot-ear-left", ToAndFro(3.6f, 12, 0, -11)),
            Turn("pilot-ear-right", ToAndFro(3.6f, 12, 0, 11)),
            Turn("pilot-arm", ToAndFro(1.5f, 4, 0, 20, at: 0.3f)),
            Turn("balloonist", ToAndFro(3.6f, 1, -5, 5)),
            Turn("balloonist-arm", ToAndFro(1.5f, 4, 0, 35, at: 1.9f))));

    /// <summary>
    /// The arm and the bucket share length and count, so that they swing as one movement; change
    /// them together. The three grains start 0.3 of a fall apart.
    /// </summary>
    public static PictureAnimations Digger { get; } = new(
        Call(1.2f,
            Scale("beacon", ToAndFro(1.2f, 3, 1, 1.2f)),
            Turn("helmet", (0, 0), (0.3f, 14), (0.8f, 14), (1.2f, 0))),
        Idle(4,
        [
            Turn("arm", ToAndFro(4, 2, 4, -6)),
            Turn("bucket", ToAndFro(4, 2, 0, -35)),
            .. Trickles("sand-1", 0.1f),
            .. Trickles("sand-2", 0.4f),
            .. Trickles("sand-3", 0.7f),
            Turn("driver", ToAndFro(4, 3, 0, 3)),
            Turn("driver-arm", ToAndFro(1.6f, 4, 0, -16, at: 2)),
            Turn("helmet", ToAndFro(0.8f, 1, 0, 12, at: 0.6f)),
            Turn("chick", ToAndFro(4, 6, -5, 5)),
            Scale("beacon", ToAndFro(4, 8, 1, 1.15f)),
        ]));

    /// <summary>
    /// Five falls in 4 seconds, the digger's idle, make 0.8 seconds each, and whole rounds let the
    /// loop close. A grain that starts at 0.4 is already 0.2 units down when the clip begins.
    /// </summary>
    private static ClipItem[] Trickles(string grain, float start) => Streams(grain, 4, rounds: 5, start, way: (0, -0.5f));

    /// <summary>Lets a puff drift and grow from the place and size of the one before, so that the smoke never ends.</summary>
    private static ClipItem[] Drifts(string puff, Vector2 from, float size) =>
    [
        Move(puff, new Key(0, from.X, from.Y, Interpolation.Linear), (3, 0, 0)),
        Scale(puff, Key.Linear(0, size), (3, 1)),
    ];
}
