namespace Playhouse.Games.MagicSchool;

/// <summary>Where a drawn part of a path starts or ends.</summary>
/// <param name="Value">A time on the path; with the line's own width it may lie beyond 0 and 1.</param>
/// <param name="Type">1 where the part starts, -1 where it ends.</param>
public readonly record struct LinePoint(float Value, int Type) : IComparable<LinePoint>
{
    private const float Nearness = 1e-6f;

    /// <summary>In the same place, starts come before ends.</summary>
    public int CompareTo(LinePoint other) =>
        MathF.Abs(Value - other.Value) <= Nearness ? other.Type.CompareTo(Type) : Value.CompareTo(other.Value);
}
