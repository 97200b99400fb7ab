using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hands out any of its colours but the last one, for all who share it.</summary>
public sealed class NonRepeatableColorData : Asset, IColorData
{
    internal Color[] _colors = [];

    private Color _lastColor;

    /// <summary>With a single colour, that one.</summary>
    public Color GetValue()
    {
        var others = Array.FindAll(_colors, color => color != _lastColor);
        return _lastColor = Chance.Pick(others.Length > 0 ? others : _colors);
    }
}
