namespace Stage;

/// <summary>
/// Which way a finger goes, in eighths of a circle. <see cref="Other"/> and <see cref="All"/> are for settings that name directions; no
/// finger reports them.
/// </summary>
public enum SwipeDirection
{
    None,
    Left,
    Right,
    Up,
    Down,
    UpLeft,
    UpRight,
    DownLeft,
    DownRight,
    Other,
    All,
}
