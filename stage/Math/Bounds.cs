namespace Stage;

/// <summary>An upright box in space.</summary>
public struct Bounds(Vector3 center, Vector3 size) : IEquatable<Bounds>
{
    public Vector3 Center = center;
    public Vector3 Size = size;

    public readonly Vector3 Extents => Size / 2;
    public readonly Vector3 Min => Center - Size / 2;
    public readonly Vector3 Max => Center + Size / 2;

    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    /// <summary>The smallest box that holds all of these, of which there must be one at least.</summary>
    public static Bounds Around(IEnumerable<Bounds> boxes) => boxes.Aggregate(static (all, next) => all.With(next));

    public readonly bool Contains(Vector3 point) =>
        MathF.Abs(point.X - Center.X) <= Size.X / 2 &&
        MathF.Abs(point.Y - Center.Y) <= Size.Y / 2 &&
        MathF.Abs(point.Z - Center.Z) <= Size.Z / 2;

    /// <summary>Whether it holds the point, seen from the front.</summary>
    public readonly bool Covers(Vector2 point) => Contains(new Vector3(point.X, point.Y, Center.Z));

    /// <summary>The smallest box that holds this one and the point.</summary>
    public readonly Bounds With(Vector3 point) => Between(Vector3.Min(Min, point), Vector3.Max(Max, point));

    /// <summary>The smallest box that holds both.</summary>
    public readonly Bounds With(Bounds other) => Between(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    public readonly bool Equals(Bounds other) => Center == other.Center && Size == other.Size;
    public override readonly bool Equals(object? obj) => obj is Bounds other && Equals(other);
    public override readonly int GetHashCode() => HashCode.Combine(Center, Size);
    public static bool operator ==(Bounds a, Bounds b) => a.Equals(b);
    public static bool operator !=(Bounds a, Bounds b) => !a.Equals(b);
    public override readonly string ToString() => $"{Center} +- {Extents}";
}
