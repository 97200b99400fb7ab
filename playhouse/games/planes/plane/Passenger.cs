namespace Playhouse.Games.Planes;

/// <summary>Marks what may ride on the plane for a while: a plane that is made ready for another scene leaves it behind.</summary>
public sealed class Passenger : Component;
