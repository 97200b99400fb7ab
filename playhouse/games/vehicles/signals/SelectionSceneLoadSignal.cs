namespace Playhouse.Games.Vehicles;

/// <summary>Asks for the scene in which a vehicle is chosen.</summary>
public sealed class SelectionSceneLoadSignal : ASignal;
