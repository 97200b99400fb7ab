namespace Stage;

/// <summary>Tweens for rectangles, groups, sliders and other parts of the interface.</summary>
public static class UiTweens
{
    public static Tween MoveAnchoredTo(this LayoutRect rect, Vector2 end, float seconds) =>
        Tweens.To(rect, static r => r.AnchoredPosition, static (r, v) => r.AnchoredPosition = v, end, seconds);

    public static Tween MoveAnchoredXTo(this LayoutRect rect, float end, float seconds) =>
        Tweens.To(
            rect, static r => r.AnchoredPosition.X, static (r, v) => r.AnchoredPosition = r.AnchoredPosition with { X = v }, end, seconds);

    public static Tween MoveAnchoredYTo(this LayoutRect rect, float end, float seconds) =>
        Tweens.To(
            rect, static r => r.AnchoredPosition.Y, static (r, v) => r.AnchoredPosition = r.AnchoredPosition with { Y = v }, end, seconds);

    /// <summary>Hops to a place between its anchors.</summary>
    /// <param name="height">Of each hop, above the straight way.</param>
    /// <param name="count">Of hops.</param>
    public static Tween JumpAnchoredTo(this LayoutRect rect, Vector2 end, float height, int count, float seconds) =>
        new JumpTween<LayoutRect>(
            rect, static r => r.AnchoredPosition, static (r, v) => r.AnchoredPosition = v, end, height, count, seconds);

    public static Tween SizeTo(this LayoutRect rect, Vector2 end, float seconds) =>
        Tweens.To(rect, static r => r.Size, static (r, v) => r.Size = v, end, seconds);

    public static Tween FadeTo(this UiGroup group, float alpha, float seconds) =>
        Tweens.To(group, static g => g.Alpha, static (g, v) => g.Alpha = v, alpha, seconds);

    public static Tween ValueTo(this Slider slider, float end, float seconds) =>
        Tweens.To(slider, static s => s.Value, static (s, v) => s.Value = v, end, seconds);

    public static Tween SpacingTo(this LineLayout layout, float end, float seconds) =>
        Tweens.To(layout, static l => l.Spacing, static (l, v) => l.Spacing = v, end, seconds);
}
