using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>
/// Base class of each game's vehicle holder. Through it, code that the games share finds the world of the current vehicle.
/// </summary>
public abstract class VehicleHolder : Component
{
    private static readonly PerRun<VehicleHolder?> _current = new();

    /// <summary>The holder that woke or loaded a vehicle last.</summary>
    public static VehicleHolder? Current { get => _current.Value.Alive(); protected set => _current.Value = value; }

    /// <summary>The world to which the vehicle belongs, and later the one that it travels to.</summary>
    public IslandType IslandType { get; set; }
}
