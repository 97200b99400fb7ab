using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Shows where the chosen paint goes: a zone of its color blinks.</summary>
internal sealed class HintBlink : Component
{
    internal IFreeColoringZones _freeColoringZones = null!;

    /// <summary>How a zone blinks. Only the duration and the loops count.</summary>
    internal SequenceData _sequenceData = null!;

    private readonly Dictionary<int, ColoringZoneBlink> _coloringZoneBlinks = [];
    private int[] _paintZoneIdentifier = [];
    private ColoringZoneBlink? _currentBlinkZone;

    /// <summary>Gets to know the zones of a new picture.</summary>
    public void Setup()
    {
        _coloringZoneBlinks.Clear();
        foreach (var zone in _freeColoringZones.ColoringZones)
            if (zone.ZoneTransform.SceneObject.Get<ColoringZoneBlink>() is { } blink)
                _coloringZoneBlinks.Add(zone.Id, blink);
    }

    public void PaintButtonPressed(int[] identifiers) => _paintZoneIdentifier = identifiers;

    /// <summary>Lets a zone for the chosen paint blink, and stops the one before.</summary>
    public void EnableBlink()
    {
        if (_freeColoringZones.GetColoringZoneByIdentifier(_paintZoneIdentifier) is not { } zone)
            return;
        var blink = _coloringZoneBlinks.GetValueOrDefault(zone.Id);
        if (blink != _currentBlinkZone)
            StopBlink();
        _currentBlinkZone = blink;
        blink?.StartBlink(_sequenceData);
    }

    public void StopBlink()
    {
        if (_currentBlinkZone.Alive() is { } blink)
        {
            if (_freeColoringZones.GetColoringZoneByInstanceId(blink.SceneObject.StableId) != null)
                blink.Stop();
            else
                blink.StopPainted();
        }
        _currentBlinkZone = null;
    }
}
