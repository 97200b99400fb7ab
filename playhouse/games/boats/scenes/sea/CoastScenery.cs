namespace Playhouse.Games.Boats;

/// <summary>What is seen on the way to a port. A drawing that is named twice comes twice as often.</summary>
internal sealed record CoastScenery(string[] Far, string[] Middle, string[] Near)
{
    /// <summary>The light on all coasts but the near one.</summary>
    public Color Haze { get; init; } = Color.White;

    /// <summary>All that is seen. Each has a folder of its own, so that the others stay away.</summary>
    public IEnumerable<string> Drawings => Far.Concat(Middle).Concat(Near).Distinct().Select(drawing => $"boats/{drawing}");
}
