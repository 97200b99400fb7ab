namespace Playhouse.Shell;

/// <summary>The worlds of the cars, boats and planes. Files hold the numbers, and scenes are called by the names.</summary>
public enum IslandType
{
    None = 0,

    BoatMorphing = 1,
    BoatSuperhero = 2,
    BoatPirate = 3,
    BoatIndustrial = 4,
    BoatStandart = 5,

    Standart = 6,
    Bonus = 7,
    Christmas = 8,
    City = 9,
    Halloween = 10,
    Monstertrucks = 11,
    Special = 12,
    Zoo = 13,

    PlaneStandart = 19,
    PlaneHelicopter = 20,
    PlaneFuture = 21,
    PlaneSuperhero = 22,
    PlaneWonderPlane = 23,
}
