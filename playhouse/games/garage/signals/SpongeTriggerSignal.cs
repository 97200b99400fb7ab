namespace Playhouse.Games.Garage;

/// <summary>A vehicle stands ready to be washed.</summary>
public sealed class SpongeTriggerSignal : ASignal<IPaintedVehicle>;
