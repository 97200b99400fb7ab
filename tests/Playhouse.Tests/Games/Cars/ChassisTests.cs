/*
 * Joins two bare wheels to a Chassis and follows the UsesMotor flag of both through driving,
 * braking and rolling freely, in that order, as each step starts from what the one before it left.
 */
using Playhouse.Games.Cars;

namespace Playhouse.Tests.Games.Cars;

public class ChassisTests
{
    [Theory]
    [InlineData(DriveUnit.FrontWheeDrive, true, false)]
    [InlineData(DriveUnit.RearWheeDrive, false, true)]
    [InlineData(DriveUnit.AllWheelDrive, true, true)]
    public void The_motor_turns_the_driven_wheels_and_brakes_hold_all(DriveUnit drive, bool turnsFront, bool turnsRear)
    {
        using var host = new TestHost();
        WheelJoint[] wheels = [.. from name in (string[])[ConstantsCars.FrontWheelName, ConstantsCars.RearWheelName]
                                  select new WheelJoint { Connected = host.Root.Add(name, new Body()).Get<Body>() }];
        var chassis = new Chassis(wheels, [], drive);

        chassis.Turn(drive, new WheelMotor(-100, 500));
        Assert.Equal([turnsFront, turnsRear], wheels.Select(static wheel => wheel.UsesMotor));
        // Brakes are a motor of speed 0 sent to both axles, so a wheel that was not driven a
        // moment ago must now use its motor too.
        chassis.Turn(DriveUnit.AllWheelDrive, new WheelMotor(0, 500));
        Assert.All(wheels, static wheel => Assert.True(wheel.UsesMotor));
        chassis.RollFreely();
        Assert.All(wheels, static wheel => Assert.False(wheel.UsesMotor));
    }
}
