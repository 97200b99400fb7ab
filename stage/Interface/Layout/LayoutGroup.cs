namespace Stage;

/// <summary>
/// Arranges the rectangles directly below its own. A layout takes four passes: all widths are measured from the innermost
/// group outwards, then placed from the outermost inwards, then the heights likewise. Switched off, it leaves everything where it is.
/// </summary>
public abstract class LayoutGroup : Component, ISizedContent
{
    private readonly List<LayoutRect> _items = [];
    private SizeWish _width;
    private SizeWish _height;

    /// <summary>Kept free around the content.</summary>
    public Margins Margins { get; set { field = value; MarkLayout(); } }

    /// <summary>Where the content stands when there is room left.</summary>
    public Alignment Alignment { get; set { field = value; MarkLayout(); } }

    protected LayoutRect Rect => SceneObject.Rect;

    /// <summary>What is to be arranged, in order: the active rectangles that don't stay out.</summary>
    internal List<LayoutRect> ItemList => _items;

    public SizeWish WishOn(Axis axis) => axis == Axis.X ? _width : _height;

    /// <summary>Asks for a new layout before the next picture.</summary>
    public void MarkLayout()
    {
        if (IsAttached)
            Rect.MarkLayout();
    }

    protected internal abstract void MeasureWidth();

    protected internal abstract void MeasureHeight();

    protected internal abstract void PlaceWidth();

    protected internal abstract void PlaceHeight();

    /// <summary>The result of measuring, margins included.</summary>
    protected void SetWish(Axis axis, SizeWish wish)
    {
        if (axis == Axis.X)
            _width = wish;
        else
            _height = wish;
    }

    /// <summary>How far from the left or upper edge content of this size begins.</summary>
    protected float StartOf(Axis axis, float contentSize)
    {
        var spare = Rect.Size.On(axis) - Margins.On(axis) - contentSize;
        return Margins.Leading(axis) + spare * LeadingShare(axis);
    }

    /// <summary>0 for content that stands left or at the top, 1 for right or the bottom.</summary>
    protected float LeadingShare(Axis axis) =>
        axis == Axis.X ? Alignment.Share().X : 1 - Alignment.Share().Y;

    /// <summary>Puts an item this far from the left or upper edge.</summary>
    protected virtual void PlaceItem(LayoutRect item, Axis axis, float inset, float size) =>
        item.PlaceFrom(axis == Axis.X ? RectEdge.Left : RectEdge.Top, inset, size, LayoutMark.None);

    internal void CollectItems()
    {
        _items.Clear();
        foreach (var child in Transform.ChildList)
            if (child is LayoutRect { SceneObject.Active: true, StaysOut: false } rect)
                _items.Add(rect);
    }

    internal override void OnAdded()
    {
        Rect.Group = this;
        MarkLayout();
    }

    internal override void Enter() => MarkLayout();
}
