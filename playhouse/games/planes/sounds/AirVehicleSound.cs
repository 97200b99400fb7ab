namespace Playhouse.Games.Planes;

/// <summary>A plane's engine, which sounds as the plane flies.</summary>
public sealed class AirVehicleSound : Component;
