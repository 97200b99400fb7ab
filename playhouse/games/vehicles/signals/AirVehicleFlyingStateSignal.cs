namespace Playhouse.Games.Vehicles;

/// <summary>A plane flies in another way from now on.</summary>
public sealed class AirVehicleFlyingStateSignal : ASignal<AirVehicleFlyingState>;
