namespace Stage;

/// <summary>A rectangle of the interface: held by anchors in its parent's rectangle.</summary>
public class LayoutRect : Transform
{
}
