namespace Stage;

/// <summary>Items side by side, from left to right.</summary>
public class RowLayout : LineLayout
{
    protected override Axis Along => Axis.X;
}
