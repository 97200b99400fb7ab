namespace Playhouse.Games.Garage;

/// <summary>The garage has arrived at another department.</summary>
public sealed class DepartmentMovementWaitSignal : ASignal;
