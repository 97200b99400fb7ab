namespace Playhouse.Games.Cars;

/// <summary>An ornament of a wheel that spins by itself, and with the car's speed.</summary>
public sealed class SpinWheel : Component
{
    /// <summary>The speed at which it spins by itself, in degrees a second to the left.</summary>
    internal float speedSpin;

    /// <summary>The highest speed, either way, in degrees a second.</summary>
    internal float clamp;

    protected override void OnFrame()
    {
        var fromCar = (CarWheel.instance?.curSpeed ?? 0) / 100;
        var speed = Calc.Clamp(fromCar + speedSpin, -clamp, clamp);
        Transform.LocalRotation = Quaternion.AboutZ(speed * Clock.FrameTime) * Transform.LocalRotation;
    }
}
