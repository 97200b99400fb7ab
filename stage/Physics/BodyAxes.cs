namespace Stage;

/// <summary>Ways in which a body can be kept from moving.</summary>
[Flags]
public enum BodyAxes
{
    None = 0,
    X = 1,
    Y = 2,
    Rotation = 4,
}
