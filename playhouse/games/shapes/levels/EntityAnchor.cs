/*
 * Names nine places row by row from 0, so Count is 9.
 */
namespace Playhouse.Games.Shapes;

public enum EntityAnchor
{
    TopLeft,
    TopCenter,
    TopRight,
    MiddleLeft,
    Center,
    MiddleRight,
    BottomLeft,
    BottomCenter,
    BottomRight,

    /// <summary>How many there are.</summary>
    Count,
}
