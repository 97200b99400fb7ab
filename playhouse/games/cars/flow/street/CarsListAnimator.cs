namespace Playhouse.Games.Cars;

/// <summary>The cars of a scrolled row turn their wheels on the way, and rock as the finger pushes them.</summary>
public sealed class CarsListAnimator : Component
{
    internal ScrollView carsListRect = null!;

    private List<CarMovementSimulator> _simulators = [];
    private float _lastPosition;
    private bool _isInitialized;

    /// <summary>Call it whenever the row has moved.</summary>
    public void OnScrollValueChange()
    {
        if (!_isInitialized)
            Initialize();
        if (_simulators.Count == 0)
            return;
        var velocity = VelocityContent();
        SimulateCars(-velocity, velocity > 0 ? CarSimulationDirection.Front : CarSimulationDirection.Back);
    }

    public void Initialize()
    {
        _simulators = carsListRect.SceneObject.GetAllBelow<CarMovementSimulator>(Search.All);
        foreach (var simulator in _simulators)
        {
            simulator.Initialize();
            // Those with a face are upright once their car has come to the picture's middle.
            simulator.RotateWheels(-simulator.Transform.Parent!.Position.X);
        }
        _lastPosition = carsListRect.Content!.Position.X;
        _isInitialized = true;
    }

    /// <summary>How far the row has come since this was last asked, in units.</summary>
    public float VelocityContent()
    {
        var at = carsListRect.Content!.Position.X;
        var way = at - _lastPosition;
        _lastPosition = at;
        return way;
    }

    public void SimulateCars(float delta, CarSimulationDirection direction)
    {
        foreach (var simulator in _simulators)
        {
            if (Touches.IsDown)
                simulator.Torque(direction, carsListRect.Velocity.X);
            simulator.DriveTrack(direction, delta);
            simulator.RotateWheels(delta);
        }
    }
}
