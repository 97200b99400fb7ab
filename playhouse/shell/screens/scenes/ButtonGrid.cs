namespace Playhouse.Shell;

/// <summary>Places for buttons of one size, in rows from the top of a panel. A row that isn't full stands in the middle.</summary>
internal readonly record struct ButtonGrid(int Count, int Columns, Vector2 Cell)
{
    private const float Gap = 28;
    private const float Side = 140;
    private const float Top = 150;
    private const float Bottom = 140;

    /// <summary>Title and close button need it side by side.</summary>
    private const float MinWidth = 1140;

    public Vector2 PanelSize => (MathF.Max(MinWidth, Extent(Columns, Cell.X) + 2 * Side), Top + Extent(Rows, Cell.Y) + Bottom);

    private int Rows => (Count + Columns - 1) / Columns;

    public LayoutRect Place(int index)
    {
        var (row, column) = Math.DivRem(index, Columns);
        var inRow = Math.Min(Columns, Count - row * Columns);
        return LayoutRect.At(Alignment.Top, ((column - (inRow - 1) / 2f) * (Cell.X + Gap), -Top - row * (Cell.Y + Gap)), Cell);
    }

    private static float Extent(int cells, float size) => cells * (size + Gap) - Gap;
}
