namespace Playhouse.Games.Vehicles;

/// <summary>Lets a sky of two colors turn into another one, and puts the first one back when it goes.</summary>
public sealed class SkyView : Component
{
    /// <summary>Its material has the shader "Gradient".</summary>
    internal SpriteRenderer sprite = null!;

    private static readonly NameId _bottomColor = "_Color";
    private static readonly NameId _topColor = "_Color2";

    private (Color Bottom, Color Top) _first;
    private Tween? _transition;

    protected override void OnStart() => _first = ColorsOf(sprite.OwnMaterial);

    protected override void OnDestroy() => SetColors(sprite.OwnMaterial, _first.Top, _first.Bottom);

    /// <param name="time">Half of the seconds that it takes.</param>
    public void ColorTo(Color toTopColor, Color toBottomColor, float time)
    {
        _transition?.Kill();
        var sky = sprite.OwnMaterial;
        var (bottom, top) = ColorsOf(sky);
        _transition = Tweens.Between(0, 1, time * 2, share =>
            SetColors(sky, Color.Lerp(top, toTopColor, share), Color.Lerp(bottom, toBottomColor, share))).BoundTo(this);
    }

    internal static (Color Bottom, Color Top) ColorsOf(Material sky) => (sky.GetColor(_bottomColor), sky.GetColor(_topColor));

    /// <param name="sky">One with the shader "Gradient".</param>
    internal static void SetColors(Material sky, Color top, Color bottom)
    {
        sky.SetColor(_topColor, top);
        sky.SetColor(_bottomColor, bottom);
    }
}
