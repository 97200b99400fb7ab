/*
 * Fills a Plot with one of two snowy blocks, through two independent methods that share only
 * colors and a list of trees. In both, snow, lake and track are painted before anything is put on
 * them, the scenery behind follows, and then come the things near the road, with depths of 11 or
 * less. Each ends with spots for which OneOf is handed several alternatives. Nothing is returned
 * or kept here, so a change to a layout shows only through the Plot.
 */
namespace Playhouse.Games.Planes;

/// <summary>Snow around a mountain in cap and scarf, and a bear asleep under its quilt.</summary>
internal static class IceMountains
{
    private static readonly Color _drift = Color.Parse("#ffffff");
    private static readonly Color _shade = Color.Parse("#dce9f7");
    private static readonly Color _lake = Color.Parse("#b4ddf5");
    private static readonly Color _gleam = Color.Parse("#cfeafb");
    private static readonly Color _track = Color.Parse("#e3edf8");

    /// <summary>
    /// The single fir is listed twice against one entry for the group, which tilts the mix without
    /// any weights being passed.
    /// </summary>
    private static readonly string[] _wood = ["firs", "fir", "fir"];

    public static void Island(Plot plot)
    {
        plot.Paint(_shade, -10, 8, 40, 12);
        plot.Paint(_lake, 2, 21, 34, 13);
        // Lies within the lake painted just before, at nearly the same position but 18 by 6
        // against 34 by 13. Keep it smaller and after the lake, so that a rim of the darker blue
        // stays around it.
        plot.Paint(_gleam, -3, 21.5f, 18, 6);
        plot.Paint(_drift, 46, 26, 40, 16);
        plot.Paint(_shade, -56, 24, 32, 16);
        plot.Wind(_track, from: (35, Plot.Roadside), to: (50, 46), width: 3);

        plot.Put("landmark", 21, 13, 1.5f);
        plot.Scatter(_wood, 6, 39, 18, (7, 4));
        plot.Put("cabin", 45, 26, 1.2f);
        plot.PutTurned("cabin", 55, 31, 1.2f);
        plot.Scatter(_wood, 8, 60, 42, (14, 4), 1.3f);
        // This penguin and the next belong on the ice: both are within six units of the lake's x
        // of 2 and within two of its depth of 21. They have to move along with it.
        plot.Put("penguin", -2, 20, 1.1f);
        plot.PutTurned("penguin", 8, 23, 1.1f);
        plot.Put("waterfall", -26, 30, 1.9f);
        plot.Scatter(_wood, 7, -40, 38, (12, 5), 1.3f);
        plot.Scatter(["crystals"], 3, -14, 37, (6, 3), 1.2f);
        plot.Put("lift", -58, 17, 1.9f);
        plot.Scatter(_wood, 5, -66, 28, (6, 5), 1.1f);
        plot.Put("igloo", 65, 13, 1.1f);
        plot.Scatter(_wood, 4, 68, 22, (5, 4));

        plot.Put("igloo", -18, 8);
        plot.Put("penguin", -8, 4.5f);
        plot.Put("crystals", 7, 6, 0.8f);
        plot.Scatter(["fir"], 5, 44, 10, (8, 1.5f));
        plot.Scatter(_wood, 4, -38, 11, (7, 1.5f));
        plot.Put("cabin", -71, 10);
        plot.Put("penguin", 71, 4);
        // The alternatives keep to x 28 or 28.5 and depths from 4 to 5, so that the block looks
        // equally full with any of them.
        plot.OneOf(
            static plot => plot.PutTurned("penguin", 28, 4),
            static plot => plot.Put("crystals", 28, 4.5f),
            static plot => plot.Put("fir", 28.5f, 5));
        plot.OneOf(
            static plot => plot.Put("penguin", -61, 5),
            static plot => plot.Scatter(["fir"], 3, -61, 6, (4, 2)));
        plot.OneOf(
            static plot => plot.Scatter(["crystals"], 2, 58, 5, (3, 1), 0.9f),
            static plot => plot.PutTurned("penguin", 58, 5));
    }

    public static void SubIsland(Plot plot)
    {
        plot.Paint(_shade, 36, 10, 46, 13);
        plot.Paint(_lake, -44, 27, 36, 14);
        // Repeats the pairing of lake and gleam from the other block, here around -44, 27, with
        // the gleam again four or five units to the left.
        plot.Paint(_gleam, -48, 27.5f, 18, 6);
        plot.Paint(_shade, 18, 33, 40, 14);
        plot.Wind(_track, from: (-20, Plot.Roadside), to: (-12, 46), width: 3);

        plot.Put("second", 2, 10, 1.65f);
        plot.Scatter(_wood, 6, -16, 20, (6, 5));
        plot.Put("waterfall", 30, 24, 1.9f);
        plot.Scatter(_wood, 7, 47, 30, (10, 6), 1.2f);
        plot.PutTurned("cabin", 14, 34, 1.3f);
        plot.Put("cabin", 3, 39, 1.3f);
        plot.Scatter(_wood, 6, -20, 43, (14, 3), 1.3f);
        plot.Put("igloo", -58, 20, 1.1f);
        plot.Put("igloo", -35, 35, 1.3f);
        // Stands on the lake at -44, 27, so it depends on that position.
        plot.PutTurned("penguin", -46, 25, 1.2f);
        plot.Put("lift", 60, 15, 1.9f);
        plot.Scatter(["crystals"], 4, -66, 36, (6, 4), 1.3f);

        plot.Put("penguin", 20, 5);
        plot.PutTurned("penguin", 26, 7);
        plot.Scatter(["fir"], 3, -25, 8, (3, 3));
        plot.Scatter(_wood, 5, -42, 10, (8, 1.5f));
        plot.Scatter(["crystals"], 3, 40, 10, (6, 1.5f));
        plot.PutTurned("penguin", -71, 4);
        plot.Put("cabin", 71, 10);
        plot.OneOf(
            static plot => plot.Put("igloo", 61, 6, 0.9f),
            static plot => plot.Put("crystals", 61, 5, 0.9f));
        // The igloo is put at a greater depth than the penguin, 7 against 5, and at a size of 0.9,
        // while the firs spread around the same spot.
        plot.OneOf(
            static plot => plot.Put("penguin", -59, 5),
            static plot => plot.Put("igloo", -60, 7, 0.9f),
            static plot => plot.Scatter(["fir"], 3, -60, 6, (4, 2)));
    }
}
