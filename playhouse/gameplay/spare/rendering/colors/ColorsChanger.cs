/*
 * Paints its colorizers in the color of one asset, and can give each its own earlier color back.
 * Those colors are stored by index at waking, so the array must keep its order and not shrink
 * afterwards.
 */
namespace Playhouse.Gameplay;

/// <summary>Colors several things at once, all in the same color.</summary>
public sealed class ColorsChanger : Component, IResettableBehaviour
{
    internal IColorizer[] _colorizers = [];
    internal IColorData _colorData = null!;

    private Color[] _initialColors = [];

    protected override void OnWake() => _initialColors = Array.ConvertAll(_colorizers, static c => c.GetColor());

    public void ChangeColor()
    {
        var color = _colorData.GetValue();
        foreach (var colorizer in _colorizers)
            colorizer.SetColor(color);
    }

    public void ResetToDefault()
    {
        // Before waking nothing is stored, and the loop changes nothing.
        for (var i = 0; i < _initialColors.Length; i++)
            _colorizers[i].SetColor(_initialColors[i]);
    }
}
