namespace Stage;

/// <summary>Items below each other, from the top down.</summary>
public class ColumnLayout : LineLayout
{
    protected override Axis Along => Axis.Y;
}
