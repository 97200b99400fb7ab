namespace Playhouse.Games.ColoringByTask;

/// <summary>Finds zones that are still to be painted.</summary>
internal interface IFreeColoringZones
{
    List<IColoringZone> ColoringZones { get; }

    /// <param name="id">Id of the object that is tapped.</param>
    IColoringZone? GetColoringZoneByInstanceId(int id);

    /// <summary>The first that shares a number with these.</summary>
    IColoringZone? GetColoringZoneByIdentifier(int[] identifiers);
}
