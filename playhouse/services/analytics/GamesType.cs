namespace Playhouse.Services;

/// <summary>The games of the menu. Events and stored keys hold their names and numbers: change none, add at the end.</summary>
public enum GamesType
{
    MainMenu,
    ColoringGame,
    CarsGame,

    /// <summary>The boats.</summary>
    ZazazAdiv,
    PuzzleGame,
    LullabyGame,
    SortingGame,
    PuzzleMbtGame,

    /// <summary>Pip.</summary>
    DadadadOzizOved,
    FairyTailsGame,
    FarmGame,
    DinoGame,
    ShapeGame,
    PlanesGame,
    DressingGame,
    MagicSchool,
    Cooking,
    ColoringByCode,
}
