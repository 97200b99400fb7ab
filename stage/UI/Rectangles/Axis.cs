namespace Stage;

/// <summary>Horizontal or vertical, for code that treats widths and heights alike.</summary>
public enum Axis
{
    X,
    Y,
}
