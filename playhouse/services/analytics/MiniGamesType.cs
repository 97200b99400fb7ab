/*
 * Names the choices inside the games, grouped by a prefix that tells the game. The values are
 * numbered by position from MainMenu = 0, so ColoringAnimals is 1 and DinoPahicefalozavr 8, and an
 * insertion shifts all that follow it. A respelled member would reach the events as a new name.
 */
namespace Playhouse.Services;

/// <summary>What there is to choose inside the games. Events carry these names as they are spelled here.</summary>
public enum MiniGamesType
{
    MainMenu,

    ColoringAnimals, ColoringOcean, ColoringTransport, ColoringWildAnimals, ColoringToys, ColoringSweets, ColoringHalloween,

    DinoPahicefalozavr, DinoVelociraptor, DinoPterodaktil, DinoStegozavr, DinoDiplodok, DinoIguanodon, DinoTiranozavr, DinoBrahiozavr,
    DinoOviraptor, DinoTriceratops, DinoSpinozavr, DinoPleziozavr, DinoAnkilozavr, DinoKompsognat, DinoDilofozavr, DinoParazaurolof,

    FarmRandom, FarmFarm, FarmWild, FarmForest, FarmGrass, FarmRefrigirator,

    /// <summary>
    /// These begin with Puzzle too, so a test by prefix must try PuzzleMbt before Puzzle.
    /// </summary>
    PuzzleMbtPolice, PuzzleMbtFireTruck, PuzzleMbtIceCream, PuzzleMbtBoat, PuzzleMbtTaxi, PuzzleMbtSportCar, PuzzleMbtBus,

    LullabyRaccoon, LullabyPanda, LullabyCat, LullabyGiraffe, LullabyRabbit, LullabyTiger, LullabyMonkey, LullabyFoxy,

    SortingAnimals, SortingCategories, SortingSizes,

    PuzzleBunny, PuzzleDoll, PuzzleCar, PuzzleHorse, PuzzleHouse, PuzzlePlane, PuzzleRobot, PuzzleMonkey,

    MagicSchoolMenu, MagicSchoolMagicWands, MagicSchoolCrystals, MagicSchoolDressing, MagicSchoolFlight, MagicSchoolPotions,
}
