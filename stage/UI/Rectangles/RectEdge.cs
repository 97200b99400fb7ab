namespace Stage;

public enum RectEdge
{
    Left,
    Right,
    Top,
    Bottom,
}
