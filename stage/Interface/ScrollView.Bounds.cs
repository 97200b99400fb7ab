namespace Stage;

// Where content and viewport lie, both in the viewport's space.
public partial class ScrollView
{
    /// <summary>It scrolls on this axis, and there is something to scroll.</summary>
    public bool Scrolls(Axis axis) =>
        (axis == Axis.X ? Horizontal : Vertical) && (!HoldsWhatFits || _view.Size.On(axis) < _inside.Size.On(axis));

    private void UpdateBounds()
    {
        var window = Window;
        _view = window.Shape;
        _inside = default;
        if (Content == null)
            return;
        Span<Vector3> corners = stackalloc Vector3[4];
        Content.GetCorners(corners);
        Vector2 min = window.ToLocal(corners[0]), max = min;
        foreach (var corner in corners[1..])
        {
            var at = window.ToLocal(corner);
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        Widen(ref min.X, ref max.X, _view.Width, Content.Pivot.X);
        Widen(ref min.Y, ref max.Y, _view.Height, Content.Pivot.Y);
        _inside = Rect.Between(min, max);
    }

    /// <summary>Content smaller than the viewport counts as large as it, so that it rests at the side of its pivot.</summary>
    private static void Widen(ref float min, ref float max, float size, float pivot)
    {
        var spare = size - (max - min);
        if (spare <= 0)
            return;
        min -= spare * pivot;
        max += spare * (1 - pivot);
    }

    /// <summary>What brings the content back inside once it has moved this way.</summary>
    private Vector2 OffsetAfter(Vector2 way)
    {
        if (Edges == ScrollEdges.Free)
            return Vector2.Zero;
        var offset = Vector2.Zero;
        if (Scrolls(Axis.X))
        {
            if (_view.X < _inside.X + way.X)
                offset.X = _view.X - _inside.X - way.X;
            else if (_view.Right > _inside.Right + way.X)
                offset.X = _view.Right - _inside.Right - way.X;
        }
        if (Scrolls(Axis.Y))
        {
            if (_view.Top > _inside.Top + way.Y)
                offset.Y = _view.Top - _inside.Top - way.Y;
            else if (_view.Y < _inside.Y + way.Y)
                offset.Y = _view.Y - _inside.Y - way.Y;
        }
        return offset;
    }

    private float ShareOn(Axis axis)
    {
        float hidden = _inside.Size.On(axis) - _view.Size.On(axis), before = _view.Min.On(axis) - _inside.Min.On(axis);
        if (hidden <= 0)
            return before > 0 ? 1 : 0;
        return before / hidden;
    }

    private void SetShare(Axis axis, float share)
    {
        if (Content == null)
            return;
        SettleLayout();
        var min = _view.Min.On(axis) - share * (_inside.Size.On(axis) - _view.Size.On(axis));
        var way = min - _inside.Min.On(axis);
        if (MathF.Abs(way) <= PositionTolerance)
            return;
        Content.AnchoredPosition = Content.AnchoredPosition.With(axis, Content.AnchoredPosition.On(axis) + way);
        _velocity = _velocity.With(axis, 0);
        UpdateBounds();
    }

    private void SettleLayout()
    {
        SceneObject.Host.Interface.Layouts.Rebuild();
        UpdateBounds();
    }
}
