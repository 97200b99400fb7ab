using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hands out any of its colors but the last one, for all who share it.</summary>
public sealed class NonRepeatableColorData : Asset, IColorData
{
    internal Color[] _colors = [];

    private Color _lastColor;

    /// <summary>Picks a color. If there is only one, it is that one.</summary>
    public Color GetValue()
    {
        var hasOthers = _colors.AsSpan().ContainsAnyExcept(_lastColor);
        Color color;
        do
            color = Chance.Pick(_colors);
        while (hasOthers && color == _lastColor);
        return _lastColor = color;
    }
}
