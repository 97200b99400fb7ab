namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a row go by without end: what has left the screen on one side comes in again on the other.</summary>
internal sealed class InfiniteScroll : Component
{
    /// <summary>How far from this object things may go, in units.</summary>
    internal float outOfBoundsThreshold;

    private ScrollableItem? _scrollableItem;
    private float _lastScrollDelta;

    public void SetScrollableItem(ScrollableItem item)
    {
        _scrollableItem = item;
        item.Initialize();
    }

    /// <summary>Brings at most one thing round.</summary>
    /// <param name="share">How far the view is scrolled; its x rises as the row moves to the left.</param>
    public void OnViewScroll(Vector2 share)
    {
        var isPositive = share.X < _lastScrollDelta;
        _lastScrollDelta = share.X;
        if (_scrollableItem is not { Children: [var first, .., var last] } row)
            return;
        var (leaving, end) = isPositive ? (last, first) : (first, last);
        if (!ReachedThreshold(leaving, isPositive))
            return;
        leaving.Position = end.Position + Vector3.Right * (isPositive ? -row.ItemSpacing : row.ItemSpacing);
        row.SetItemIndex(firstToLast: !isPositive);
    }

    /// <param name="item">A thing of the row.</param>
    /// <param name="positive">True asks about the right side.</param>
    public bool ReachedThreshold(Transform item, bool positive)
    {
        var spacing = _scrollableItem!.ItemSpacing;
        return positive
            ? item.Position.X - spacing > Transform.Position.X + outOfBoundsThreshold
            : item.Position.X + spacing < Transform.Position.X - outOfBoundsThreshold;
    }
}
