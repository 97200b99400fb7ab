namespace Playhouse.Games.Cars;

/// <summary>Drives the car from the finish line to the place where it stands for the photo.</summary>
public sealed class AutoPilot : Component
{
    /// <summary>The car's front comes to its x, whatever the car's length.</summary>
    internal Transform parkingPlace = null!;

    // Units a second.
    private const float MaxSpeed = 30;
    private const float RollingSpeed = 18;

    // By how much the speed may change in a second.
    private const float Change = 80;

    // Whoever is higher when he crosses the line comes down at once.
    private const float High = 40;
    private const float MaxTilt = 35;

    // The share of its lean that the car loses in a second.
    private const float Leveling = 4;

    private CarWheel? _car;
    private float _parkingX;
    private bool _isRolling;
    private bool _isParking;

    // However fast and from where it came, it is in the picture.
    protected override void OnStep()
    {
        if (_car.Alive() is not { } car || !(_isRolling || _isParking))
            return;
        var body = car.rb2d;
        if (_isRolling)
            Level(body);
        var wanted = _isRolling ? RollingSpeed : Calc.Clamp((_parkingX - body.Position.X) * 4, -RollingSpeed, RollingSpeed);
        var most = Change * Clock.FrameTime;
        Push(car, Calc.Clamp(wanted - body.Velocity.X, -most, most));
    }

    public void TakeOver(CarWheel car)
    {
        (_car, _isRolling) = (car, true);
        var body = car.rb2d;
        body.AngularVelocity = 0;
        car.StopDragCar();
        car.WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
        car.accelerate = car.breaks = false;
        car.Enabled = false;
        car.Get<CarWheelSleighActivator>()?.RemoveSleighTracks();
        var velocity = body.Velocity;
        Push(car, Calc.Clamp(velocity.X, 0, MaxSpeed) - velocity.X);
        var isHigh = body.Position.Y > High;
        if (isHigh)
            body.Velocity = body.Velocity with { Y = -MathF.Abs(velocity.Y) };
        foreach (var wheel in car.wheels)
        {
            wheel.UsesMotor = false;
            if (isHigh)
                wheel.Connected!.Velocity = body.Velocity;
        }
    }

    public void Park()
    {
        if (_car.Alive() is not { } car)
            return;
        (_isRolling, _isParking) = (false, true);
        _parkingX = parkingPlace.Position.X + car.rb2d.Position.X - car.Get<Collider>()!.WorldBounds.Max.X;
    }

    public void Stop()
    {
        _isParking = false;
        if (_car.Alive() is { } car)
            car.rb2d.Drag = 1000;
    }

    // Only within a step: between two of them, the wheels are drawn behind where they are, and would be left there.
    private static void Level(Body body) =>
        body.Angle = Calc.Lerp(Calc.Clamp(body.Angle, -MaxTilt, MaxTilt), 0, Leveling * Clock.FrameTime);

    /// <summary>Body and wheels alike: the springs between them are too soft to take one along with the other.</summary>
    private static void Push(CarWheel car, float speed)
    {
        var change = new Vector2(speed, 0);
        car.rb2d.Velocity += change;
        foreach (var wheel in car.wheels)
            wheel.Connected!.Velocity += change;
    }
}
