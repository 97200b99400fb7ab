/*
 * Lists the encounters of the planes game and picks those that fit a world. Three groups feed it:
 * friends tied to certain worlds, friends found in all of them, and those among the stars. `In`
 * filters the first group by its homes and adds the second, while `All` joins the three groups
 * without a filter. The lists are properties with no stored state, so each access builds them
 * anew.
 */
using Playhouse.Shell;
using static Playhouse.Shell.IslandType;

namespace Playhouse.Games.Planes;

/// <summary>Whom one meets between the road and the stars, and in which worlds.</summary>
internal static class Encounters
{
    /// <summary>
    /// Takes one friend per row of `Worlds`, however many homes the row has, so a friend with three
    /// homes still comes up once.
    /// </summary>
    public static IEnumerable<Encounter> All => [.. Worlds.Select(static met => met.Friend), .. Everywhere, .. AmongStars];

    /// <summary>High above all worlds.</summary>
    public static Encounter[] AmongStars => [StarPictures.Friend, Asteroids.Field, Asteroids.Falling];

    /// <summary>
    /// Leaves out `AmongStars`. PlaneStandart, for example, stands in eight rows and so gets those
    /// eight friends and the five from `Everywhere`, 13 in all. A world that is in no row still
    /// gets the five.
    /// </summary>
    public static IEnumerable<Encounter> In(IslandType world) =>
        [.. Worlds.Where(met => met.Homes.Contains(world)).Select(static met => met.Friend), .. Everywhere];

    /// <summary>The friends that not every world has. Each is at home in its first world, and a guest in the others.</summary>
    private static (Encounter Friend, IslandType[] Homes)[] Worlds =>
    [
        (HungryJelly.Friend, [PlaneWonderPlane, PlaneHelicopter, PlaneFuture]),
        (CloudWhale.Friend, [PlaneHelicopter, PlaneStandart, PlaneSuperhero]),
        (BubbleMaker.Friend, [PlaneFuture, PlaneStandart, PlaneHelicopter]),
        (FoxPilot.Friend, [PlaneStandart, PlaneHelicopter]),
        (SleepingCat.Friend, [PlaneStandart, PlaneWonderPlane]),
        (SkyCrab.Friend, [PlaneHelicopter, PlaneWonderPlane]),
        (SweetDrone.Friend, [PlaneFuture]),
        (RoofSkater.Friend, [PlaneFuture]),
        (SunBird.Friend, [PlaneSuperhero, PlaneFuture]),
        (FlyingCarpet.Friend, [PlaneSuperhero, PlaneWonderPlane]),
        (DancingHamster.Friend, [PlaneSuperhero]),
        (CottonCloud.Friend, [PlaneWonderPlane, PlaneStandart]),
        (MoonCat.Friend, [PlaneWonderPlane]),
        (Garden.Friend, [PlaneStandart, PlaneWonderPlane]),
        (PostPigeon.Friend, [PlaneStandart]),
        (IceFortress.Friend, [PlaneHelicopter]),
        (PenguinTower.Friend, [PlaneHelicopter, PlaneFuture]),
        (Cannon.Friend, [PlaneFuture, PlaneSuperhero]),
        (KetchupHamster.Friend, [PlaneSuperhero]),
        (HotPepper.Friend, [PlaneSuperhero]),
        (SweetPinata.Friend, [PlaneSuperhero, PlaneStandart, PlaneFuture]),
        (CandyTrain.Friend, [PlaneWonderPlane, PlaneSuperhero]),
        (GiantCone.Friend, [PlaneWonderPlane]),
    ];

    /// <summary>
    /// A friend listed here must not have a row in `Worlds` too, or `All` and `In` would return it
    /// twice.
    /// </summary>
    private static Encounter[] Everywhere =>
    [
        MagicGates.Friend,
        ThunderCloud.Friend,
        ParcelBalloon.Friend,
        GiftBox.Friend,
        PartyBalloons.Friend,
    ];
}
