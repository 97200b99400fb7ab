using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>What makes one kind of car differ from the others.</summary>
/// <param name="Name">The name of its object and of its template.</param>
/// <param name="Drawing">Its drawing, in the folder of the same name.</param>
/// <param name="World">The world whose garage it comes into.</param>
internal sealed record CarModel(string Name, string Drawing, IslandType World)
{
    public string Key => $"{ConstantsCars.GameName}/{Name}";

    public DriveUnit Drive { get; init; }

    /// <summary>The wheels that it comes with.</summary>
    public required string Wheels { get; init; }

    /// <summary>A wheel's radius is 1.2 times as much.</summary>
    public float WheelScale { get; init; } = 1;

    /// <summary>The motor's highest speed, in degrees a second.</summary>
    public float MaxSpeed { get; init; } = 2000;

    /// <summary>The motor's torque on each driven wheel. With too much, the car stands up as soon as something stops it.</summary>
    public float Torque { get; init; } = 500;

    /// <summary>The torque by which it leans in the garage: as much as makes 4 to 5 degrees.</summary>
    public int Lean { get; init; } = 1700;

    /// <summary>Where its aerial stands behind the body, from the middle; null has none.</summary>
    public Vector2? Aerial { get; init; }

    /// <summary>The voice that only this car has.</summary>
    public required string Call { get; init; }

    /// <summary>The pitch of its engine and of its thump.</summary>
    public float Pitch { get; init; } = 1;

    /// <summary>Adds what no other car has, once all the rest is there.</summary>
    public Action<SceneObject>? Extras { get; init; }
}
