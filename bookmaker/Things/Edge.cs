namespace Bookmaker;

/// <summary>An edge of the screen.</summary>
public enum Edge
{
    Left,
    Right,
    Top,
    Bottom,
}
