/*
 * Holds the call and idle clips of the jungle pictures as static data, from which
 * PictureAnimations.Of picks by name. Both clips of a picture start together, the idle looping
 * beneath the call, so idle tracks have to finish a round where they began it.
 */
using static Playhouse.Games.ColoringByTask.PictureClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.ColoringByTask;

/// <summary>How the pictures of the jungle come alive.</summary>
internal static class JungleAnimations
{
    /// <summary>
    /// The pupils move here instead of the face. They begin and end at (0.05, -0.05) rather than at
    /// 0, and the blend of 0.5 seconds in AddTo eases them there from rest.
    /// </summary>
    public static PictureAnimations Frog { get; } = new(
        Call(0.9f, Says((0, 0.34f), (0.46f, 0.8f))),
        Idle(4,
            Turn("arm", ToAndFro(2, 4, 4, -16)),
            Move("pupils", (0, 0.05f, -0.05f), (1, 0.07f, 0), (2, 0.06f, 0.06f), (3, 0.07f, 0), (4, 0.05f, -0.05f)),
            Move("dragonfly", (0, 0, 0), (1, -0.2f, 1.2f), (2, -0.7f, 2.1f), (3, 0, 1.4f), (4, 0, 0)),
            Turn("dragonfly", ToAndFro(4, 2, -6, 6)),
            Turn("wing-back", ToAndFro(4, 33, -15, 15)),
            Turn("wing-front", ToAndFro(4, 33, 15, -15))));

    /// <summary>
    /// There is no Says here: the two halves of the beak turn apart instead, by 40 degrees at 0.08
    /// (-32 and 8). Their key times are the same and must stay so. In the idle the crest moves from
    /// 1.7 to 2.9, just while the face nods twice.
    /// </summary>
    public static PictureAnimations Parrot { get; } = new(
        Call(1.1f,
            Turn("beak-lower",
                (0, 0), (0.08f, -32), (0.16f, 0), (0.26f, -34), (0.48f, 0),
                (0.55f, 0), (0.65f, -26), (0.74f, -8), (0.84f, -34), (1.02f, 0)),
            Turn("beak-upper",
                (0, 0), (0.08f, 8), (0.16f, 0), (0.26f, 9), (0.48f, 0),
                (0.55f, 0), (0.65f, 7), (0.74f, 2), (0.84f, 9), (1.02f, 0)),
            Turn("crest", ToAndFro(1.1f, 2, 0, -12))),
        Idle(4,
            Turn("wing-far", ToAndFro(1.5f, 5, 0, 65)),
            Turn("face", (0, 0), (1.7f, 0), (2, -7), (2.3f, 0), (2.6f, -7), (2.9f, 0), (3.3f, 6), (4, 0)),
            Turn("crest", ToAndFro(1.2f, 2, 0, -14, at: 1.7f)),
            Move("butterfly", (0, 0, 0), (1, -0.3f, 0.25f), (2, -0.9f, 0), (3, -0.2f, -0.2f), (4, 0, 0)),
            Turn("butterfly", ToAndFro(4, 1, -5, 6)),
            Turn("wing-left", ToAndFro(4, 20, 0, -14)),
            Turn("wing-right", ToAndFro(4, 20, 0, 14))));

    /// <summary>
    /// The drops start at shares 0, 0.2, 0.4, 0.6 and 0.8, evenly spread over one fall, so the
    /// water seems to run without a gap.
    /// </summary>
    public static PictureAnimations Elephant { get; } = new(
        Call(0.9f, Says((0, 0.72f))),
        Idle(3,
        [
            .. Drop("drop-1", 0),
            .. Drop("drop-2", 0.4f),
            .. Drop("drop-3", 0.8f),
            .. Drop("drop-4", 0.2f),
            .. Drop("drop-5", 0.6f),
            Looks((0, 0, 0), (0.9f, 0, 0), (1.2f, -0.03f, 0.08f), (2.3f, -0.03f, 0.08f), (2.6f, 0, 0), (3, 0, 0)),
            Scale("ear-right", (0, 1, 1), (0.25f, 0.6f, 1), (0.5f, 1, 1), (0.75f, 0.6f, 1), (1, 1, 1), (3, 1, 1)),
            Turn("tail", ToAndFro(3, 4, -16, 16)),
            Hops("bird", 0.18f, 2, at: 1.2f),
            Turn("bird-wing", ToAndFro(2 * HopTime, 4, 0, -35, at: 1.2f)),
        ]));

    /// <summary>
    /// The foam rises and swells in step because Lift and Scale use the same length and count.
    /// </summary>
    public static PictureAnimations Monkey { get; } = new(
        Call(1.2f, Says((0, 0.14f), (0.19f, 0.33f), (0.38f, 0.52f), (0.6f, 0.73f), (0.77f, 0.9f), (0.94f, 1.14f))),
        Idle(3.6f,
            Turn("arm", ToAndFro(2.1f, 5, 4, -16)),
            Looks((0, 0, 0), (2, 0, 0), (2.3f, -0.08f, 0.04f), (3.2f, -0.08f, 0.04f), (3.6f, 0, 0)),
            Turn("banana", ToAndFro(3.6f, 4, -10, 10)),
            Lift("foam", ToAndFro(3.6f, 5, 0, 0.05f)),
            Scale("foam", ToAndFro(3.6f, 5, 1, 1.04f)),
            Hops("bird", 0.2f, 2, at: 1.4f),
            Turn("bird-wing", ToAndFro(2 * HopTime, 4, 0, 35, at: 1.4f))));

    /// <summary>
    /// Five falls in 3 seconds, the length of the elephant's idle, make 0.6 seconds each. Whole
    /// rounds bring a drop back to its starting share when the clip loops.
    /// </summary>
    private static ClipItem[] Drop(string part, float start) => Streams(part, 3, rounds: 5, start, way: (0, -0.9f));
}
