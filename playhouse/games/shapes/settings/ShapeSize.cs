/*
 * Ties a scale to its id; entries sort by ordinal id, and null comes before any.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

public sealed class ShapeSize : IOwnerId<string>, IComparable<ShapeSize>
{
    public string Id { get; set; } = "";
    public float Scale { get; init; } = 1;

    public int CompareTo(ShapeSize? other) => other == null ? 1 : string.CompareOrdinal(Id, other.Id);
}
