namespace Playhouse.Games.Boats;

/// <summary>From where to where an island reaches.</summary>
public readonly record struct IslandEdges(float xLeft, float xRight);
