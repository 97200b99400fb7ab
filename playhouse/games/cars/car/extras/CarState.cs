/*
 * Tells speeds apart for MonkeyWheelAnimation, which restarts its swing on a change.
 */
namespace Playhouse.Games.Cars;

public enum CarState
{
    NotAccelerating = 0,
    Accelerating = 1,
}
