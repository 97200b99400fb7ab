namespace Playhouse.Games.Planes;

/// <summary>How a spawned thing answers a hit.</summary>
public enum SpawnItemType
{
    /// <summary>It moves, and stays.</summary>
    SINGLE_HIT = 0,

    /// <summary>It moves, and some hits take it away.</summary>
    MULTIPLE_HIT = 1,

    /// <summary>Its children fly apart or fade, and come back.</summary>
    PHYSICS = 2,

    /// <summary>It boosts the plane.</summary>
    ACCELERATION = 3,
}
