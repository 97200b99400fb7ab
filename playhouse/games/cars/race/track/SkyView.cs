namespace Playhouse.Games.Cars;

/// <summary>Lets a sky of two colours turn into another one, and puts the first one back when it goes.</summary>
public sealed class SkyView : Component
{
    internal SpriteRenderer sprite = null!;

    private static readonly NameId _bottomColor = "_Color";
    private static readonly NameId _topColor = "_Color2";

    private Material? _material;
    private (Color Bottom, Color Top) _first;
    private Tween? _transition;

    protected override void OnStart()
    {
        _material = sprite.OwnMaterial;
        _first = (_material.GetColor(_bottomColor), _material.GetColor(_topColor));
    }

    /// <param name="time">Half of the seconds that it takes.</param>
    public void ColorTo(Color toTopColor, Color toBottomColor, float time)
    {
        _transition?.Kill();
        if (_material is not { } sky)
            return;
        var (bottom, top) = (sky.GetColor(_bottomColor), sky.GetColor(_topColor));
        _transition = Tweens.Between(0, 1, time * 2, share =>
        {
            sky.SetColor(_topColor, Color.Lerp(top, toTopColor, share));
            sky.SetColor(_bottomColor, Color.Lerp(bottom, toBottomColor, share));
        }).BoundTo(this);
    }

    protected override void OnDestroy()
    {
        _material?.SetColor(_bottomColor, _first.Bottom);
        _material?.SetColor(_topColor, _first.Top);
    }
}
