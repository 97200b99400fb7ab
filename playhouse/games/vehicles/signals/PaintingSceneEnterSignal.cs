namespace Playhouse.Games.Vehicles;

/// <summary>A garage is open, and has gone to its first department.</summary>
public sealed class PaintingSceneEnterSignal : ASignal;
