namespace Playhouse.Games.Cars;

/// <summary>Lets a car that stands in the street or the garage rock, hop and turn its wheels in its place.</summary>
public sealed class CarMovementSimulator : Component
{
    internal int garageForwardTorque;
    internal int garageBackTorque;

    /// <summary>How far above its place it can still be pushed up.</summary>
    internal float upLimit = 5;

    /// <summary>The greatest z of its rotation: about 17 degrees.</summary>
    private const float MaxTilt = 0.15f;

    private const float MaxVelocity = 4000;
    private const float SelectionForce = 4000;

    /// <summary>How far a caterpillar's picture moves with each unit of the way, in lengths of it.</summary>
    private const float TrackFactor = 3;

    private readonly List<Transform> _wheels = [];
    private MoveTrack? _track;
    private Body? _body;
    private ConstantForce _force = null!;
    private Vector2 _startLocalPosition;
    private int _forwardTorque;
    private int _backTorque;

    protected override void OnFrame()
    {
        if (_body == null)
            return;
        var place = Transform.LocalPosition;
        if (place.X != _startLocalPosition.X)
            Transform.LocalPosition = place with { X = _startLocalPosition.X };
        var rotation = Transform.Rotation;
        if (MathF.Abs(rotation.Z) > MaxTilt)
            Transform.Rotation = rotation with { Z = Calc.Clamp(rotation.Z, -MaxTilt, MaxTilt) };
    }

    /// <summary>Makes the car's present place the one in which it stays. Until then nothing moves it.</summary>
    public void Initialize()
    {
        var drive = Get<CarWheel>()!;
        _track = Get<MoveTrack>();
        _force = Get<ConstantForce>() ?? SceneObject.Add(new ConstantForce());
        _body = Get<Body>()!;
        if (drive.centerOfMass is { } low)
            _body.CenterOfMass = low.LocalPosition;

        var isInStreet = Scenes.Active.Name.Contains(ConstantsCars.OutDoorScene);
        _forwardTorque = isInStreet ? 0 : garageForwardTorque;
        _backTorque = isInStreet ? 0 : garageBackTorque;

        _wheels.Clear();
        foreach (var joint in drive.wheels)
            _wheels.Add(joint.Connected!.Transform);
        _startLocalPosition = Transform.LocalPosition;
    }

    /// <summary>Leans it until <see cref="StopConstantTorque"/>.</summary>
    public void TorqueConstant(CarSimulationDirection direction)
    {
        if (_body != null)
            _force.Torque = direction == CarSimulationDirection.Front ? _forwardTorque : _backTorque;
    }

    public void StopConstantTorque()
    {
        if (_body != null)
            _force.Torque = 0;
    }

    /// <summary>A push that rocks it, for one physics step.</summary>
    /// <param name="direction">Changes nothing: the sign of the velocity tells.</param>
    public void Torque(CarSimulationDirection direction, float velocity) =>
        _body?.AddTorque(Calc.Clamp(velocity, -MaxVelocity, MaxVelocity) / (_body.Mass * 1.2f));

    /// <summary>Lets its caterpillar run, if it has one.</summary>
    /// <param name="velocity">In units since the last call; its sign changes nothing.</param>
    public void DriveTrack(CarSimulationDirection direction, float velocity)
    {
        var way = MathF.Abs(velocity * TrackFactor);
        _track?.Run(direction == CarSimulationDirection.Front ? way : -way);
    }

    /// <param name="angularSpeed">A unit turns them by 100 degrees.</param>
    public void RotateWheels(float angularSpeed)
    {
        foreach (var wheel in _wheels)
            wheel.LocalRotation = Quaternion.AboutZ(angularSpeed * 100) * wheel.LocalRotation;
    }

    public void AddUpForce(float value)
    {
        if (Transform.LocalPosition.Y < _startLocalPosition.Y + upLimit)
            _body?.AddForce((0, value));
    }

    /// <summary>Lets the car hop a little.</summary>
    public void SimulateSelection() => AddUpForce(SelectionForce);
}
