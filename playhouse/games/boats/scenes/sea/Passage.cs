using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What is seen on the way to a port. A drawing that is named twice comes twice as often.</summary>
internal sealed record Passage(IslandType World, string[] Far, string[] Middle, string[] Near)
{
    /// <summary>The sky, from the top down to the horizon.</summary>
    public required Color[] Air { get; init; }

    /// <summary>The light on all coasts but the near one.</summary>
    public Color Haze { get; init; } = Color.White;

    /// <summary>All that is seen. Each has a folder of its own, so that the others stay away.</summary>
    public IEnumerable<string> Drawings => Far.Concat(Middle).Concat(Near).Distinct().Select(drawing => $"boats/{drawing}");

    private static IReadOnlyList<Passage> All =>
    [
        new(IslandType.BoatStandart, ["far-b", "far-c", "far-b", "far-a"], ["mid-c", "mid-d", "mid-c", "mid-a"],
            ["near-seaport", "near-e", "near-seaport", "near-d", "near-a", "near-c"])
        {
            Air = [Color.Parse("#6cc3f0"), Color.Parse("#a6def7"), Color.Parse("#e9f8fd")],
        },
        new(IslandType.BoatIndustrial, ["far-a", "far-a", "far-a", "far-c"], ["mid-a", "mid-a", "mid-e", "mid-d"],
            ["near-norway", "near-a", "near-norway", "near-e"])
        {
            Air = [Color.Parse("#7aaee4"), Color.Parse("#b7d5f2"), Color.Parse("#f3f7fc")],
            Haze = Color.Parse("#dfeaff"),
        },
        new(IslandType.BoatSuperhero, ["far-c", "far-a"], ["mid-d", "mid-c", "mid-a"],
            ["near-wizard", "near-b", "near-wizard", "near-e"])
        {
            Air = [Color.Parse("#a092ec"), Color.Parse("#cfc0f6"), Color.Parse("#fdeaf6")],
            Haze = Color.Parse("#e6d2ff"),
        },
        new(IslandType.BoatMorphing, ["far-d", "far-d", "far-c"], ["mid-b", "mid-b", "mid-a"],
            ["near-dino", "near-b", "near-dino", "near-a"])
        {
            Air = [Color.Parse("#52c2d8"), Color.Parse("#a6e5d4"), Color.Parse("#fff4cd")],
            Haze = Color.Parse("#fdf8d2"),
        },
        new(IslandType.BoatPirate, ["far-c", "far-d", "far-c"], ["mid-b", "mid-e", "mid-b"],
            ["near-pirate", "near-f", "near-pirate", "near-c"])
        {
            Air = [Color.Parse("#4aaeea"), Color.Parse("#a3dcee"), Color.Parse("#ffe9c6")],
            Haze = Color.Parse("#ffeed8"),
        },
    ];

    /// <summary>That to the port of a world.</summary>
    public static Passage To(IslandType world) => All.FirstOrDefault(passage => passage.World == world) ?? All[0];
}
