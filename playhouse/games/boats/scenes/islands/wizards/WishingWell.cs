/*
 * Describes a well whose crank sways while it waits and spins when it winds up a toy, with
 * Dispenser doing the rest.
 */
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>A well that winds up one toy after the other.</summary>
internal static class WishingWell
{
    private static readonly Clip _waits = new("waits", 3, Turn("crank", ToAndFro(3, 2, -6, 6))) { Loops = true };

    /// <summary>
    /// Two full turns end at -720, which looks like 0, so the crank is upright when the clip ends.
    /// </summary>
    private static readonly Clip _winds = new("winds", 1,
        Turn("crank", (0, 0), (0.85f, -720), Key.Stepped(1, -720)),
        Stretch(Whole, ToAndFro(0.9f, 3, 1, 1.02f)));

    public static SceneObject Make() => Dispenser.Make("wishing-well", _waits, _winds, (0, 0), "well-wish", "drop", LooseThings.Toys);
}
