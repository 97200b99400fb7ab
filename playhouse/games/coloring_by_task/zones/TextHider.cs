namespace Playhouse.Games.ColoringByTask;

/// <summary>Fades the value on a zone that is painted.</summary>
internal sealed class TextHider : Component
{
    /// <summary>Seconds for the fade.</summary>
    internal float _duration = 1;

    private IColoringZonesContainer? _coloringZonesContainer;
    private int _currentZoneId;

    public void SetColoringZone(IColoringZonesContainer container) => _coloringZonesContainer = container;

    /// <summary>Notes which zone is tapped.</summary>
    public void SetColoringZone(int id) => _currentZoneId = id;

    /// <summary>Fades the value of the zone that was tapped, since it was the right one.</summary>
    public void ZonePainted() =>
        _coloringZonesContainer?.ColoringZones.Find(zone => zone.Id == _currentZoneId)
            ?.ZoneExerciseText.FadeTo(0, _duration).BoundTo(this);
}
