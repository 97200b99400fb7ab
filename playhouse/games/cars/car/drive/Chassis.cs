namespace Playhouse.Games.Cars;

// Dust under the wheels.
public sealed partial class CarWheel
{
    private const float Quick = 15;

    private bool _showSmoke = true;

    /// <param name="rateOverTime">Puffs a second.</param>
    /// <param name="rateOverDistance">Puffs for each unit of the way.</param>
    /// <param name="unit">Which wheels raise it: the driven axle's, or all.</param>
    public void WheelParticleControl(float rateOverTime, float rateOverDistance, DriveUnit unit)
    {
        for (var i = 0; i < smokeParticles.Length && i < wheels.Length; i++)
        {
            var isOn = unit == DriveUnit.AllWheelDrive
                ? _wheelsOnRoad[i] is { onRoad: true }
                : wheels[i] == _headWheel && CheckWheelOnRoad();
            smokeParticles[i].Rate = isOn ? rateOverTime : 0;
            smokeParticles[i].RatePerUnit = isOn ? rateOverDistance : 0;
        }
    }

    private void ShowSmoke()
    {
        var speed = MathF.Abs(rb2d.Velocity.X);
        if (accelerate && speed < Quick && currentTouchPosition > 0.5f)
            WheelParticleControl(5, 10, driveUnit);
        else if (breaks && speed > Quick)
            WheelParticleControl(2, 10, DriveUnit.AllWheelDrive);
        else
            WheelParticleControl(0, 0, DriveUnit.AllWheelDrive);
    }
}
