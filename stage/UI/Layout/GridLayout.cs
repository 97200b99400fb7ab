namespace Stage;

/// <summary>Items in cells of one size, filled row by row from the upper left.</summary>
public class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set { field = value; InvalidateLayout(); } } = (100, 100);

    /// <summary>Between columns and between rows.</summary>
    public Vector2 Spacing { get; set { field = value; InvalidateLayout(); } }

    /// <summary>How many stand side by side; 0 takes as many as the width holds.</summary>
    public int Columns { get; set { field = value; InvalidateLayout(); } }

    protected internal override void MeasureWidth()
    {
        var least = Columns > 0 ? Math.Min(Columns, ItemList.Count) : Math.Min(1, ItemList.Count);
        var preferred = Columns > 0 ? least : (int)MathF.Ceiling(MathF.Sqrt(ItemList.Count));
        SetSizeRequest(Axis.X, new SizeRequest(Extent(Axis.X, least) + Margins.On(Axis.X), Extent(Axis.X, preferred) + Margins.On(Axis.X)));
    }

    protected internal override void MeasureHeight()
    {
        var height = Extent(Axis.Y, RowsFor(FittingColumns())) + Margins.On(Axis.Y);
        SetSizeRequest(Axis.Y, new SizeRequest(height, height));
    }

    protected internal override void PlaceWidth()
    {
        var columns = FittingColumns();
        var start = StartOf(Axis.X, Extent(Axis.X, Math.Min(columns, ItemList.Count)));
        for (var i = 0; i < ItemList.Count; i++)
            PlaceItem(ItemList[i], Axis.X, start + i % columns * (CellSize.X + Spacing.X), CellSize.X);
    }

    protected internal override void PlaceHeight()
    {
        var columns = FittingColumns();
        var start = StartOf(Axis.Y, Extent(Axis.Y, RowsFor(columns)));
        for (var i = 0; i < ItemList.Count; i++)
            PlaceItem(ItemList[i], Axis.Y, start + i / columns * (CellSize.Y + Spacing.Y), CellSize.Y);
    }

    private int RowsFor(int columns) => (ItemList.Count + columns - 1) / columns;

    private float Extent(Axis axis, int cells) =>
        cells == 0 ? 0 : cells * CellSize.On(axis) + (cells - 1) * Spacing.On(axis);

    private int FittingColumns()
    {
        if (Columns > 0)
            return Columns;
        var step = CellSize.X + Spacing.X;
        if (step <= 0)
            return Math.Max(1, ItemList.Count);
        // A hair more room than there is, so that an exact fit isn't lost to rounding.
        var room = Rect.Size.X - Margins.On(Axis.X) + Spacing.X + 0.001f;
        return Math.Max(1, (int)(room / step));
    }
}
