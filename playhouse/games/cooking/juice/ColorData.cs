namespace Playhouse.Games.Cooking;

/// <summary>The colours of a juice, the lowest first.</summary>
public sealed record ColorData(Color[] Colors);
