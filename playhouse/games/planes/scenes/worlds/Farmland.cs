namespace Playhouse.Games.Planes;

/// <summary>Meadows and fields around a barn that chews straw, and a windmill by its pond.</summary>
internal static class Farmland
{
    private static readonly Color _path = Color.Parse("#ecd9a6");
    private static readonly Color _meadow = Color.Parse("#74bd45");
    private static readonly Color _clover = Color.Parse("#97d661");
    private static readonly Color _corn = Color.Parse("#edd97a");
    private static readonly Color _ripeCorn = Color.Parse("#dfc25a");
    private static readonly Color _lavender = Color.Parse("#c9b4e6");
    private static readonly Color _blooming = Color.Parse("#a98fd6");
    private static readonly Color _pond = Color.Parse("#8fd3f0");

    private static readonly string[] _orchard = ["apple-tree"];
    private static readonly string[] _wood = ["poplar", "apple-tree", "poplar"];

    public static void Island(Plot land)
    {
        land.Paint(_clover, -8, 9, 34, 12);
        land.Paint(_meadow, 28, 20, 34, 14);
        land.Field(_corn, _ripeCorn, -50, 26, 24, 16);
        land.Field(_lavender, _blooming, 52, 35, 26, 14);
        land.Paint(_pond, -14, 37, 24, 8);
        land.Wind(_path, from: (17, Plot.Roadside), to: (22, 12), width: 3);
        land.Wind(_path, from: (40, 12), to: (6, 46), width: 3.4f);

        land.Put("landmark", 21, 13, 1.5f);
        land.Put("bales", 35, 11);
        land.Scatter(_orchard, 7, 0, 19, (9, 4));
        land.Put("house", 43, 22, 1.1f);
        land.Put("house", 33, 28, 1.1f);
        land.PutTurned("house", 20, 35, 1.2f);
        land.Scatter(_wood, 6, 31, 40, (14, 4), 1.2f);
        land.Scatter(_wood, 7, -28, 44, (16, 2), 1.2f);
        land.Put("tractor", -44, 15, 1.2f);
        land.Put("scarecrow", -57, 19, 1.1f);
        land.PutTurned("house", -63, 33, 1.3f);
        land.Scatter(_wood, 5, -68, 13, (4, 4));
        land.Scatter(["sunflowers"], 5, 64, 9, (6, 3), 1.1f);
        land.Scatter(_orchard, 5, 62, 22, (9, 4));

        land.Put("cow", -14, 6);
        land.PutTurned("cow", -21, 10, 0.95f);
        land.Put("sunflowers", 8.5f, 3.5f, 0.9f);
        land.Scatter(_orchard, 4, 45, 10, (7, 1.5f));
        land.Scatter(["sunflowers"], 3, -37, 10, (4, 1.5f));
        land.PutTurned("bales", -71, 9);
        land.Put("cow", 70, 4);
        land.OneOf(
            static land => land.Put("cow", 29, 5),
            static land => land.Put("tractor", 28, 5),
            static land => land.Put("scarecrow", 28, 4));
        land.OneOf(
            static land => land.Put("bales", -62, 5),
            static land => land.Scatter(["sunflowers"], 3, -63, 4, (4, 1.5f)),
            static land => land.PutTurned("cow", -62, 5));
    }

    public static void SubIsland(Plot land)
    {
        land.Paint(_meadow, -34, 14, 42, 14);
        land.Paint(_clover, 40, 12, 40, 13);
        land.Field(_lavender, _blooming, -56, 32, 24, 16);
        land.Field(_corn, _ripeCorn, 24, 30, 28, 15);
        land.Wind(_path, from: (-26, Plot.Roadside), to: (-30, 45), width: 3);
        land.Wind(_pond, from: (56, 14), to: (50, 47), width: 5);

        land.Put("second", -4, 11, 1.48f);
        land.Scatter(_wood, 6, -20, 24, (7, 4));
        land.Put("house", -39, 18, 1.1f);
        land.PutTurned("house", -47, 22, 1.1f);
        land.Scatter(_orchard, 6, -60, 17, (9, 4));
        land.Put("scarecrow", 20, 21, 1.2f);
        land.Put("tractor", 32, 20, 1.2f);
        land.Scatter(_wood, 8, 12, 43, (22, 3), 1.2f);
        land.Put("house", 40, 36, 1.3f);
        land.Scatter(["poplar"], 5, 62, 23, (9, 6), 1.1f);
        land.PutTurned("bales", 41, 14, 1.1f);
        land.Put("house", 68, 14, 1);

        land.PutTurned("cow", 18, 6);
        land.Scatter(["sunflowers"], 4, -24, 4.5f, (4, 1.5f), 0.9f);
        land.Scatter(["poplar"], 4, -42, 10, (8, 1.5f));
        land.Put("cow", 38, 9);
        land.PutTurned("cow", 46, 10);
        land.Put("sunflowers", -70, 8);
        land.PutTurned("house", 71, 9);
        land.OneOf(
            static land => land.Put("cow", 58, 5),
            static land => land.Scatter(["sunflowers"], 3, 59, 4, (4, 1.5f)),
            static land => land.PutTurned("tractor", 59, 5));
        land.OneOf(
            static land => land.Put("scarecrow", -58, 4),
            static land => land.Put("bales", -58, 5));
    }
}
