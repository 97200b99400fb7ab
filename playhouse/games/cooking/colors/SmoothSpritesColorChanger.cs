using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Colors pictures softly. Its color is the one that they are about to have.</summary>
public sealed class SmoothSpritesColorChanger : Component, IColorizer
{
    internal SpriteRenderer[] _sprite = [];

    /// <summary>Seconds in which the color changes.</summary>
    internal float _duration = 1;

    private Color _currentColor = Color.White;
    private Sequence? _sequence;

    public Color GetColor() => _currentColor;

    public void SetColor(Color color)
    {
        _currentColor = color;
        _sequence?.Kill();
        _sequence = new Sequence().BoundTo(this);
        foreach (var sprite in _sprite)
            _sequence.Join(sprite.ColorTo(color, _duration));
    }
}
