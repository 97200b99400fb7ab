namespace Playhouse.Games.ColoringByTask;

/// <summary>Closes a paint pot when the last zone of its color is painted.</summary>
internal sealed class PaintZoneDeactivation : Component
{
    /// <summary>The pots of the present picture.</summary>
    internal List<DeactivationVisualization> _buttonVisualizations = [];

    /// <summary>Raised when a pot was closed.</summary>
    internal readonly SceneEvent _disableButton = new();

    private readonly Dictionary<int, int> _unpaintedZoneCounts = [];
    private IColoringZonesContainer? _coloringZonesContainer;
    private int[] _lastPressedZone = [];

    public void Setup(IColoringZonesContainer container)
    {
        _coloringZonesContainer = container;
        _lastPressedZone = [];
        _unpaintedZoneCounts.Clear();
        foreach (var zone in container.ColoringZones)
            if (zone.ZoneIdentifier.SelectedIdentifiers is [var paint, ..])
                _unpaintedZoneCounts[paint] = _unpaintedZoneCounts.GetValueOrDefault(paint) + 1;
    }

    /// <summary>Notes which zone is tapped.</summary>
    public void ZonePainted(int id)
    {
        if (_coloringZonesContainer?.ColoringZones.Find(zone => zone.Id == id) is { } zone)
            _lastPressedZone = zone.ZoneIdentifier.SelectedIdentifiers;
    }

    /// <summary>Counts the zone that was tapped as painted.</summary>
    public void ZonePainted()
    {
        if (_lastPressedZone is not [var paint, ..] || !_unpaintedZoneCounts.ContainsKey(paint) || --_unpaintedZoneCounts[paint] != 0)
            return;
        if (_buttonVisualizations.Find(pot => pot.Identifier.Compare(_lastPressedZone)) is not { } usedUp)
            return;
        usedUp.ToggleButton(false);
        _disableButton.Raise();
    }
}
