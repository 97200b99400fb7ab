namespace Playhouse.Games.Planes;

/// <summary>Who moves the plane.</summary>
public enum PlaneMode
{
    /// <summary>Nobody, or something that carries it.</summary>
    None = 0,

    /// <summary>It flies, but something else steers it.</summary>
    Slave = 1,

    /// <summary>It levels out and cruises.</summary>
    Autopilot = 2,

    /// <summary>The child's finger.</summary>
    Manual = 3,

    /// <summary>For one frame, in which it turns round.</summary>
    Turn = 4,
    Turbo = 5,
}
