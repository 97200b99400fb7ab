using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>The land to which a plane belongs, and over which it flies.</summary>
/// <param name="Name">Begins the names of its folders and drawings.</param>
internal sealed record PlaneWorld(string Name, IslandType Type)
{
    public required Color NearGround { get; init; }

    public required Color FarGround { get; init; }

    /// <summary>The color of the haze over the horizon.</summary>
    public required Color Haze { get; init; }

    /// <summary>The colors of the sky above the ground, at the lower edge of the picture and at the upper one.</summary>
    public required (Color Bottom, Color Top) Sky { get; init; }

    /// <summary>The small things that grow and lie before the road.</summary>
    public required string[] Verge { get; init; }

    /// <summary>Lay out its two kinds of blocks.</summary>
    public required Action<Plot> Island { get; init; }

    public required Action<Plot> SubIsland { get; init; }

    public string Folder => $"planes/world-{Name}";

    /// <summary>Has what is seen of it from the workshop.</summary>
    public string ViewFolder => $"planes/view-{Name}";

    public string HangarFolder => $"planes/hangar-{Name}";
}
