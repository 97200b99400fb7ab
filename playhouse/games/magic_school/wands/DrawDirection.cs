namespace Playhouse.Games.MagicSchool;

/// <summary>Which way a stroke goes along its path.</summary>
public enum DrawDirection
{
    Unknown = 0,

    /// <summary>The path's time grows.</summary>
    Clockwise = 1,
    CounterClockwise = 2,
}
