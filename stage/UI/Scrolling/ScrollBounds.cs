namespace Stage;

/// <summary>A viewport and the content that is seen through it, both in the viewport's space.</summary>
internal readonly record struct ScrollBounds(Rect View, Rect Content)
{
    /// <summary>Content smaller than the viewport counts as large as it, so that it rests at the side of its pivot.</summary>
    public static ScrollBounds Of(LayoutRect viewport, LayoutRect content)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        content.GetCorners(corners);
        Vector2 min = viewport.ToLocal(corners[0]), max = min;
        foreach (var corner in corners[1..])
        {
            var at = viewport.ToLocal(corner);
            (min, max) = (Vector2.Min(min, at), Vector2.Max(max, at));
        }
        var view = viewport.Shape;
        var spare = Vector2.Max(Vector2.Zero, view.Size - (max - min));
        min -= Vector2.Scale(spare, content.Pivot);
        max += Vector2.Scale(spare, Vector2.One - content.Pivot);
        return new ScrollBounds(view, Rect.Between(min, max));
    }

    /// <summary>How much of the content is out of view.</summary>
    public float HiddenOn(Axis axis) => Content.Size.On(axis) - View.Size.On(axis);

    /// <summary>See <see cref="ScrollView.Share"/>.</summary>
    public Vector2 Share => new(ShareOn(Axis.X), ShareOn(Axis.Y));

    /// <summary>How far the content is from where it would show this share.</summary>
    public float WayToShare(Axis axis, float share) => (View.Min - Content.Min).On(axis) - share * HiddenOn(axis);

    /// <summary>What brings the content back inside once it has moved this far.</summary>
    public float WayBack(Axis axis, float moved)
    {
        var fromStart = (View.Min - Content.Min).On(axis) - moved;
        return fromStart < 0 ? fromStart : MathF.Max(0, (View.Max - Content.Max).On(axis) - moved);
    }

    private float ShareOn(Axis axis)
    {
        float hidden = HiddenOn(axis), before = (View.Min - Content.Min).On(axis);
        if (hidden <= 0)
            return before > 0 ? 1 : 0;
        return before / hidden;
    }
}
