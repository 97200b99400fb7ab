namespace Stage;

// How scenes write rectangles.
public partial class LayoutRect
{
    /// <summary>All of its parent's rectangle, but for this much on each side.</summary>
    public static LayoutRect Fill(float inset = 0) => Fill(new Margins(inset));

    public static LayoutRect Fill(Margins insets) => new()
    {
        LowerAnchor = Vector2.Zero,
        UpperAnchor = Vector2.One,
        LowerOffset = (insets.Left, insets.Bottom),
        UpperOffset = (-insets.Right, -insets.Top),
    };

    /// <summary>
    /// Held by the same point of its parent and of itself: <c>At(Alignment.TopRight, (-20, -20), (96, 96))</c> stands 20 pixels
    /// inside the upper right corner. Without a size it is as large as its picture.
    /// </summary>
    public static LayoutRect At(Alignment point, Vector2 offset = default, Vector2? size = null)
    {
        var share = point.Share();
        var rect = new LayoutRect { LowerAnchor = share, UpperAnchor = share, Pivot = share, AnchoredPosition = offset };
        if (size is { } stated)
            rect.Size = stated;
        return rect;
    }
}
