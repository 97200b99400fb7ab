namespace Playhouse.Games.Cars;

/// <summary>Which twin of a scene suits this device.</summary>
public static class QualitySetter
{
    private const int LittleMemoryMiB = 512;

    public static string Quality => ThisDevice.MemoryMiB > LittleMemoryMiB ? "HD" : "SD";
}
