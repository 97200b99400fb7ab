namespace Playhouse.Games.Cooking;

/// <summary>The colors of a juice, the lowest first.</summary>
public sealed record ColorData(Color[] Colors);
