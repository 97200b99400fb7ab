namespace Playhouse.Games.ColoringByTask;

/// <summary>Leads the hand to a zone for the chosen paint.</summary>
internal sealed class FingerGameplayPositionSetter : Component
{
    /// <summary>What the hand points at.</summary>
    internal Transform _finger = null!;
    internal IFreeColoringZones _freeColoringZones = null!;

    /// <summary>Offset of the hand from the zone's value.</summary>
    internal Vector3 _offset;

    private int[] _targetZoneIdentifier = [];

    public void PaintButtonPressed(int[] identifiers) => _targetZoneIdentifier = identifiers;

    /// <summary>Moves the hand to a zone for the chosen paint. Without one the hand stays where it is.</summary>
    public void SetFingerPosition()
    {
        if (_freeColoringZones.GetColoringZoneByIdentifier(_targetZoneIdentifier) is { } zone)
            _finger.Position = (zone.ZoneExerciseTransform.Position + _offset) with { Z = 0 };
    }
}
