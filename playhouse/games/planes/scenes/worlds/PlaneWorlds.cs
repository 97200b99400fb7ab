/*
 * Lists what sets the five worlds apart: a name, the plane type that belongs to it, colors,
 * roadside things and two layouts of land. The name begins each drawing's path, as in
 * "planes/farm-cow", so it must match the art. HangarRow looks a world up by its type to color the
 * sky, while WorldBlocks and RunwayScene build land and road from the entry they are given.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The worlds, in the order in which their hangars stand on the airfield.</summary>
internal static class PlaneWorlds
{
    /// <summary>
    /// Built once and shared by all readers. The layouts are only referred to here, and run when a
    /// block is made. A name repeated in Verge comes up more often: on the farm's lawn every fourth
    /// of 26 things is a basket, six in all.
    /// </summary>
    public static PlaneWorld[] All { get; } =
    [
        new("farm", IslandType.PlaneStandart)
        {
            NearGround = Color.Parse("#84c94f"),
            FarGround = Color.Parse("#a6da83"),
            Haze = Color.Parse("#cfe9cf"),
            Sky = (Color.Parse("#d6eff8"), Color.Parse("#6fbfee")),
            Verge = ["flowers", "flowers", "flowers", "basket"],
            Island = Farmland.Island,
            SubIsland = Farmland.SubIsland,
        },
        new("ice", IslandType.PlaneHelicopter)
        {
            NearGround = Color.Parse("#f4f8fe"),
            FarGround = Color.Parse("#e6f0fa"),
            Haze = Color.Parse("#d6e8f7"),
            Sky = (Color.Parse("#d9eefb"), Color.Parse("#86c8ef")),
            Verge = ["twig", "balls", "twig"],
            Island = IceMountains.Island,
            SubIsland = IceMountains.SubIsland,
        },
        new("city", IslandType.PlaneFuture)
        {
            NearGround = Color.Parse("#9fe0c2"),
            FarGround = Color.Parse("#cdeee0"),
            Haze = Color.Parse("#dfe7f8"),
            Sky = (Color.Parse("#e4e4fa"), Color.Parse("#8fcdf3")),
            Verge = ["flowers", "globes", "flowers"],
            Island = FutureCity.Island,
            SubIsland = FutureCity.SubIsland,
        },
        new("desert", IslandType.PlaneSuperhero)
        {
            NearGround = Color.Parse("#f4d292"),
            FarGround = Color.Parse("#f8dfb0"),
            Haze = Color.Parse("#f9e6cc"),
            Sky = (Color.Parse("#e4f3f3"), Color.Parse("#6fbfee")),
            Verge = ["flowers", "pebbles"],
            Island = SuperDesert.Island,
            SubIsland = SuperDesert.SubIsland,
        },
        new("candy", IslandType.PlaneWonderPlane)
        {
            NearGround = Color.Parse("#cdeedd"),
            FarGround = Color.Parse("#dcf2e7"),
            Haze = Color.Parse("#f8e6f1"),
            Sky = (Color.Parse("#fdf0f2"), Color.Parse("#9fd4f5")),
            Verge = ["flowers", "sweets", "flowers"],
            Island = CandyLand.Island,
            SubIsland = CandyLand.SubIsland,
        },
    ];

    /// <summary>
    /// Throws if no world has this type, so a new plane type needs its entry above.
    /// </summary>
    public static PlaneWorld Of(IslandType type) => All.First(world => world.Type == type);
}
