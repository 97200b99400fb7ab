using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>What grows once so many shapes have come.</summary>
public sealed class ExtraGameStep : IOwnerId<int>, IComparable<ExtraGameStep>
{
    /// <summary>The number of shapes.</summary>
    public int Id { get; set; }

    public float SpeedDelta { get; init; }
    public int FormCountDelta { get; init; }
    public int ColorCountDelta { get; init; }
    public float SpawnPeriodDelta { get; init; }
    public int HoleCountDelta { get; init; }

    public int CompareTo(ExtraGameStep? other) => other == null ? 1 : Id.CompareTo(other.Id);
}
