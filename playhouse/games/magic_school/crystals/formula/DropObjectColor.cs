namespace Playhouse.Games.MagicSchool;

public enum DropObjectColor
{
    /// <summary>The color of a place on the plate, which takes every crystal.</summary>
    Universal = 0,
    Red = 1,
    Blue = 2,
    Yellow = 3,
    Rainbow = 4,
    Green = 5,
    Pink = 6,
    Purple = 7,
}
