namespace Stage;

/// <summary>For rules that hold for widths and heights alike.</summary>
public enum Axis
{
    X,
    Y,
}
