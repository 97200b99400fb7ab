namespace Playhouse.Games.Planes;

/// <summary>One more sound of a plane.</summary>
public class AirVehicleSingleSound : Component;
