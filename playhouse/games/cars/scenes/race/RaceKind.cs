namespace Playhouse.Games.Cars;

/// <summary>What the races of one scene have in common.</summary>
/// <param name="Scene">The scene's name.</param>
/// <param name="Pack">With the drawings of its road in the folder "road".</param>
internal sealed record RaceKind(string Scene, string Pack, RoadDress Dress)
{
    /// <summary>A race has <see cref="PieceCount"/> of them.</summary>
    public required IReadOnlyList<RoadPiece> Pieces { get; init; }
    public required int PieceCount { get; init; }
    public required IReadOnlyList<string> Songs { get; init; }

    /// <summary>Adds what goes along with the car or comes by in each race. It is told where the car begins.</summary>
    public Action<SceneObject, Vector3>? AddCompany { get; init; }

    public static RaceKind Day => new(ConstantsCars.CityScene, "cars", RoadDress.Day)
    {
        Pieces = RoadPieces.All,
        PieceCount = 8,
        Songs = ["cars/race-1", "cars/race-2", "cars/race-3"],
    };

    public static RaceKind Snow => new(ConstantsCars.XmasScene, "cars_winter", RoadDress.Snow)
    {
        Pieces = SnowPieces.All,
        PieceCount = 6,
        Songs = ["cars_winter/race-winter"],
        AddCompany = WinterAir.AddTo,
    };

    public static RaceKind Night => new(ConstantsCars.HalloweenScene, "cars_night", RoadDress.Night)
    {
        Pieces = RoadPieces.All,
        PieceCount = 8,
        Songs = ["cars_night/race-night"],
    };
}
