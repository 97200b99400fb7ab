namespace Playhouse.Games.Boats;

/// <summary>Marks an island that needs the places to both sides of its own.</summary>
public sealed class BigIsland : Component
{
    internal bool isBigIsland = true;
}
