using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets the zone on whose object it sits blink in the color that belongs there.</summary>
internal sealed class ColoringZoneBlink : Component
{
    internal IColoringZone _coloringZone = null!;

    /// <summary>Colors so pale that nobody would see them blink on white. Without it there are none.</summary>
    internal ColorRange? _colorRange;

    /// <summary>Color in which zones of a pale color blink instead.</summary>
    internal Color _blinkAlternativeColor;

    /// <summary>How far it goes from the zone's color to white, 0 to 1.</summary>
    internal float _interpolationFactor;

    private readonly List<Tween> _tweens = [];

    /// <summary>Makes the zone blink. Does nothing if it blinks already.</summary>
    public void StartBlink(SequenceData data)
    {
        if (_tweens.Count > 0)
            return;
        foreach (var renderer in _coloringZone.SpriteRenderers)
            _tweens.Add(renderer.ColorTo(GetBlinkColor(), data.Duration).Loops(data.LoopsCount, data.LoopingType).BoundTo(this));
    }

    /// <summary>Ends the blinking of a zone that is still to be painted.</summary>
    public void Stop() => StopIn(Color.White);

    /// <summary>Ends the blinking of a zone that was painted meanwhile.</summary>
    public void StopPainted() => StopIn(_coloringZone.ZoneColor);

    /// <summary>Leaves the zone in the color that it has just now.</summary>
    public void KillTweens()
    {
        _tweens.ForEach(static tween => tween.Kill());
        _tweens.Clear();
    }

    public Color GetBlinkColor() => _colorRange != null && _coloringZone.ZoneColor.IsColorInRange(_colorRange)
        ? _blinkAlternativeColor
        : Color.Lerp(_coloringZone.ZoneColor, Color.White, _interpolationFactor);

    private void StopIn(Color color)
    {
        if (_tweens.Count == 0)
            return;
        KillTweens();
        foreach (var renderer in _coloringZone.SpriteRenderers)
            renderer.Color = color;
    }
}
