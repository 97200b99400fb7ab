namespace Playhouse.Games.Planes;

/// <summary>Sweets of all kinds around a castle of cake, and a cup from which the chocolate flows.</summary>
internal static class CandyLand
{
    private static readonly Color _strawberry = Color.Parse("#fbd3e0");
    private static readonly Color _violet = Color.Parse("#dfd3f6");
    private static readonly Color _vanilla = Color.Parse("#fff2cf");
    private static readonly Color _chocolate = Color.Parse("#b07a62");
    private static readonly Color _biscuit = Color.Parse("#f3d7a6");

    private static readonly string[] _wood = ["lollipop", "floss", "lollipop"];

    public static void Island(Plot land)
    {
        land.Paint(_strawberry, -12, 10, 40, 13);
        land.Paint(_vanilla, 46, 23, 40, 16);
        land.Paint(_violet, -48, 26, 38, 16);
        land.Wind(_chocolate, from: (-20, 17), to: (2, 47), width: 4.5f);
        land.Wind(_biscuit, from: (20, Plot.Roadside), to: (21, 12), width: 3.2f);

        land.Put("landmark", 21, 13, 1.5f);
        land.Scatter(_wood, 6, 40, 19, (6, 5));
        land.Put("house", 50, 25, 1.2f);
        land.PutTurned("house", 61, 29, 1.2f);
        land.Scatter(["gumdrops"], 4, 30, 35, (14, 4), 1.6f);
        land.Put("house", 8, 30, 1.3f);
        land.Scatter(_wood, 7, -6, 43, (14, 3), 1.4f);
        land.Put("mill", -40, 24, 1.6f);
        land.Scatter(_wood, 6, -57, 33, (10, 5), 1.3f);
        land.Put("river", -6, 17, 1.2f);
        land.Scatter(["floss"], 5, -27, 34, (7, 4), 1.4f);
        land.Put("jelly", -62, 17, 1.2f);

        land.Put("cupcake", -15, 5.5f);
        land.Put("jelly", 6, 5);
        land.Put("lollipop", -23, 7);
        land.Put("gumdrops", -5, 8);
        land.Scatter(_wood, 5, 45, 10, (8, 1.5f));
        land.Scatter(["gumdrops"], 3, -39, 10, (7, 1.5f));
        land.Put("house", -70, 10);
        land.Put("jelly", 71, 4);
        land.OneOf(
            static land => land.PutTurned("cupcake", 29, 5),
            static land => land.Put("gumdrops", 28, 5, 0.9f),
            static land => land.Put("jelly", 29, 5));
        land.OneOf(
            static land => land.Scatter(["floss"], 3, 62, 8, (6, 2)),
            static land => land.Put("cupcake", 62, 6),
            static land => land.Scatter(["lollipop"], 3, 62, 7, (6, 2)));
        land.OneOf(
            static land => land.Put("gumdrops", -61, 6),
            static land => land.Put("cupcake", -61, 6));
    }

    public static void SubIsland(Plot land)
    {
        land.Paint(_vanilla, -2, 9, 36, 12);
        land.Paint(_strawberry, 42, 15, 42, 15);
        land.Paint(_strawberry, -52, 15, 36, 14);
        land.Paint(_violet, 10, 34, 44, 12);
        land.Wind(_chocolate, from: (4, 13), to: (-26, 47), width: 4.5f);
        land.Wind(_biscuit, from: (26, Plot.Roadside), to: (44, 46), width: 3.2f);

        land.Put("second", -2, 11, 1.58f);
        land.Scatter(_wood, 6, 18, 19, (7, 4));
        land.Put("mill", 50, 20, 1.5f);
        land.Put("house", 28, 27, 1.2f);
        land.PutTurned("house", 39, 32, 1.3f);
        land.Scatter(["gumdrops"], 4, 62, 33, (9, 4), 1.5f);
        land.Scatter(_wood, 7, 10, 42, (16, 3), 1.4f);
        land.Put("house", -44, 22, 1.2f);
        land.Scatter(["floss"], 6, -58, 29, (10, 6), 1.3f);
        land.Put("jelly", -28, 18, 1.2f);
        land.Scatter(_wood, 5, -50, 43, (14, 3), 1.4f);

        land.Put("jelly", 17, 5);
        land.PutTurned("cupcake", 24, 7);
        land.Put("gumdrops", -24, 6);
        land.Scatter(_wood, 5, -41, 10, (8, 1.5f));
        land.Scatter(["gumdrops"], 3, 39, 10, (7, 1.5f));
        land.PutTurned("cupcake", 71, 6);
        land.Put("gumdrops", -71, 5);
        land.OneOf(
            static land => land.Put("cupcake", -60, 5),
            static land => land.Scatter(["lollipop"], 3, -60, 6, (5, 2)));
        land.OneOf(
            static land => land.Put("jelly", 60, 5),
            static land => land.Put("gumdrops", 60, 5),
            static land => land.Scatter(["floss"], 2, 60, 7, (4, 2)));
    }
}
