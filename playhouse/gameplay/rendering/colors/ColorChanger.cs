/*
 * Writes a color from its data through its colorizer, and puts back the one read on waking.
 */
namespace Playhouse.Gameplay;

/// <summary>Colors one thing at once.</summary>
public sealed class ColorChanger : Component, IResettableBehaviour
{
    internal IColorizer _colorizer = null!;
    internal IColorData _colorData = null!;

    private Color? _initialColor;

    protected override void OnWake() => _initialColor = _colorizer.GetColor();

    public void ChangeColor() => _colorizer.SetColor(_colorData.GetValue());

    public void ResetToDefault()
    {
        // Null until it has woken: a reset before then changes nothing.
        if (_initialColor is { } color)
            _colorizer.SetColor(color);
    }
}
