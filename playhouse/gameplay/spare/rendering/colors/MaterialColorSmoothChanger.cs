/*
 * Tweens one named color of a material, and remembers the color found at waking for a reset. Both
 * a new target and a reset kill the running tween first.
 */
namespace Playhouse.Gameplay;

/// <summary>Takes a color of a material to another one smoothly.</summary>
public sealed class MaterialColorSmoothChanger : Component, IColorizer, IResettableBehaviour
{
    internal Material _material = null!;
    internal RenderingDurationData _durationData = null!;
    internal string _propertyName = "";

    private Tween? _colorChangeTween;
    /// <summary>
    /// Null until waking, when a reset only stops the tween.
    /// </summary>
    private Color? _initialColor;

    protected override void OnWake() => _initialColor = GetColor();

    public Color GetColor() => _material.GetColor(_propertyName);

    public void SetColor(Color color)
    {
        // Otherwise the old tween would go on writing the same property against the new one.
        _colorChangeTween?.Kill();
        _colorChangeTween = _material.ColorTo(_propertyName, color, _durationData.Duration).BoundTo(this);
    }

    /// <summary>Leaves the color where it is.</summary>
    public void EndColorChanging() => _colorChangeTween?.Kill();

    public void ResetToDefault()
    {
        // A tween left running would overwrite the restored color, which is set at once.
        _colorChangeTween?.Kill();
        if (_initialColor is { } color)
            _material.SetColor(_propertyName, color);
    }
}
