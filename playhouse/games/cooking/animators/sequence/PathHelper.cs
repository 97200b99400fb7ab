namespace Playhouse.Games.Cooking;

/// <summary>What a search knows of a state.</summary>
internal sealed class PathHelper
{
    public const int Unvisited = int.MaxValue;

    /// <summary>The state before it on the way.</summary>
    public string? From { get; set; }

    /// <summary>Number of steps from the source.</summary>
    public int Distance { get; set; } = Unvisited;
}
