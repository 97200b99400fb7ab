namespace Playhouse.Games.Boats;

/// <summary>The left and the right end of an island.</summary>
public readonly record struct IslandEdges(float xLeft, float xRight);
