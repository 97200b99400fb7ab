namespace Playhouse.Gameplay;

/// <summary>A row or a column whose children glide to their places. It gives them their sizes too, and those at once.</summary>
public abstract class AnimatedHorizontalOrVerticalLayoutGroup : LineLayout
{
    /// <summary>Seconds of a glide.</summary>
    internal float time = 0.25f;

    internal bool animate = true;

    protected AnimatedHorizontalOrVerticalLayoutGroup() => SetsWidths = SetsHeights = SpreadsWidths = SpreadsHeights = true;

    public bool childForceExpandWidth
    {
        get => SpreadsWidths;
        set
        {
            if (SpreadsWidths != value)
                SpreadsWidths = value;
        }
    }

    public bool childForceExpandHeight
    {
        get => SpreadsHeights;
        set
        {
            if (SpreadsHeights != value)
                SpreadsHeights = value;
        }
    }

    public float spacing
    {
        get => Spacing;
        set
        {
            if (Spacing != value)
                Spacing = value;
        }
    }

    protected sealed override void PlaceItem(LayoutRect item, Axis axis, float inset, float size) =>
        SetChildAlongAxisAnimated(item, axis, inset, size);

    /// <param name="pos">From the left or upper edge.</param>
    protected virtual void SetChildAlongAxisAnimated(LayoutRect child, Axis axis, float pos, float size)
    {
        var before = child.AnchoredPosition;
        base.PlaceItem(child, axis, pos, size);
        var place = child.AnchoredPosition;
        if (animate)
            child.AnchoredPosition = before;
        // A jump is a move too, so that it ends a glide that would take the child back to an earlier place.
        var move = TweenUI.Move(child, animate ? time : 0).Anchored;
        (axis == Axis.X ? move.ToX(place.X) : move.ToY(place.Y)).Start();
    }
}
