namespace Playhouse.Games.Planes;

/// <summary>Meadows and fields, with a barn that chews straw and a windmill by a pond.</summary>
internal static class Farmland
{
    private static readonly Color _corn = Color.Parse("#e9d66b");
    private static readonly Color _meadow = Color.Parse("#74bd45");
    private static readonly Color _lavender = Color.Parse("#b9a2dd");

    private static readonly string[] _trees = ["apple-tree", "poplar", "apple-tree"];

    public static void Island(Plot land)
    {
        land.Paint(_corn, -52, 24, 34, 18);
        land.Paint(_meadow, -18, 14, 30, 12);
        land.Paint(_lavender, 34, 30, 40, 14);
        land.Paint(_meadow, 62, 12, 20, 10);
        land.Put("landmark", 4, 13, 1.7f);
        land.Scatter(_trees, 7, -26, 20, (8, 5));
        land.Scatter(_trees, 9, 58, 34, (12, 8));
        land.Put("house", 26, 17);
        land.Put("house", 35, 22, 0.9f);
        land.Put("house", -44, 33, 0.9f);
        land.Put("bales", -55, 12);
        land.Put("bales", -62, 19);
        land.Put("cow", -15, 5);
        land.Put("cow", -21, 8, 0.9f);
        land.Put("cow", 19, 7);
        land.Put("tractor", -50, 16);
        land.Put("scarecrow", 57, 9);
        land.Put("sunflowers", 66, 5);
        land.Put("sunflowers", 62, 3.5f, 0.8f);
    }

    public static void SubIsland(Plot land)
    {
        land.Paint(_meadow, -40, 20, 36, 16);
        land.Paint(_corn, 38, 18, 30, 14);
        land.Put("second", -6, 12, 1.5f);
        land.Scatter(_trees, 8, -52, 26, (14, 8));
        land.Scatter(["poplar"], 5, 22, 15, (9, 3));
        land.Put("house", 42, 12);
        land.Put("sunflowers", 15, 4);
        land.Put("cow", 61, 6);
        land.Put("bales", 55, 12);
        land.Put("tractor", 30, 20);
    }
}
