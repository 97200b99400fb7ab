namespace Playhouse.Games.ColoringByTask;

/// <summary>Takes each zone off the picture's list once it is painted.</summary>
internal sealed class FreeColoringZonesHolder : Component, IFreeColoringZones
{
    private IColoringZonesContainer? _coloringZonesContainer;
    private int _lastPressedButton;

    public List<IColoringZone> ColoringZones => _coloringZonesContainer?.ColoringZones ?? [];

    public void Setup(IColoringZonesContainer container) => _coloringZonesContainer = container;

    /// <param name="id">Id of the object that is tapped.</param>
    public void ZonePressed(int id) => _lastPressedButton = id;

    /// <summary>Takes the zone that was pressed last out of the free ones.</summary>
    public void ZonePainted()
    {
        if (GetColoringZoneByInstanceId(_lastPressedButton) is { } zone)
            ColoringZones.Remove(zone);
    }

    public IColoringZone? GetColoringZoneByInstanceId(int id) =>
        ColoringZones.Find(zone => zone.Id == id);

    public IColoringZone? GetColoringZoneByIdentifier(int[] identifiers) =>
        ColoringZones.Find(zone => zone.ZoneIdentifier.Compare(identifiers));
}
