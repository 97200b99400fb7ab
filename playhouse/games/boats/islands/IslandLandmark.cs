namespace Playhouse.Games.Boats;

/// <summary>Adds a picture of its own to the island on the button that opens it, in place of the island's friend.</summary>
public sealed class IslandLandmark : Component
{
    internal Template _picture = null!;
}
