using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

public sealed class ShapeSpeed : IOwnerId<int>, IComparable<ShapeSpeed>
{
    public int Id { get; set; } = int.MinValue;

    /// <summary>The speed in units of the world a second.</summary>
    public float Value { get; set; }

    public int CompareTo(ShapeSpeed? other) => other == null ? 1 : Id.CompareTo(other.Id);
}
