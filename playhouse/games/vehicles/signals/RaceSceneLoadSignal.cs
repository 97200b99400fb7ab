namespace Playhouse.Games.Vehicles;

/// <summary>Asks for the scene in which the vehicle travels.</summary>
public sealed class RaceSceneLoadSignal : ASignal;
