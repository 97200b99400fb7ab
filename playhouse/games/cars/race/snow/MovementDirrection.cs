/*
 * Names the two ways of sliding; forward, being zero, is the default.
 */
namespace Playhouse.Games.Cars;

public enum MovementDirrection
{
    forward = 0,
    backward = 1,
}
