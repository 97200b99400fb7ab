namespace Playhouse.Games.Boats;

/// <summary>Tells in one picture what awaits the child on an island. The button that opens it shows it.</summary>
public sealed class IslandLandmark : Component
{
    internal Template _picture = null!;
}
