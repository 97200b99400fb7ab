/*
 * Builds the two blocks of a farming land by calling a Plot in a fixed order: ground, fields and
 * ways, then the scenery behind, then animals and plants near the road, then the spots with
 * alternatives. The methods keep no state of their own and share only the colors and lists of
 * names. Positions are given as x and depth, and several calls repeat or lean on the position of
 * another, so moving one thing often means moving its neighbor.
 */
namespace Playhouse.Games.Planes;

/// <summary>Meadows and fields around a barn that chews straw, and a windmill by its pond.</summary>
internal static class Farmland
{
    private static readonly Color _path = Color.Parse("#ecd9a6");
    private static readonly Color _meadow = Color.Parse("#74bd45");
    private static readonly Color _clover = Color.Parse("#97d661");
    /// <summary>
    /// Each crop has a pair of tones, of which the second is darker in red, green and blue alike.
    /// Field takes them in this order, the lighter one first.
    /// </summary>
    private static readonly Color _corn = Color.Parse("#edd97a");
    private static readonly Color _ripeCorn = Color.Parse("#dfc25a");
    private static readonly Color _lavender = Color.Parse("#c9b4e6");
    private static readonly Color _blooming = Color.Parse("#a98fd6");
    private static readonly Color _pond = Color.Parse("#8fd3f0");

    /// <summary>
    /// Has a single name, yet is a list, since Scatter takes its names as one.
    /// </summary>
    private static readonly string[] _orchard = ["apple-tree"];
    private static readonly string[] _wood = ["poplar", "apple-tree", "poplar"];

    public static void Island(Plot plot)
    {
        plot.Paint(_clover, -8, 9, 34, 12);
        plot.Paint(_meadow, 28, 20, 34, 14);
        // The tractor at -44, 15 and the scarecrow at -57, 19 belong to this field. They have
        // smaller depths than its 26, one to each side of its x of -50.
        plot.Field(_corn, _ripeCorn, -50, 26, 24, 16);
        plot.Field(_lavender, _blooming, 52, 35, 26, 14);
        plot.Paint(_pond, -14, 37, 24, 8);
        // Stops at depth 12, right before the landmark at 21, 13, unlike the next path, which runs
        // on to depth 46.
        plot.Wind(_path, from: (17, Plot.Roadside), to: (22, 12), width: 3);
        // Drifts from x 44 at the road to x 6 in the distance. The houses at 43, 22, then 33, 28
        // and 20, 35 step to the left in the same way.
        plot.Wind(_path, from: (44, Plot.Roadside), to: (6, 46), width: 3.4f);

        plot.Put("landmark", 21, 13, 1.5f);
        plot.Put("bales", 35, 11);
        plot.Scatter(_orchard, 7, 0, 19, (9, 4));
        plot.Put("house", 43, 22, 1.1f);
        plot.Put("house", 33, 28, 1.1f);
        plot.PutTurned("house", 20, 35, 1.2f);
        plot.Scatter(_wood, 6, 31, 40, (14, 4), 1.2f);
        plot.Scatter(_wood, 7, -28, 44, (16, 2), 1.2f);
        plot.Put("tractor", -44, 15, 1.2f);
        plot.Put("scarecrow", -57, 19, 1.1f);
        plot.PutTurned("house", -63, 33, 1.3f);
        plot.Scatter(_wood, 5, -68, 13, (4, 4));
        plot.Scatter(["sunflowers"], 5, 64, 9, (6, 3), 1.1f);
        plot.Scatter(_orchard, 5, 62, 22, (9, 4));

        // From here on all is centered at depth 10 or less, in front of the scenery above.
        plot.Put("cow", -14, 6);
        plot.PutTurned("cow", -21, 10, 0.95f);
        plot.Put("sunflowers", 8.5f, 3.5f, 0.9f);
        plot.Scatter(_orchard, 4, 45, 10, (7, 1.5f));
        plot.Scatter(["sunflowers"], 3, -37, 10, (4, 1.5f));
        plot.PutTurned("bales", -71, 9);
        plot.Put("cow", 70, 4);
        // All three are meant for the same gap, at x 28 or 29 and depth 4 or 5. The lambdas are
        // static, so they can use nothing of this method but the plot passed to them.
        plot.OneOf(
            static plot => plot.Put("cow", 29, 5),
            static plot => plot.Put("tractor", 28, 5),
            static plot => plot.Put("scarecrow", 28, 4));
        plot.OneOf(
            static plot => plot.Put("bales", -62, 5),
            static plot => plot.Scatter(["sunflowers"], 3, -63, 4, (4, 1.5f)),
            static plot => plot.PutTurned("cow", -62, 5));
    }

    public static void SubIsland(Plot plot)
    {
        plot.Paint(_meadow, -34, 14, 42, 14);
        plot.Paint(_clover, 40, 12, 40, 13);
        plot.Field(_lavender, _blooming, -56, 32, 24, 16);
        plot.Field(_corn, _ripeCorn, 24, 30, 28, 15);
        plot.Wind(_path, from: (-26, Plot.Roadside), to: (-30, 45), width: 3);
        // The stream starts at 56, 14, which is also the position of the pond painted next in the
        // same color, so that the two join into one water. Change both positions together.
        plot.Wind(_pond, from: (56, 14), to: (50, 47), width: 5);
        plot.Paint(_pond, 56, 14, 13, 5);

        plot.Put("second", -4, 11, 1.48f);
        plot.Scatter(_wood, 6, -20, 24, (7, 4));
        plot.Put("house", -39, 18, 1.1f);
        plot.PutTurned("house", -47, 22, 1.1f);
        plot.Scatter(_orchard, 6, -60, 17, (9, 4));
        plot.Put("scarecrow", 20, 21, 1.2f);
        plot.Put("tractor", 32, 20, 1.2f);
        plot.Scatter(_wood, 8, 12, 43, (22, 3), 1.2f);
        plot.Put("house", 40, 36, 1.3f);
        plot.Scatter(["poplar"], 5, 62, 23, (9, 6), 1.1f);
        plot.PutTurned("bales", 41, 14, 1.1f);
        plot.Put("house", 68, 14, 1);

        plot.PutTurned("cow", 18, 6);
        plot.Scatter(["sunflowers"], 4, -24, 4.5f, (4, 1.5f), 0.9f);
        plot.Scatter(["poplar"], 4, -42, 10, (8, 1.5f));
        plot.Put("cow", 38, 9);
        plot.PutTurned("cow", 46, 10);
        plot.Put("sunflowers", -70, 8);
        plot.PutTurned("house", 71, 9);
        plot.OneOf(
            static plot => plot.Put("cow", 58, 5),
            static plot => plot.Scatter(["sunflowers"], 3, 59, 4, (4, 1.5f)),
            static plot => plot.PutTurned("tractor", 59, 5));
        plot.OneOf(
            static plot => plot.Put("scarecrow", -58, 4),
            static plot => plot.Put("bales", -58, 5));
    }
}
