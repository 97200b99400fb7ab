namespace Playhouse.Games.Cars;

/// <summary>What a strand of goo sticks to. The names are those that the objects' names begin with.</summary>
public enum StickToObjects
{
    FrontWheel = 0,
    MiddleFrontWheel = 1,
    MiddleRearWheel = 2,
    RearWheel = 3,
    Road = 4,
}
