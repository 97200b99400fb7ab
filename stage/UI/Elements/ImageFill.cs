namespace Stage;

/// <summary>Which way a picture grows as its share does.</summary>
public enum ImageFill
{
    /// <summary>All of it is shown, whatever the share.</summary>
    Whole,

    ToRight,
    ToLeft,
    Up,
    Down,
    Clockwise,
    CounterClockwise,
}
