namespace Playhouse.Services;

/// <summary>The games of the menu. Their names go into events and stored keys: never change one.</summary>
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
