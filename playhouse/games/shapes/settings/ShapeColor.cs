/*
 * Ties a color to its id; entries sort by the id's character codes, whatever the culture.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

public sealed class ShapeColor : IOwnerId<string>, IComparable<ShapeColor>
{
    public string Id { get; set; } = "";
    public Color Color { get; init; } = Color.White;

    public int CompareTo(ShapeColor? other) => other == null ? 1 : string.CompareOrdinal(Id, other.Id);
}
