namespace Stage;

/// <summary>Overrules what the content of this rectangle wants from the layout; what is null stays as it is.</summary>
public sealed class LayoutLimits : Component
{
    public float? LeastWidth { get; set { field = value; Mark(); } }
    public float? LeastHeight { get; set { field = value; Mark(); } }
    public float? PreferredWidth { get; set { field = value; Mark(); } }
    public float? PreferredHeight { get; set { field = value; Mark(); } }
    public float? FlexibleWidth { get; set { field = value; Mark(); } }
    public float? FlexibleHeight { get; set { field = value; Mark(); } }

    /// <summary>The layout above neither counts nor moves it.</summary>
    public bool StaysOut { get; set { field = value; Mark(); } }

    internal SizeWish Apply(Axis axis, SizeWish wish)
    {
        var (least, preferred, flexible) = axis == Axis.X
            ? (LeastWidth, PreferredWidth, FlexibleWidth)
            : (LeastHeight, PreferredHeight, FlexibleHeight);
        return new SizeWish(least ?? wish.Least, preferred ?? wish.Preferred, flexible ?? wish.Flexible);
    }

    internal override void OnAdded() => Mark();

    internal override void Enter() => Mark();

    internal override void Leave() => Mark();

    private void Mark()
    {
        if (IsAttached)
            SceneObject.Rect.MarkLayout();
    }
}
