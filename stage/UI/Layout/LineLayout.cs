namespace Stage;

/// <summary>The base of <see cref="RowLayout"/> and <see cref="ColumnLayout"/>, which place items one after the other.</summary>
public abstract class LineLayout : LayoutGroup
{
    /// <summary>Between neighbors; negative lets them overlap.</summary>
    public float Spacing { get; set { field = value; InvalidateLayout(); } }

    /// <summary>
    /// Gives the items widths between their least and preferred ones, and more to flexible ones. Otherwise they keep their own.
    /// </summary>
    public bool SetsWidths { get; set { field = value; InvalidateLayout(); } }

    /// <summary>Gives the items heights, as <see cref="SetsWidths"/> does widths.</summary>
    public bool SetsHeights { get; set { field = value; InvalidateLayout(); } }

    /// <summary>Shares spare width out to all items, also to those that ask for none.</summary>
    public bool SpreadsWidths { get; set { field = value; InvalidateLayout(); } }

    /// <summary>Shares spare height out to all items, also to those that ask for none.</summary>
    public bool SpreadsHeights { get; set { field = value; InvalidateLayout(); } }

    /// <summary>The axis along which the items follow each other.</summary>
    protected abstract Axis Along { get; }

    protected internal override void MeasureWidth() => Measure(Axis.X);

    protected internal override void MeasureHeight() => Measure(Axis.Y);

    protected internal override void PlaceWidth() => PlaceItems(Axis.X);

    protected internal override void PlaceHeight() => PlaceItems(Axis.Y);

    private bool Sets(Axis axis) => axis == Axis.X ? SetsWidths : SetsHeights;

    private SizeRequest SizeRequestOf(LayoutRect item, Axis axis)
    {
        var size = item.Size.On(axis);
        var request = Sets(axis) ? item.SizeRequestOn(axis) : new SizeRequest(size, size);
        return (axis == Axis.X ? SpreadsWidths : SpreadsHeights) ? request with { Flexible = MathF.Max(1, request.Flexible) } : request;
    }

    private void Measure(Axis axis)
    {
        var margin = Margins.On(axis);
        var total = new SizeRequest(margin, margin);
        foreach (var item in ItemList)
        {
            var (least, preferred, flexible) = SizeRequestOf(item, axis);
            total = axis == Along
                ? new SizeRequest(total.Min + least + Spacing, total.Preferred + preferred + Spacing, total.Flexible + flexible)
                : total.Or(new SizeRequest(margin + least, margin + preferred, flexible));
        }
        if (axis == Along && ItemList.Count > 0)
            total = total with { Min = total.Min - Spacing, Preferred = total.Preferred - Spacing };
        SetSizeRequest(axis, total with { Preferred = MathF.Max(total.Min, total.Preferred) });
    }

    private void PlaceItems(Axis axis)
    {
        if (axis == Along)
            PlaceAlong(axis);
        else
            PlaceAcross(axis);
    }

    private void PlaceAcross(Axis axis)
    {
        var room = Rect.Size.On(axis) - Margins.On(axis);
        foreach (var item in ItemList)
        {
            var (least, preferred, flexible) = SizeRequestOf(item, axis);
            var size = Sets(axis) ? Calc.Clamp(room, least, MathF.Max(least, flexible > 0 ? room : preferred)) : preferred;
            PlaceItem(item, axis, StartOf(axis, size), size);
        }
    }

    private void PlaceAlong(Axis axis)
    {
        var size = Rect.Size.On(axis);
        var total = SizeRequestOn(axis);
        var at = total.Flexible == 0 && total.Preferred < size
            ? StartOf(axis, total.Preferred - Margins.On(axis))
            : Margins.Leading(axis);
        var ease = total.Min == total.Preferred ? 0 : Calc.Clamp01((size - total.Min) / (total.Preferred - total.Min));
        var extra = size > total.Preferred && total.Flexible > 0 ? (size - total.Preferred) / total.Flexible : 0;
        foreach (var item in ItemList)
        {
            var (least, preferred, flexible) = SizeRequestOf(item, axis);
            var room = least + (preferred - least) * ease + extra * flexible;
            var own = Sets(axis) ? room : preferred;
            PlaceItem(item, axis, at + (room - own) * LeadingShare(axis), own);
            at += room + Spacing;
        }
    }
}
