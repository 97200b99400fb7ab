namespace Stage;

/// <summary>Colours and fades what is seen, and zooms the camera.</summary>
public static class PictureTweens
{
    public static Tween ColorTo(this SpriteRenderer sprite, Color end, float seconds) =>
        Tweens.To(sprite, static s => s.Color, static (s, v) => s.Color = v, end, seconds);

    /// <summary>Moves only the alpha.</summary>
    public static Tween FadeTo(this SpriteRenderer sprite, float alpha, float seconds) =>
        Tweens.To(sprite, static s => s.Color.A, static (s, v) => s.Color = s.Color.WithAlpha(v), alpha, seconds);

    /// <summary>Everything that the figure shows and wears, as one.</summary>
    public static Tween FadeTo(this Figure figure, float alpha, float seconds) =>
        Tweens.To(figure, static f => f.Alpha, static (f, v) => f.Alpha = v, alpha, seconds);

    public static Tween ColorTo(this InterfaceElement element, Color end, float seconds) =>
        Tweens.To(element, static e => e.Color, static (e, v) => e.Color = v, end, seconds);

    /// <summary>Moves only the alpha.</summary>
    public static Tween FadeTo(this InterfaceElement element, float alpha, float seconds) =>
        Tweens.To(element, static e => e.Color.A, static (e, v) => e.Color = e.Color.WithAlpha(v), alpha, seconds);

    /// <summary>Moves <see cref="Camera.Size"/>: a smaller one comes closer.</summary>
    public static Tween SizeTo(this Camera camera, float end, float seconds) =>
        Tweens.To(camera, static c => c.Size, static (c, v) => c.Size = v, end, seconds);
}
