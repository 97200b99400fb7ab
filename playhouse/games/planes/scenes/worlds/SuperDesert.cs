namespace Playhouse.Games.Planes;

/// <summary>Dunes around a mountain of sand castles, and an oasis with a penguin on its raft.</summary>
internal static class SuperDesert
{
    private static readonly Color _dune = Color.Parse("#f9e0ab");
    private static readonly Color _shade = Color.Parse("#ecc680");
    private static readonly Color _oasis = Color.Parse("#b7d98a");
    private static readonly Color _pool = Color.Parse("#8fdcec");
    private static readonly Color _trail = Color.Parse("#fbecc9");

    private static readonly string[] _cacti = ["cactus-tall", "cactus-round"];

    public static void Island(Plot land)
    {
        land.Paint(_dune, -12, 9, 44, 12);
        land.Paint(_shade, 40, 22, 44, 16);
        land.Paint(_oasis, -34, 30, 32, 13);
        land.Paint(_pool, -35, 30, 18, 6);
        land.Paint(_shade, 2, 40, 44, 11);
        land.Wind(_trail, from: (36, Plot.Roadside), to: (20, 46), width: 3.4f);

        land.Put("landmark", 21, 13, 1.5f);
        land.Put("rock", 43, 17, 1.7f);
        land.Scatter(["tent"], 4, 50, 28, (10, 5), 1.3f);
        land.Scatter(["palm"], 6, -34, 33, (12, 4), 1.4f);
        land.PutTurned("camel", -24, 25, 1.2f);
        land.Put("tent", -45, 24, 1.2f);
        land.Put("rock", -2, 30, 2);
        land.Scatter(_cacti, 6, -8, 20, (9, 4), 1.1f);
        land.Scatter(_cacti, 6, 8, 42, (18, 3), 1.5f);
        land.Scatter(["palm"], 4, 64, 38, (7, 4), 1.4f);
        land.Put("rock", -63, 20, 1.7f);
        land.Scatter(_cacti, 4, -66, 38, (6, 4), 1.4f);

        land.Put("camel", -16, 6);
        land.Put("cactus-round", 7, 5);
        land.Put("meerkat", 0, 4.5f, 0.9f);
        land.Put("cactus-tall", -24, 8, 1.1f);
        land.Scatter(["palm"], 4, 45, 11, (7, 1.5f));
        land.Scatter(_cacti, 4, -39, 10, (7, 1.5f));
        land.Put("tent", -71, 10);
        land.Put("cactus-round", 70, 5);
        land.OneOf(
            static land => land.Put("basket", 28, 4.5f, 0.9f),
            static land => land.PutTurned("meerkat", 28, 4.5f, 0.9f),
            static land => land.Put("cactus-tall", 28, 5));
        land.OneOf(
            static land => land.Put("tent", 62, 8),
            static land => land.PutTurned("camel", 62, 6));
        land.OneOf(
            static land => land.Scatter(_cacti, 3, -61, 6, (5, 2)),
            static land => land.Put("meerkat", -61, 5, 0.9f),
            static land => land.Put("basket", -61, 5, 0.9f));
    }

    public static void SubIsland(Plot land)
    {
        land.Paint(_oasis, -4, 10, 40, 13);
        land.Paint(_shade, 42, 14, 42, 14);
        land.Paint(_dune, -50, 18, 40, 14);
        land.Paint(_shade, -20, 36, 48, 14);
        land.Wind(_trail, from: (23, Plot.Roadside), to: (38, 46), width: 3.4f);

        land.Put("second", -4, 11, 1.48f);
        land.Scatter(["palm"], 4, 15, 18, (5, 4), 1.1f);
        land.Put("rock", 46, 24, 2);
        land.Scatter(["tent"], 3, 24, 30, (7, 4), 1.3f);
        land.PutTurned("camel", 33, 19, 1.1f);
        land.Put("camel", 52, 17, 1.1f);
        land.Scatter(_cacti, 7, -30, 22, (10, 5), 1.1f);
        land.Put("rock", -22, 38, 2.2f);
        land.Scatter(["palm"], 5, -58, 33, (10, 6), 1.4f);
        land.Scatter(_cacti, 5, 62, 38, (9, 4), 1.5f);
        land.Put("tent", -63, 18, 1.2f);

        land.Put("basket", 17, 5, 0.9f);
        land.Put("meerkat", 24, 5.5f, 0.9f);
        land.Put("cactus-round", -24, 6);
        land.Scatter(["palm"], 4, -42, 11, (7, 1.5f));
        land.Scatter(_cacti, 4, 41, 10, (8, 1.5f));
        land.PutTurned("camel", 70, 7);
        land.Put("cactus-round", -71, 5);
        land.OneOf(
            static land => land.Put("camel", -60, 6),
            static land => land.Scatter(_cacti, 3, -60, 6, (5, 2)));
        land.OneOf(
            static land => land.Put("meerkat", 60, 5, 0.9f),
            static land => land.Put("basket", 60, 5, 0.9f),
            static land => land.Put("palm", 60, 7));
    }
}
