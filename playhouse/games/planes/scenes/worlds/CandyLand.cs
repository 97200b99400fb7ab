/*
 * Lays out two blocks of a land of sweets, each as a fixed list of calls on the Plot that the
 * caller hands in. Both methods fit the two layout actions that PlaneWorld asks for, and return
 * nothing, so the Plot carries the whole result. Each paints the ground and its ways first, then
 * puts scenery centered at depth 11 or more, then what stands nearer the road, and last the spots
 * that have alternatives.
 */
namespace Playhouse.Games.Planes;

/// <summary>Sweets of all kinds around a castle of cake, and a cup from which the chocolate flows.</summary>
internal static class CandyLand
{
    private static readonly Color _strawberry = Color.Parse("#fbd3e0");
    private static readonly Color _violet = Color.Parse("#dfd3f6");
    private static readonly Color _vanilla = Color.Parse("#fff2cf");
    private static readonly Color _chocolate = Color.Parse("#b07a62");
    private static readonly Color _biscuit = Color.Parse("#f3d7a6");

    /// <summary>
    /// Lollipop is listed twice. The calls to Scatter pass no weights, so the repeated entry is all
    /// that can favor it over floss.
    /// </summary>
    private static readonly string[] _wood = ["lollipop", "floss", "lollipop"];

    public static void Island(Plot plot)
    {
        plot.Paint(_strawberry, -12, 10, 40, 13);
        plot.Paint(_vanilla, 46, 23, 40, 16);
        plot.Paint(_violet, -48, 26, 38, 16);
        // The chocolate begins at -6, 17, the very point where the river is put below. Move both
        // together, or the stream parts from it.
        plot.Wind(_chocolate, from: (-6, 17), to: (8, 47), width: 4.5f);
        // Ends at depth 12, just before the landmark at 21, 13, so that the way leads from the
        // road up to it.
        plot.Wind(_biscuit, from: (20, Plot.Roadside), to: (21, 12), width: 3.2f);

        plot.Put("landmark", 21, 13, 1.5f);
        plot.Scatter(_wood, 6, 40, 19, (6, 5));
        plot.Put("house", 50, 25, 1.2f);
        plot.PutTurned("house", 61, 29, 1.2f);
        plot.Scatter(["gumdrops"], 4, 30, 35, (14, 4), 1.6f);
        plot.Put("house", 8, 30, 1.3f);
        plot.Scatter(_wood, 7, -6, 43, (14, 3), 1.4f);
        plot.Put("mill", -40, 24, 1.6f);
        plot.Scatter(_wood, 6, -57, 33, (10, 5), 1.3f);
        plot.Put("river", -6, 17, 1.2f);
        plot.Scatter(["floss"], 5, -27, 34, (7, 4), 1.4f);
        plot.Put("jelly", -62, 17, 1.2f);

        plot.Put("cupcake", -15, 5.5f);
        plot.Put("jelly", 6, 5);
        plot.Put("lollipop", -23, 7);
        plot.Put("gumdrops", -5, 8);
        plot.Scatter(_wood, 5, 45, 10, (8, 1.5f));
        plot.Scatter(["gumdrops"], 3, -39, 10, (7, 1.5f));
        plot.Put("house", -70, 10);
        plot.Put("jelly", 71, 4);
        // These share one spot, all within one unit in x and at depth 5, so a new alternative has
        // to fit the same gap. Each lambda gets the plot as its own parameter and captures
        // nothing.
        plot.OneOf(
            static plot => plot.PutTurned("cupcake", 29, 5),
            static plot => plot.Put("gumdrops", 28, 5, 0.9f),
            static plot => plot.Put("jelly", 29, 5));
        plot.OneOf(
            static plot => plot.Scatter(["floss"], 3, 62, 8, (6, 2)),
            static plot => plot.Put("cupcake", 62, 6),
            static plot => plot.Scatter(["lollipop"], 3, 62, 7, (6, 2)));
        plot.OneOf(
            static plot => plot.Put("gumdrops", -61, 6),
            static plot => plot.Put("cupcake", -61, 6));
    }

    public static void SubIsland(Plot plot)
    {
        plot.Paint(_vanilla, -2, 9, 36, 12);
        plot.Paint(_strawberry, 42, 15, 42, 15);
        plot.Paint(_strawberry, -52, 15, 36, 14);
        plot.Paint(_violet, 10, 34, 44, 12);
        // Begins about one unit from where "second" is put below, at -2, 11, so the two have to
        // move together.
        plot.Wind(_chocolate, from: (-3, 10.5f), to: (-26, 47), width: 4.5f);
        plot.Wind(_biscuit, from: (26, Plot.Roadside), to: (44, 46), width: 3.2f);

        plot.Put("second", -2, 11, 1.58f);
        plot.Scatter(_wood, 6, 18, 19, (7, 4));
        plot.Put("mill", 50, 20, 1.5f);
        plot.Put("house", 28, 27, 1.2f);
        plot.PutTurned("house", 39, 32, 1.3f);
        plot.Scatter(["gumdrops"], 4, 62, 33, (9, 4), 1.5f);
        plot.Scatter(_wood, 7, 10, 42, (16, 3), 1.4f);
        plot.Put("house", -44, 22, 1.2f);
        plot.Scatter(["floss"], 6, -58, 29, (10, 6), 1.3f);
        plot.Put("jelly", -28, 18, 1.2f);
        plot.Scatter(_wood, 5, -50, 43, (14, 3), 1.4f);

        plot.Put("jelly", 17, 5);
        plot.PutTurned("cupcake", 24, 7);
        plot.Put("gumdrops", -24, 6);
        plot.Scatter(_wood, 5, -41, 10, (8, 1.5f));
        plot.Scatter(["gumdrops"], 3, 39, 10, (7, 1.5f));
        plot.PutTurned("cupcake", 71, 6);
        plot.Put("gumdrops", -71, 5);
        // One large piece stands against a group of three here, both centered on x -60, so either
        // fills the same gap.
        plot.OneOf(
            static plot => plot.Put("cupcake", -60, 5),
            static plot => plot.Scatter(["lollipop"], 3, -60, 6, (5, 2)));
        plot.OneOf(
            static plot => plot.Put("jelly", 60, 5),
            static plot => plot.Put("gumdrops", 60, 5),
            static plot => plot.Scatter(["floss"], 2, 60, 7, (4, 2)));
    }
}
