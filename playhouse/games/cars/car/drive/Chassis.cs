namespace Playhouse.Games.Cars;

/// <summary>The wheels under a car: which of them stand on the road, which the motor turns, and the dust that they raise.</summary>
/// <param name="wheels">The joints of its wheels.</param>
/// <param name="dust">The dust under each wheel, in the same order. The last ones may have none.</param>
/// <param name="drive">Which wheels the motor turns.</param>
internal sealed class Chassis(WheelJoint[] wheels, ParticleEmitter[] dust, DriveUnit drive)
{
    private readonly GetOnRoad?[] _wheelsOnRoad = Array.ConvertAll(wheels, static wheel => wheel.Connected?.Get<GetOnRoad>());
    private readonly WheelJoint? _headWheel = Array.FindLast(wheels, wheel => IsOnDrivenAxle(wheel.Connected, drive));

    public bool IsOnRoad => Array.Exists(_wheelsOnRoad, static wheel => wheel is { onRoad: true });

    /// <summary>That of all wheels.</summary>
    public Suspension Suspension
    {
        get => wheels[0].Suspension;
        set
        {
            foreach (var wheel in wheels)
                wheel.Suspension = value;
        }
    }

    /// <param name="unit">The driven wheels, or all, as brakes do.</param>
    /// <param name="motor">What turns them, or holds them.</param>
    public void Turn(DriveUnit unit, WheelMotor motor)
    {
        foreach (var wheel in wheels)
        {
            wheel.UsesMotor = unit == DriveUnit.AllWheelDrive || wheel == _headWheel;
            if (wheel.UsesMotor)
                wheel.Motor = motor;
        }
    }

    public void RollFreely()
    {
        foreach (var wheel in wheels)
            wheel.UsesMotor = false;
    }

    public void RaiseDust(float rateOverTime, float rateOverDistance, DriveUnit unit)
    {
        for (var i = 0; i < dust.Length && i < wheels.Length; i++)
        {
            var isOn = unit == DriveUnit.AllWheelDrive ? _wheelsOnRoad[i] is { onRoad: true } : wheels[i] == _headWheel && IsOnRoad;
            dust[i].Rate = isOn ? rateOverTime : 0;
            dust[i].RatePerUnit = isOn ? rateOverDistance : 0;
        }
    }

    private static bool IsOnDrivenAxle(Component? wheel, DriveUnit drive)
    {
        var axle = drive == DriveUnit.FrontWheeDrive ? ConstantsCars.Front : ConstantsCars.Rear;
        return drive != DriveUnit.AllWheelDrive && wheel != null && wheel.SceneObject.Name.Contains(axle, StringComparison.Ordinal);
    }
}
