namespace Playhouse.Games.Cars;

/// <summary>What the races of one scene have in common.</summary>
/// <param name="Scene">The scene's name.</param>
internal sealed record RaceKind(string Scene, string Pack, RoadStyle Dress)
{
    /// <summary>The pieces of road to choose from: a race lays <see cref="PieceCount"/> of them.</summary>
    public required IReadOnlyList<RoadPiece> Pieces { get; init; }
    public required int PieceCount { get; init; }
    public required IReadOnlyList<string> Songs { get; init; }

    /// <summary>The folders with all drawings that may be along its road.</summary>
    public required IReadOnlyList<string> RoadFolders { get; init; }

    /// <summary>Adds what goes along with the car or comes by in each race. It is told where the car begins.</summary>
    public Action<SceneObject, Vector3>? AddCompany { get; init; }

    /// <summary>
    /// The pieces from which one race's road is laid. If some are in each race, these are there, with just as many others as it takes.
    /// </summary>
    public IEnumerable<RoadPiece> ChoosePieces()
    {
        if (!Pieces.Any(static piece => piece.IsInEachRace))
            return Pieces;
        RoadPiece[] pieces = [.. Pieces];
        pieces.Shuffle();
        return pieces.OrderByDescending(static piece => piece.IsInEachRace).Take(PieceCount);
    }

    public static RaceKind Day => new(ConstantsCars.CityScene, "cars", RoadStyle.Day)
    {
        Pieces = RoadPieces.All,
        PieceCount = 8,
        Songs = ["cars/race-1", "cars/race-2", "cars/race-3"],
        RoadFolders = ["cars/road", "cars/toys", "cars/any-road", "shared/balloon"],
    };

    public static RaceKind Snow => new(ConstantsCars.XmasScene, "cars_winter", RoadStyle.Snow)
    {
        Pieces = SnowPieces.All,
        PieceCount = 6,
        Songs = ["cars_winter/race-winter"],
        RoadFolders = ["cars_winter/road", "cars_winter/figures", "cars_winter/props", "cars/any-road"],
        AddCompany = WinterAir.AddTo,
    };

    public static RaceKind Night => new(ConstantsCars.HalloweenScene, "cars_night", RoadStyle.Night)
    {
        Pieces = RoadPieces.All,
        PieceCount = 8,
        Songs = ["cars_night/race-night"],
        RoadFolders = ["cars_night/road", "cars/toys", "cars/any-road", "shared/balloon"],
        AddCompany = NightAir.AddTo,
    };
}
