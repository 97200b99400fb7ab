namespace Playhouse.Games.Cars;

/// <summary>The pieces of which a race in the snow has some.</summary>
internal static class SnowPieces
{
    public static IReadOnlyList<RoadPiece> All =>
    [
        new("Snowy hills", (52, 4.5f), (90, 1), (126, 4)) { Sceneries = [_village, _wood] },
        new("Christmas hill", (88, 9)) { Sceneries = [_village, _wood] },
        new("Snow waves", (34, 1.6f), (61, 0), (88, 1.8f), (115, 0), (142, 1.6f)) { Sceneries = [_village, _wood] },
        new("Frozen valley", (88, -7)) { Sceneries = [_village, _wood] },
        new("Ice plain", (62, 3), (116, 3)) { Sceneries = [_village, _wood] },
        new("Penguins' plain", (60, 5), (116, 5)) { Sceneries = [_village, _wood] },
        new("Children's slope", (50, 7), (110, 1), (138, 2)) { Sceneries = [_village, _wood] },
        new("Village street", (70, 2), (106, 2)) { Sceneries = [_village, _wood] },
    ];

    private static string[] _village =>
        ["tree-round", "house-bakery", "lamp-post", "tree-tall", "house-toys", "tree-blossom", "lamp-post", "house-farm", "bush"];

    private static string[] _wood => ["tree-tall", "tree-blossom", "igloo", "tree-round", "fence-run", "tree-tall", "bush", "tree-round", "tree-tall"];
}
