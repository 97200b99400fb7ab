/*
 * Lays out the two blocks of land of the desert world. WorldBlocks calls Island or SubIsland with
 * a new Plot for each block it makes, and strews the verge's things over it afterwards. Both paint
 * the ground first, then put the large far things, then the small ones near the road, and end with
 * spots that differ between flights. Places are given as if the block were never turned round,
 * since Plot mirrors x itself.
 */
namespace Playhouse.Games.Planes;

/// <summary>Dunes around a mountain of sand castles, and an oasis with a penguin on its raft.</summary>
internal static class SuperDesert
{
    private static readonly Color _dune = Color.Parse("#f9e0ab");
    private static readonly Color _shade = Color.Parse("#ecc680");
    private static readonly Color _oasis = Color.Parse("#b7d98a");
    private static readonly Color _pool = Color.Parse("#8fdcec");
    private static readonly Color _trail = Color.Parse("#fbecc9");

    /// <summary>
    /// Scatter takes these in turn and turns each second thing round, so with two names the tall
    /// ones keep their side and the round ones are all mirrored.
    /// </summary>
    private static readonly string[] _cacti = ["cactus-tall", "cactus-round"];

    public static void Island(Plot plot)
    {
        plot.Paint(_dune, -12, 9, 44, 12);
        plot.Paint(_shade, 40, 22, 44, 16);
        plot.Paint(_oasis, -34, 30, 32, 13);
        // A patch is placed at its far end: the pool at 30 + 3 = 33, the oasis at 30 + 6.5 = 36.5.
        // The pool is therefore nearer and is drawn over the oasis.
        plot.Paint(_pool, -35, 30, 18, 6);
        plot.Paint(_shade, 2, 40, 44, 11);
        // Starts behind the road, so that its near end stays hidden, and stops at 46, just short
        // of Plot.Deepest.
        plot.Wind(_trail, from: (36, Plot.Roadside), to: (20, 46), width: 3.4f);

        // The size is multiplied by that of the depth: at 13 it is 0.62 + 0.017 * 13 = 0.841, so
        // the landmark is drawn at about 1.26.
        plot.Put("landmark", 21, 13, 1.5f);
        plot.Put("rock", 43, 17, 1.7f);
        plot.Scatter(["tent"], 4, 50, 28, (10, 5), 1.3f);
        plot.Scatter(["palm"], 6, -34, 33, (12, 4), 1.4f);
        plot.PutTurned("camel", -24, 25, 1.2f);
        plot.Put("tent", -45, 24, 1.2f);
        plot.Put("rock", -2, 30, 2);
        plot.Scatter(_cacti, 6, -8, 20, (9, 4), 1.1f);
        plot.Scatter(_cacti, 6, 8, 42, (18, 3), 1.5f);
        plot.Scatter(["palm"], 4, 64, 38, (7, 4), 1.4f);
        plot.Put("rock", -63, 20, 1.7f);
        plot.Scatter(_cacti, 4, -66, 38, (6, 4), 1.4f);

        plot.Put("camel", -16, 6);
        plot.Put("cactus-round", 7, 5);
        plot.Put("meerkat", 0, 4.5f, 0.9f);
        plot.Put("cactus-tall", -24, 8, 1.1f);
        plot.Scatter(["palm"], 4, 45, 11, (7, 1.5f));
        plot.Scatter(_cacti, 4, -39, 10, (7, 1.5f));
        plot.Put("tent", -71, 10);
        plot.Put("cactus-round", 70, 5);
        // All versions are built, each under an object of its own, and share one spot that the
        // lines above leave free. Each must use the plot it is handed: what is put on the outer
        // one would show in every version.
        plot.OneOf(
            static plot => plot.Put("basket", 28, 4.5f, 0.9f),
            static plot => plot.PutTurned("meerkat", 28, 4.5f, 0.9f),
            static plot => plot.Put("cactus-tall", 28, 5));
        plot.OneOf(
            static plot => plot.Put("tent", 62, 8),
            static plot => plot.PutTurned("camel", 62, 6));
        plot.OneOf(
            static plot => plot.Scatter(_cacti, 3, -61, 6, (5, 2)),
            static plot => plot.Put("meerkat", -61, 5, 0.9f),
            static plot => plot.Put("basket", -61, 5, 0.9f));
    }

    public static void SubIsland(Plot plot)
    {
        plot.Paint(_oasis, -4, 10, 40, 13);
        plot.Paint(_shade, 42, 14, 42, 14);
        plot.Paint(_dune, -50, 18, 40, 14);
        plot.Paint(_shade, -20, 36, 48, 14);
        plot.Wind(_trail, from: (23, Plot.Roadside), to: (38, 46), width: 3.4f);

        // Stands at depth 11, before the oasis patch, whose far end is at 10 + 6.5 = 16.5, and so
        // is drawn over it.
        plot.Put("second", -4, 11, 1.48f);
        plot.Scatter(["palm"], 4, 15, 18, (5, 4), 1.1f);
        plot.Put("rock", 46, 24, 2);
        plot.Scatter(["tent"], 3, 24, 30, (7, 4), 1.3f);
        plot.PutTurned("camel", 33, 19, 1.1f);
        plot.Put("camel", 52, 17, 1.1f);
        plot.Scatter(_cacti, 7, -30, 22, (10, 5), 1.1f);
        plot.Put("rock", -22, 38, 2.2f);
        plot.Scatter(["palm"], 5, -58, 33, (10, 6), 1.4f);
        plot.Scatter(_cacti, 5, 62, 38, (9, 4), 1.5f);
        plot.Put("tent", -63, 18, 1.2f);

        plot.Put("basket", 17, 5, 0.9f);
        plot.Put("meerkat", 24, 5.5f, 0.9f);
        plot.Put("cactus-round", -24, 6);
        plot.Scatter(["palm"], 4, -42, 11, (7, 1.5f));
        plot.Scatter(_cacti, 4, 41, 10, (8, 1.5f));
        plot.PutTurned("camel", 70, 7);
        plot.Put("cactus-round", -71, 5);
        plot.OneOf(
            static plot => plot.Put("camel", -60, 6),
            static plot => plot.Scatter(_cacti, 3, -60, 6, (5, 2)));
        plot.OneOf(
            static plot => plot.Put("meerkat", 60, 5, 0.9f),
            static plot => plot.Put("basket", 60, 5, 0.9f),
            static plot => plot.Put("palm", 60, 7));
    }
}
