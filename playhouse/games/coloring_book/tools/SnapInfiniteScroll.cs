namespace Playhouse.Games.ColoringBook;

/// <summary>Brings the items that leave one end of a scroll view to the other. They must be longer than the view by one.</summary>
internal sealed class SnapInfiniteScroll : Component
{
    /// <summary>The items are those of the content's <see cref="ArrangementObjects"/>, not all of its children.</summary>
    internal bool isPaintingMode;

    /// <summary>Pixels beyond half of the row at which an item changes ends, so that it doesn't go to and fro there.</summary>
    private const float Threshold = 100;

    private readonly List<LayoutRect> _items = [];
    private ScrollView _view = null!;
    private LayoutRect _content = null!;
    private bool _hasMeasured;
    private Vector2 _offset;

    public void Init()
    {
        if (Get<ScrollView>() is not { Content: { } content } view)
        {
            Log.Error($"\"{SceneObject.Path}\" has nothing to scroll: add a ScrollView with a content to it");
            return;
        }
        (_view, _content) = (view, content);
        view.Moved.Remove(OnScroll);
        view.Moved.Add(OnScroll);
        view.Edges = ScrollEdges.Free;
        if (view is { Horizontal: true, Vertical: true })
            Log.Error($"\"{SceneObject.Path}\" can't go round in both directions: switch one of them off");

        _items.Clear();
        _items.AddRange(isPaintingMode ? content.SceneObject.Get<ArrangementObjects>()!.childs : content.Children.OfType<LayoutRect>());
    }

    private void OnScroll(Vector2 share)
    {
        if (_items.Count < 2)
            return;
        if (!_hasMeasured)
            Measure();
        foreach (var item in _items)
        {
            if (_view.Horizontal)
                GoRound(item, Axis.X);
            if (_view.Vertical)
                GoRound(item, Axis.Y);
        }
    }

    private void Measure()
    {
        _hasMeasured = true;
        var (first, second) = (_items[0].AnchoredPosition, _items[1].AnchoredPosition);
        _offset = (second.X - first.X, first.Y - second.Y);
        // From now on the items keep their places by themselves.
        _content.SceneObject.Get<LayoutGroup>()?.Enabled = false;
        _content.SceneObject.Get<SizeFitter>()?.Enabled = false;
    }

    private void GoRound(LayoutRect item, Axis axis)
    {
        var round = _offset.On(axis) * _items.Count;
        if (round <= 0)
            return;
        var at = ((Vector2)_view.Transform.ToLocal(item.Position)).On(axis);
        // After a long leap it may be more than one round away.
        for (; at > round / 2 + Threshold; at -= round)
        {
            MoveBy(item, axis, -round);
            _content.Children[_items.Count - 1].MoveToBack();
        }
        for (; at < -round / 2; at += round)
        {
            MoveBy(item, axis, round);
            _content.Children[0].MoveToFront();
        }
    }

    private static void MoveBy(LayoutRect item, Axis axis, float way) =>
        item.AnchoredPosition = item.AnchoredPosition.With(axis, item.AnchoredPosition.On(axis) + way);
}
