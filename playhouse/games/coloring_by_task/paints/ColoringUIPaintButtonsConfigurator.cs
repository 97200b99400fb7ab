using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Shows each of a picture's paints on a button.</summary>
internal sealed class ColoringUIPaintButtonsConfigurator : Component, IValueSetter<ColoringGameplayData>
{
    /// <summary>The buttons, at least as many as the picture has paints.</summary>
    internal IColoringPaintConfigurable<PaintColorButtonValueType>[] _coloringPaintConfigurables = [];

    public void SetValue(ColoringGameplayData value)
    {
        for (var i = 0; i < value.ColorButtonValueTypes.Count; i++)
            _coloringPaintConfigurables[i].ConfigureColoringObject(value.ColorButtonValueTypes[i]);
    }
}
