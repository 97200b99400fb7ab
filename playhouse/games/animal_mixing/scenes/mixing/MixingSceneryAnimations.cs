/*
 * Keeps the clips for scenery that moves by itself, each ending in the pose it starts from, so
 * that it can be played again without a jump.
 */
using static Playhouse.Games.AnimalMixing.AnimalClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What the scenery of the mixing games does by itself, now and then.</summary>
internal static class MixingSceneryAnimations
{
    public static Clip Beam { get; } = new("beam", 4, Turn("rays", (0, 0), (2, -40), (4, 0)), Scale(Middle, ToAndFro(4, 2, 1, 1.06f)));

    public static Clip Breeze { get; } = new("breeze", 4, Turn(Whole, (0, 0), (0.8f, 4), (1.8f, -4), (2.9f, 3), (4, 0)));

    /// <summary>
    /// Y is held at 1, so the wings close sideways only.
    /// </summary>
    public static Clip Flutter { get; } = new("flutter", 3,
        Scale("wings", [.. ToAndFro(3, 10, 1, 0.3f).Select(key => key with { Y = 1 })]),
        Move(Middle, (0, 0, 0), (0.8f, 0.2f, 0.5f), (1.6f, -0.1f, 0.9f), (2.3f, -0.2f, 0.4f), (3, 0, 0)));
}
