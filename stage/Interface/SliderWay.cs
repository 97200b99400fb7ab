namespace Stage;

/// <summary>Where the higher values of a slider lie.</summary>
public enum SliderWay
{
    ToRight,
    ToLeft,
    Up,
    Down,
}
