using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What is seen on the way to a port. A drawing that is named twice comes twice as often.</summary>
internal sealed record CoastScenery(IslandType World, string[] Far, string[] Middle, string[] Near)
{
    /// <summary>The light on all coasts but the near one.</summary>
    public Color Haze { get; init; } = Color.White;

    /// <summary>All that is seen. Each has a folder of its own, so that the others stay away.</summary>
    public IEnumerable<string> Drawings => Far.Concat(Middle).Concat(Near).Distinct().Select(drawing => $"boats/{drawing}");

    private static IReadOnlyList<CoastScenery> All =>
    [
        new(IslandType.BoatStandart, ["far-b", "far-c", "far-a", "far-c"], ["mid-c", "mid-d", "mid-c", "mid-a"],
            ["near-seaport", "near-e", "near-seaport", "near-d", "near-a", "near-c"]),
        new(IslandType.BoatIndustrial, ["far-a", "far-a", "far-a", "far-c"], ["mid-a", "mid-a", "mid-e", "mid-d"],
            ["near-norway", "near-a", "near-norway", "near-e"])
        {
            Haze = Color.Parse("#dfeaff"),
        },
        new(IslandType.BoatSuperhero, ["far-c", "far-a"], ["mid-d", "mid-c", "mid-a"],
            ["near-wizard", "near-b", "near-wizard", "near-e"])
        {
            Haze = Color.Parse("#e6d2ff"),
        },
        new(IslandType.BoatMorphing, ["far-d", "far-d", "far-c"], ["mid-b", "mid-b", "mid-a"],
            ["near-dino", "near-b", "near-dino", "near-a"])
        {
            Haze = Color.Parse("#fdf8d2"),
        },
        new(IslandType.BoatPirate, ["far-c", "far-d", "far-c"], ["mid-b", "mid-e", "mid-b"],
            ["near-pirate", "near-f", "near-pirate", "near-c"])
        {
            Haze = Color.Parse("#ffeed8"),
        },
    ];

    /// <summary>What is seen on the way to the port of a world.</summary>
    public static CoastScenery To(IslandType world) => All.FirstOrDefault(coastScenery => coastScenery.World == world) ?? All[0];
}
