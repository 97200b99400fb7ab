/*
 * Describes the flower's waiting and growing clips and leaves the rest to Dispenser, which gets
 * LooseThings.Food to give out.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A flower in which fruit grows, and whatever else tastes good.</summary>
internal static class FruitPlant
{
    /// <summary>
    /// Degrees by which a leaf turns to shut. The right leaf takes it negated, as a mirror image.
    /// </summary>
    private const float Closed = 58;

    private static readonly Clip _waits = new("waits", 4,
        Turn("leaf-left", ToAndFro(4, 2, 0, 6)),
        Turn("leaf-right", ToAndFro(4, 2, 0, -6)),
        Turn(Whole, ToAndFro(4, 1, -1.5f, 1.5f)))
    { Loops = true };

    /// <summary>
    /// Leaves and petals stay shut from 0.1 to 0.35, then overshoot together at 0.6 (leaves by 14
    /// degrees) before they settle.
    /// </summary>
    private static readonly Clip _grows = new("grows", 1.1f,
        Turn("leaf-left", (0, 0), (0.1f, Closed), (0.35f, Closed), (0.6f, -14), (0.8f, 6), (1.1f, 0)),
        Turn("leaf-right", (0, 0), (0.1f, -Closed), (0.35f, -Closed), (0.6f, 14), (0.8f, -6), (1.1f, 0)),
        Scale("petals", (0, 1), (0.1f, 0.8f), (0.35f, 0.8f), (0.6f, 1.12f), (0.85f, 1)),
        Stretch(Whole, (0, 1), (0.15f, 0.92f), (0.35f, 0.9f), (0.55f, 1.08f), (0.75f, 0.98f), (0.95f, 1)));

    public static SceneObject Make() => Dispenser.Make("fruit-plant", _waits, _grows, (0, 0.1f), "plant-grow", "rustle", LooseThings.Food);
}
