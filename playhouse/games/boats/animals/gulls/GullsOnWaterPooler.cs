namespace Playhouse.Games.Boats;

/// <summary>Brings gulls that swim.</summary>
public sealed class GullsOnWaterPooler : GullPlaces;
