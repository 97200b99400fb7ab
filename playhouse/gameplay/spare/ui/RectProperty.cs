namespace Playhouse.Gameplay;

/// <summary>How a rectangle lay in its parent. Its offsets follow from these.</summary>
public readonly record struct RectProperty(Vector2 pivot, Vector2 anchoredPosition, Vector2 anchorMax, Vector2 anchorMin, Vector2 sizeDelta)
{
    public static RectProperty Of(LayoutRect rect) =>
        new(rect.Pivot, rect.AnchoredPosition, rect.UpperAnchor, rect.LowerAnchor, rect.ExtraSize);

    /// <summary>Lays a rectangle like this, at its parent's depth.</summary>
    public void ApplyTo(LayoutRect rect)
    {
        // The depth of a canvas on a camera is its place among the sprites, no part of a layout.
        if (rect.Get<Canvas>()?.Camera == null)
            rect.LocalPosition = rect.LocalPosition.WithZ(0);
        rect.Pivot = pivot;
        rect.UpperAnchor = anchorMax;
        rect.LowerAnchor = anchorMin;
        rect.ExtraSize = sizeDelta;
        rect.AnchoredPosition = anchoredPosition;
    }
}
