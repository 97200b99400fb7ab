namespace Playhouse.Games.Cars;

/// <summary>Which wheels the motor turns.</summary>
public enum DriveUnit
{
    RearWheeDrive = 0,
    AllWheelDrive = 1,
    FrontWheeDrive = 2,
}
