namespace Playhouse.Games.Cars;

/// <summary>Lets a car that stands somewhere rock, hop and turn its wheels.</summary>
public sealed class CarMovementSimulator : Component
{
    public void Initialize() => throw new NotImplementedException();

    /// <summary>A push that rocks it.</summary>
    public void Torque(CarSimulationDirection direction, float velocity) => throw new NotImplementedException();

    public void RotateWheels(float angularSpeed) => throw new NotImplementedException();
}
