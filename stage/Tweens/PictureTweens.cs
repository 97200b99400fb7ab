namespace Stage;

/// <summary>Colors and fades what is seen, and zooms the camera.</summary>
public static class PictureTweens
{
    public static Tween ColorTo(this Renderer renderer, Color end, float seconds) =>
        Tweens.To(renderer, static r => r.Color, static (r, v) => r.Color = v, end, seconds);

    /// <summary>Moves only the alpha.</summary>
    public static Tween FadeTo(this Renderer renderer, float alpha, float seconds) =>
        Tweens.To(renderer, static r => r.Color.A, static (r, v) => r.Color = r.Color.WithAlpha(v), alpha, seconds);

    /// <summary>Everything that the figure shows and wears, as one.</summary>
    public static Tween FadeTo(this Figure figure, float alpha, float seconds) =>
        Tweens.To(figure, static f => f.Alpha, static (f, v) => f.Alpha = v, alpha, seconds);

    public static Tween WidthTo(this Stroke stroke, float end, float seconds) =>
        Tweens.To(stroke, static s => s.Width, static (s, v) => s.Width = v, end, seconds);

    /// <summary>Moves <see cref="Camera.Size"/>: a smaller one comes closer.</summary>
    public static Tween SizeTo(this Camera camera, float end, float seconds) =>
        Tweens.To(camera, static c => c.Size, static (c, v) => c.Size = v, end, seconds);

    /// <summary>Moves <see cref="Camera.FieldOfView"/>: a smaller one comes closer.</summary>
    public static Tween FieldOfViewTo(this Camera camera, float end, float seconds) =>
        Tweens.To(camera, static c => c.FieldOfView, static (c, v) => c.FieldOfView = v, end, seconds);
}
