/*
 * Holds two clips, a looping rest and a single wave, and hands both to RoadsideGreeter, which
 * builds the snowman from them.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A snowman who waves with both arms. He stands behind the road at his origin.</summary>
internal static class WavingSnowman
{
    /// <summary>
    /// He blinks twice in a round of 4 seconds, each time for 0.14.
    /// </summary>
    private static readonly Clip _rests = new("rests", 4,
        Turn("head", ToAndFro(4, 1, -4, 4)),
        Turn("arm-left", ToAndFro(4, 2, -4, 4)),
        Turn("arm-right", ToAndFro(4, 2, 4, -4)),
        Show("lids", (1.2f, "closed"), (1.34f, null), (3.1f, "closed"), (3.24f, null)))
    { Loops = true, StaggersStart = true };

    /// <summary>
    /// It doesn't loop. The body's stretch is back at 1 by 0.7 seconds, while the arms go on for
    /// all 2.
    /// </summary>
    private static readonly Clip _waves = new("waves", 2,
        Stretch(Whole, (0, 1), (0.12f, 0.86f), (0.3f, 1.1f), (0.5f, 0.96f), (0.7f, 1)),
        Turn("arm-left", ToAndFro(2, 5, -20, 20)),
        Turn("arm-right", ToAndFro(2, 5, 20, -20)),
        Turn("head", ToAndFro(2, 3, -6, 6)),
        Lift("head", (0.1f, 0), (0.3f, 0.16f), (0.5f, 0)),
        Show("lids", (1.2f, "closed"), (1.4f, null)));

    public static SceneObject Make() => RoadsideGreeter.Make("cars_winter/snowman", "cars/toy-bear", _rests, _waves, size: 1.25f);
}
