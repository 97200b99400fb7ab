namespace Playhouse.Gameplay;

/// <summary>Takes another colorizer to a new color smoothly.</summary>
public sealed class SmoothColorChanger : Component, IColorizer, IResettableBehaviour
{
    internal IColorizer _colorSetter = null!;

    /// <summary>Seconds.</summary>
    internal float _duration;

    private Tween? _colorChangeTween;

    public Color GetColor() => _colorSetter.GetColor();

    public void SetColor(Color color)
    {
        _colorChangeTween?.Kill();
        _colorChangeTween = Tweens.To(_colorSetter, static c => c.GetColor(), static (c, v) => c.SetColor(v), color, _duration)
            .BoundTo(this);
    }

    /// <summary>Leaves the color where it is.</summary>
    public void ResetToDefault() => _colorChangeTween?.Kill();
}
