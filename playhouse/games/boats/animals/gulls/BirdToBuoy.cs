namespace Playhouse.Games.Boats;

/// <summary>Brings gulls to the buoys.</summary>
public sealed class BirdToBuoy : GullPlaces;
