namespace Playhouse.Games.Vehicles;

/// <summary>How a plane flies, for those who make it heard and seen.</summary>
public enum AirVehicleFlyingState
{
    /// <summary>Something else carries it.</summary>
    None = 0,
    StartEngine = 1,
    Idling = 2,
    TakeOff = 3,
    CalmFlying = 4,
    Climbing = 5,
    Falling = 6,
    Manual = 7,
    Turbo = 8,
    Landing = 9,
}
