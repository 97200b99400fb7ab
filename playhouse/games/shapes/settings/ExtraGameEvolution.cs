namespace Playhouse.Games.Shapes;

/// <summary>How the endless game begins, and how it grows.</summary>
public sealed class ExtraGameEvolution : AssetSortedList<int, ExtraGameStep>
{
    /// <summary>The speed of the first shapes, in units of the world a second.</summary>
    public float StartSpeed { get; init; } = 3;

    public int StartFormCount { get; init; } = 2;
    public int StartColorCount { get; init; } = 2;

    /// <summary>Seconds from one of the first shapes to the next.</summary>
    public float StartSpawnPeriod { get; init; } = 2;

    public int StartHolesCount { get; init; } = 2;
}
