/*
 * Gives BouncerFactory a still rest and a swing of 0.6 seconds for a low, wide trigger on the
 * lane.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A trampoline on the lane. Its middle lies on its origin.</summary>
internal static class RoadTrampoline
{
    /// <summary>
    /// At -0.4 the cloth flips over downwards; cloth and frame both end at 1, their resting size.
    /// </summary>
    private static readonly AnimatorMachine _machine = BouncerFactory.Machine(
        new Clip("rests", 1), seconds: 0.6f,
        Scale("cloth", (0, 1, 1), (0.06f, 1, -0.4f), (0.16f, 1, 1.8f), (0.28f, 1, 0.5f), (0.4f, 1, 1.2f), (0.5f, 1, 0.9f), (0.6f, 1, 1)),
        Scale("frame", (0, 1, 1), (0.06f, 1.03f, 0.85f), (0.2f, 0.99f, 1.06f), (0.35f, 1, 1)));

    public static SceneObject Make() => BouncerFactory.Make("trampoline", _machine, size: (7, 1.2f), new Trampline(), "trampoline");
}
