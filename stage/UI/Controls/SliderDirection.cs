namespace Stage;

/// <summary>Where the higher values of a slider lie.</summary>
public enum SliderDirection
{
    ToRight,
    ToLeft,
    Up,
    Down,
}
