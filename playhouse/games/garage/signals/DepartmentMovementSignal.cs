namespace Playhouse.Games.Garage;

/// <summary>The garage begins to move on to another department.</summary>
public sealed class DepartmentMovementSignal : ASignal<GarageAnimation>;
