namespace Playhouse.Games.Cars;

/// <summary>Drives the car from the finish line to the place where it stands for the photo.</summary>
public sealed class AutoPilot : Component
{
    /// <summary>The car's front comes to its x, whatever the car's length.</summary>
    internal Transform parkingPlace = null!;

    // Units a second.
    private const float MaxSpeed = 30;
    private const float MaxParkingSpeed = 20;

    // Whoever is higher when he crosses the line comes down at once.
    private const float High = 40;
    private const float MaxTilt = 35;

    private static readonly WheelMotor _rolling = new(Speed: -950, MaxTorque: 2000);

    private CarWheel? _car;
    private float _parkingX;
    private bool _isRolling;
    private bool _isParking;

    protected override void OnFrame()
    {
        if (_isRolling && _car.Alive()?.rb2d is { } body && MathF.Abs(body.Angle) > MaxTilt)
            body.Angle = Calc.Clamp(body.Angle, -MaxTilt, MaxTilt);
    }

    // However fast and from where it came, it is in the picture.
    protected override void OnStep()
    {
        if (_isParking && _car.Alive()?.rb2d is { } body)
            body.Velocity = body.Velocity with { X = Calc.Clamp((_parkingX - body.Position.X) * 4, -MaxParkingSpeed, MaxParkingSpeed) };
    }

    public void TakeOver(CarWheel car)
    {
        (_car, _isRolling) = (car, true);
        var body = car.rb2d;
        body.AngularVelocity = 0;
        body.TurnTo(0, 1);
        var velocity = body.Velocity;
        body.Velocity = (Calc.Clamp(velocity.X, 0, MaxSpeed), body.Position.Y > High ? -MathF.Abs(velocity.Y) : velocity.Y);

        car.StopDragCar();
        car.WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
        car.accelerate = car.breaks = false;
        car.Enabled = false;
        foreach (var wheel in car.wheels)
        {
            wheel.Connected!.Velocity = (Calc.Clamp(wheel.Connected.Velocity.X, 0, MaxSpeed), 0);
            wheel.Motor = _rolling;
            wheel.UsesMotor = true;
        }
    }

    public void Park()
    {
        if (_car.Alive() is not { } car)
            return;
        (_isRolling, _isParking) = (false, true);
        _parkingX = parkingPlace.Position.X + car.rb2d.Position.X - car.Get<Collider>()!.WorldBounds.Max.X;
        car.rb2d.Drag = 10;
        foreach (var wheel in car.wheels)
        {
            wheel.UsesMotor = false;
            wheel.Connected!.Velocity = Vector2.Zero;
            wheel.Connected.AngularVelocity = 0;
        }
    }

    public void Stop()
    {
        _isParking = false;
        if (_car.Alive() is { } car)
            car.rb2d.Drag = 1000;
    }
}
