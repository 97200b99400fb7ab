namespace Playhouse.Games.Cars;

public enum WheelPosition
{
    Front = 0,
    Rear = 1,
    MiddleFront = 2,
    MiddleRear = 3,
}
