namespace Stage;

/// <summary>Overrules what the content of this rectangle wants from the layout; what is null stays as it is.</summary>
public sealed class LayoutOverrides : Component
{
    public float? MinWidth { get; set { field = value; Mark(); } }
    public float? MinHeight { get; set { field = value; Mark(); } }
    public float? PreferredWidth { get; set { field = value; Mark(); } }
    public float? PreferredHeight { get; set { field = value; Mark(); } }
    public float? FlexibleWidth { get; set { field = value; Mark(); } }
    public float? FlexibleHeight { get; set { field = value; Mark(); } }

    /// <summary>The layout above neither counts nor moves it.</summary>
    public bool IgnoresLayout { get; set { field = value; Mark(); } }

    internal SizeRequest Apply(Axis axis, SizeRequest request)
    {
        var (least, preferred, flexible) = axis == Axis.X
            ? (MinWidth, PreferredWidth, FlexibleWidth)
            : (MinHeight, PreferredHeight, FlexibleHeight);
        return new SizeRequest(least ?? request.Min, preferred ?? request.Preferred, flexible ?? request.Flexible);
    }

    internal override void OnAdded() => Mark();

    internal override void Enter() => Mark();

    internal override void Leave() => Mark();

    private void Mark()
    {
        if (IsAttached)
            SceneObject.Rect.InvalidateLayout();
    }
}
