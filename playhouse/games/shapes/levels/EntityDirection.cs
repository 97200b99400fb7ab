/*
 * Names eight directions; None is 0, the default value.
 */
namespace Playhouse.Games.Shapes;

public enum EntityDirection
{
    None,
    Up,
    Down,
    Left,
    Right,
    UpLeft,
    UpRight,
    DownLeft,
    DownRight,
}
