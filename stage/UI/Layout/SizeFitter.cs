/*
 * Sizes its rectangle from the request of its content when the layout runner measures it, after
 * any active group there.
 */
namespace Stage;

/// <summary>Gives its own rectangle the size that its content wants.</summary>
public sealed class SizeFitter : Component
{
    public SizeFit Width { get; set { field = value; Mark(); } }

    public SizeFit Height { get; set { field = value; Mark(); } }

    internal override void OnAdded() => Mark();

    internal override void Enter() => Mark();

    internal void Fit(LayoutRect rect, Axis axis)
    {
        var fit = axis == Axis.X ? Width : Height;
        if (fit == SizeFit.Free)
            return;
        var request = rect.SizeRequestOn(axis);
        // Preferred never undercuts Min: 80 and 50 give 80. The change doesn't mark this
        // rectangle, as its layout is already being built.
        rect.SetSize(rect.Size.With(axis, fit == SizeFit.Min ? request.Min : MathF.Max(request.Min, request.Preferred)), LayoutMark.None);
    }

    private void Mark()
    {
        if (IsAttached)
            SceneObject.Rect.InvalidateLayout();
    }
}
