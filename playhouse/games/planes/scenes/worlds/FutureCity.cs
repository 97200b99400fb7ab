/*
 * Lays out two blocks of a city of the future on the Plot it is given, from the painted ground
 * over towers, houses and gardens to what stands close to the road. Most of it is plain placing by
 * x, depth and size. The exception is the railway, which both layouts build through a shared
 * helper: it puts several copies of one drawing at the same position, shifts them into a row and
 * leaves a train on just one of them.
 */
namespace Playhouse.Games.Planes;

/// <summary>Round houses and gardens around a robot that waters its flowers, and a whale in its dome.</summary>
internal static class FutureCity
{
    /// <summary>The length of a piece of the railway at a size of 1.</summary>
    private const float Rail = 5.2f;

    private static readonly Color _lawn = Color.Parse("#86d3ae");
    private static readonly Color _light = Color.Parse("#b9ecd6");
    private static readonly Color _square = Color.Parse("#ece6fa");
    private static readonly Color _pool = Color.Parse("#a9dcf5");
    private static readonly Color _street = Color.Parse("#e2dcf5");

    private static readonly string[] _towers = ["tower", "spire"];
    /// <summary>
    /// Two trees to one lamp, a mix given by repeating the name.
    /// </summary>
    private static readonly string[] _garden = ["tree", "lamp", "tree"];

    public static void Island(Plot plot)
    {
        plot.Paint(_square, 21, 11, 34, 12);
        plot.Paint(_lawn, -16, 12, 34, 14);
        plot.Paint(_pool, -44, 30, 28, 12);
        plot.Paint(_light, 52, 24, 40, 18);
        plot.Wind(_street, from: (37, Plot.Roadside), to: (26, 46), width: 3.6f);

        // Stands on the pale square painted first, whose x is 21 as well. No way leads up to it,
        // as the street starts at x 37.
        plot.Put("landmark", 21, 13, 1.5f);
        plot.Scatter(_towers, 4, 44, 27, (8, 5), 1.5f);
        plot.Scatter(_towers, 5, 4, 38, (14, 5), 1.8f);
        plot.Put("house", 36, 18, 1.1f);
        plot.PutTurned("house", 62, 20, 1.1f);
        plot.Put("house", 3, 24, 1.1f);
        plot.Put("house", -12, 21, 1.1f);
        plot.Scatter(_garden, 6, -4, 16, (9, 3));
        // The x is the middle of the row, not its left end: two pieces go to each side of -52.
        AddRailway(plot, -52, 20, pieces: 5, size: 1.3f);
        plot.Scatter(_towers, 3, -62, 36, (8, 4), 1.7f);
        plot.Scatter(["tree"], 6, -40, 39, (12, 4), 1.3f);
        plot.Scatter(["tree"], 5, 66, 35, (7, 6), 1.2f);

        plot.Put("fountain", -15, 6.5f);
        plot.Put("puppy", 6, 4.5f, 0.9f);
        plot.Put("lamp", -24, 5);
        plot.Scatter(_garden, 5, 46, 10, (8, 1.5f));
        plot.Put("house", -37, 11);
        plot.PutTurned("house", -71, 10);
        plot.Put("puppy", 71, 4, 0.9f);
        plot.OneOf(
            static plot => plot.PutTurned("puppy", 28, 4.5f, 0.9f),
            static plot => plot.Put("fountain", 28, 6, 0.9f));
        plot.OneOf(
            static plot => plot.Scatter(["tree"], 3, 62, 7, (6, 2)),
            static plot => plot.Put("house", 62, 8, 0.9f),
            static plot => plot.Put("fountain", 62, 6));
        plot.OneOf(
            static plot => plot.Put("puppy", -61, 5, 0.9f),
            static plot => plot.Scatter(_garden, 3, -61, 6, (5, 2)));
    }

    public static void SubIsland(Plot plot)
    {
        plot.Paint(_square, -4, 10, 32, 12);
        plot.Paint(_lawn, 36, 14, 38, 14);
        plot.Paint(_lawn, -48, 16, 36, 14);
        plot.Paint(_pool, 18, 32, 30, 10);
        plot.Wind(_street, from: (-22, Plot.Roadside), to: (-34, 46), width: 3.6f);

        plot.Put("second", -4, 11, 1.5f);
        plot.Scatter(_garden, 6, 18, 15, (7, 4));
        plot.Put("house", 34, 16, 1.1f);
        plot.PutTurned("house", 45, 20, 1.2f);
        plot.Scatter(_towers, 4, 58, 32, (10, 5), 1.7f);
        plot.Scatter(_towers, 5, -10, 37, (14, 5), 1.7f);
        // Same length and size as the railway of the other block, again counted from its middle,
        // here at x 28.
        AddRailway(plot, 28, 25, pieces: 5, size: 1.3f);
        plot.Put("house", -46, 19, 1.2f);
        plot.PutTurned("house", -57, 24, 1.2f);
        plot.Scatter(["tree"], 7, -55, 37, (14, 5), 1.3f);

        plot.PutTurned("puppy", 14, 5, 0.9f);
        plot.Put("fountain", 24, 7);
        plot.Scatter(_garden, 3, -23, 6, (4, 2));
        plot.Scatter(_garden, 5, -41, 10, (8, 1.5f));
        plot.Scatter(["lamp"], 3, 42, 9, (8, 0.6f));
        plot.Put("house", 71, 10);
        plot.Put("fountain", -71, 6, 0.9f);
        plot.OneOf(
            static plot => plot.Put("house", -60, 8, 0.9f),
            static plot => plot.Put("puppy", -60, 5, 0.9f));
        plot.OneOf(
            static plot => plot.Scatter(["tree"], 3, 62, 7, (6, 2)),
            static plot => plot.Put("fountain", 62, 6, 0.9f));
    }

    /// <summary>One train goes to and fro on all of the rails.</summary>
    private static void AddRailway(Plot plot, float x, float depth, int pieces, float size)
    {
        // With no pieces nothing is put, and with one the loop makes just the middle piece, train
        // included.
        for (var i = 0; i < pieces; i++)
        {
            // The middle one comes last, so that its train is drawn over all rails.
            var piece = plot.Put("train", x, depth, size);
            // Counts places from the middle and skips 0 until the last round. Five pieces get -2,
            // -1, 1, 2 and then 0. An even count leaves one more on the left: four get -2, -1, 1
            // and 0.
            var place = i == pieces - 1 ? 0 : i < pieces / 2 ? i - pieces / 2 : i - pieces / 2 + 1;
            // Put has given each piece the same x, so the shift is added afterwards, using the
            // scale the piece really has. At a scale of 1.3, neighbors are 5.2 * 1.3 = 6.76 apart,
            // and the outer two of five lie 13.52 from the middle. Without the scale, enlarged
            // rails would overlap.
            piece.Transform.LocalPosition += (place * Rail * piece.Transform.Scale.X, 0, 0);
            // Hides the train on all pieces but the middle one. The drawing must bring a Figure
            // with a part named "train", since the result of Get is used without a check for null.
            if (place != 0)
                piece.Get<Figure>()!.Part("train").Active = false;
        }
    }
}
