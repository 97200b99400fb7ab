/*
 * Blends the two colours of a sky material from what they are now to given ones. OnStart remembers
 * the first colours, and OnDestroy kills a running blend before it puts them back, so that the
 * tween can't write over them.
 */
namespace Playhouse.Games.Planes;

/// <summary>A sky that can change into other colours.</summary>
public sealed class SkyView : Component
{
    internal SpriteRenderer sprite = null!;

    private static readonly NameId _bottom = "_Color";
    private static readonly NameId _top = "_Color2";

    private Color startColor1;
    private Color startColor2;
    private Tween? _colorTween;

    protected override void OnStart()
    {
        if (sprite.Material is { } sky)
            (startColor1, startColor2) = (sky.GetColor(_bottom), sky.GetColor(_top));
    }

    protected override void OnDestroy()
    {
        _colorTween?.Kill();
        if (sprite.Material is { } sky)
            Show(sky, startColor1, startColor2);
    }

    /// <param name="time">Half of the seconds that it takes.</param>
    public void ColorTo(Color toTopColor, Color toBottomColor, float time)
    {
        _colorTween?.Kill();
        if (sprite.Material is not { } sky)
            return;
        // Read from the material and not from the start colours, so that a blend cut short goes on
        // from the colours it had reached.
        var (bottom, top) = (sky.GetColor(_bottom), sky.GetColor(_top));
        _colorTween = Tweens.To(sky, static _ => 0f, (sky, share) =>
            Show(sky, Color.Lerp(bottom, toBottomColor, share), Color.Lerp(top, toTopColor, share)), 1, time * 2);
    }

    private static void Show(Material sky, Color bottom, Color top)
    {
        sky.SetColor(_bottom, bottom);
        sky.SetColor(_top, top);
    }
}
