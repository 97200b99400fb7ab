using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>What the shared pieces know of the holder of whichever game runs.</summary>
public abstract class KeptVehicle : Component
{
    private static readonly PerRun<KeptVehicle?> _current = new();

    /// <summary>The holder that woke or loaded a vehicle last.</summary>
    public static KeptVehicle? Current { get => _current.Value.Alive(); protected set => _current.Value = value; }

    /// <summary>The world to which the vehicle belongs, and later the one that it travels to.</summary>
    public IslandType IslandType { get; set; }
}
