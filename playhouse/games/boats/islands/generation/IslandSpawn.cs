namespace Playhouse.Games.Boats;

/// <summary>Marks a place where an island may lie.</summary>
public sealed class IslandSpawn : Component;
