namespace Playhouse.Games.Planes;

/// <summary>Snow around a mountain in cap and scarf, and a bear asleep under its quilt.</summary>
internal static class IceMountains
{
    private static readonly Color _drift = Color.Parse("#ffffff");
    private static readonly Color _shade = Color.Parse("#dce9f7");
    private static readonly Color _lake = Color.Parse("#b4ddf5");
    private static readonly Color _gleam = Color.Parse("#cfeafb");
    private static readonly Color _track = Color.Parse("#e3edf8");

    private static readonly string[] _wood = ["firs", "fir", "fir"];

    public static void Island(Plot land)
    {
        land.Paint(_shade, -10, 8, 40, 12);
        land.Paint(_lake, 2, 21, 34, 13);
        land.Paint(_gleam, -3, 21.5f, 18, 6);
        land.Paint(_drift, 46, 26, 40, 16);
        land.Paint(_shade, -56, 24, 32, 16);
        land.Wind(_track, from: (35, Plot.Roadside), to: (50, 46), width: 3);

        land.Put("landmark", 21, 13, 1.5f);
        land.Scatter(_wood, 6, 39, 18, (7, 4));
        land.Put("cabin", 45, 26, 1.2f);
        land.PutTurned("cabin", 55, 31, 1.2f);
        land.Scatter(_wood, 8, 60, 42, (14, 4), 1.3f);
        land.Put("penguin", -2, 20, 1.1f);
        land.PutTurned("penguin", 8, 23, 1.1f);
        land.Put("waterfall", -26, 30, 1.9f);
        land.Scatter(_wood, 7, -40, 38, (12, 5), 1.3f);
        land.Scatter(["crystals"], 3, -14, 37, (6, 3), 1.2f);
        land.Put("lift", -58, 17, 1.9f);
        land.Scatter(_wood, 5, -66, 28, (6, 5), 1.1f);
        land.Put("igloo", 65, 13, 1.1f);
        land.Scatter(_wood, 4, 68, 22, (5, 4));

        land.Put("igloo", -18, 8);
        land.Put("penguin", -8, 4.5f);
        land.Put("crystals", 7, 6, 0.8f);
        land.Scatter(["fir"], 5, 44, 10, (8, 1.5f));
        land.Scatter(_wood, 4, -38, 11, (7, 1.5f));
        land.Put("cabin", -71, 10);
        land.Put("penguin", 71, 4);
        land.OneOf(
            static land => land.PutTurned("penguin", 28, 4),
            static land => land.Put("crystals", 28, 4.5f),
            static land => land.Put("fir", 28.5f, 5));
        land.OneOf(
            static land => land.Put("penguin", -61, 5),
            static land => land.Scatter(["fir"], 3, -61, 6, (4, 2)));
        land.OneOf(
            static land => land.Scatter(["crystals"], 2, 58, 5, (3, 1), 0.9f),
            static land => land.PutTurned("penguin", 58, 5));
    }

    public static void SubIsland(Plot land)
    {
        land.Paint(_shade, 36, 10, 46, 13);
        land.Paint(_lake, -44, 27, 36, 14);
        land.Paint(_gleam, -48, 27.5f, 18, 6);
        land.Paint(_shade, 18, 33, 40, 14);
        land.Wind(_track, from: (-20, Plot.Roadside), to: (-12, 46), width: 3);

        land.Put("second", 2, 10, 1.65f);
        land.Scatter(_wood, 6, -16, 20, (6, 5));
        land.Put("waterfall", 30, 24, 1.9f);
        land.Scatter(_wood, 7, 47, 30, (10, 6), 1.2f);
        land.PutTurned("cabin", 14, 34, 1.3f);
        land.Put("cabin", 3, 39, 1.3f);
        land.Scatter(_wood, 6, -20, 43, (14, 3), 1.3f);
        land.Put("igloo", -58, 20, 1.1f);
        land.Put("igloo", -35, 35, 1.3f);
        land.PutTurned("penguin", -46, 25, 1.2f);
        land.Put("lift", 60, 15, 1.9f);
        land.Scatter(["crystals"], 4, -66, 36, (6, 4), 1.3f);

        land.Put("penguin", 20, 5);
        land.PutTurned("penguin", 26, 7);
        land.Scatter(["fir"], 3, -25, 8, (3, 3));
        land.Scatter(_wood, 5, -42, 10, (8, 1.5f));
        land.Scatter(["crystals"], 3, 40, 10, (6, 1.5f));
        land.PutTurned("penguin", -71, 4);
        land.Put("cabin", 71, 10);
        land.OneOf(
            static land => land.Put("igloo", 61, 6, 0.9f),
            static land => land.Put("crystals", 61, 5, 0.9f));
        land.OneOf(
            static land => land.Put("penguin", -59, 5),
            static land => land.Put("igloo", -60, 7, 0.9f),
            static land => land.Scatter(["fir"], 3, -60, 6, (4, 2)));
    }
}
