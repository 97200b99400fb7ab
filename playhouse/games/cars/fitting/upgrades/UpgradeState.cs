/*
 * Follows one upgrade from its platform onto the car or away.
 */
namespace Playhouse.Games.Cars;

public enum UpgradeState
{
    Dragging = 0,
    OnPlatform = 1,
    Attached = 2,
    Falling = 3,
    FlyingUp = 4,
}
