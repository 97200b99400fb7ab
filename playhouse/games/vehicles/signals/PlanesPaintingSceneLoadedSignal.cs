namespace Playhouse.Games.Vehicles;

/// <summary>The plane stands ready to be painted.</summary>
public sealed class PlanesPaintingSceneLoadedSignal : ASignal;
