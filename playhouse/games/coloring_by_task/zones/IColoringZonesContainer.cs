namespace Playhouse.Games.ColoringByTask;

/// <summary>The zones of a picture. Those that are painted leave the list.</summary>
internal interface IColoringZonesContainer
{
    List<IColoringZone> ColoringZones { get; }
}
