/*
 * Puts together a tree that blinks at rest and shines when greeted, and lays presents below it.
 * RoadsideGreeter supplies the machine, the trigger zone and the reaction to touch; the presents
 * react to fingers by themselves.
 */
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>A Christmas tree with lights that blink, and presents below it. It stands behind the road at its origin.</summary>
internal static class ChristmasTree
{
    private const float Blink = 1.2f;

    private static readonly (string Drawing, float X)[] _gifts = [("cars/gift-a", -4.6f), ("cars/gift-c", 4.4f), ("cars/gift-b", 7.2f)];

    private static readonly Clip _blinks = new("blinks", Blink,
        Switch("lights-a", (0, true), (Blink / 2, false)),
        Switch("lights-b", (0, false), (Blink / 2, true)),
        Turn("star", ToAndFro(Blink, 1, -8, 8)))
    { Loops = true };

    /// <summary>
    /// The star stops at 360 degrees, which looks the same as 0, so the return to the blinking clip
    /// doesn't show.
    /// </summary>
    private static readonly Clip _shines = new("shines", 1.6f,
        Stretch(Whole, (0, 1), (0.15f, 0.92f), (0.35f, 1.07f), (0.6f, 0.97f), (0.85f, 1)),
        Switch("lights-a", [.. Flicker(isFirst: true)]),
        Switch("lights-b", [.. Flicker(isFirst: false)]),
        Turn("star", (0, 0), (0.8f, 360), (1.6f, 360)),
        Scale("star", (0, 1), (0.4f, 1.7f), (1.2f, 1.4f), (1.6f, 1)));

    public static SceneObject Make()
    {
        var tree = RoadsideGreeter.Make("cars_winter/christmas-tree", "magic", _blinks, _shines);
        foreach (var (drawing, x) in _gifts)
            tree.Add(RoadScenery.Picture(drawing, (x, RoadGround.Foot), RoadSortingOrders.Scenery + 1).Swells("pop", by: 0.2f));
        return tree;
    }

    /// <summary>
    /// Eight switches, 0.2 seconds apart. The first lights are on at even steps and the second at
    /// odd ones, so at 1.4 the second are on, and the blinking clip goes on with the first at 1.6.
    /// </summary>
    private static IEnumerable<(float, bool)> Flicker(bool isFirst) =>
        Enumerable.Range(0, 8).Select(i => (i * 0.2f, i % 2 == 0 == isFirst));
}
