namespace Playhouse.Games.Vehicles;

/// <summary>Tells that a plane flies in another way from now on.</summary>
public sealed class AirVehicleFlyingStateSignal : ASignal<AirVehicleFlyingState>;
