namespace Playhouse.Games.MagicSchool;

/// <summary>Where a drawn part of a path starts or ends.</summary>
public sealed class LinePoint : IComparable<LinePoint>
{
    private const float Nearness = 1e-6f;

    /// <summary>A time on the path; the line's own width may reach beyond 0 and 1.</summary>
    public float Value { get; set; }

    /// <summary>1 where the part starts, -1 where it ends.</summary>
    public int Type { get; set; }

    /// <summary>In the same place, starts come before ends.</summary>
    public int CompareTo(LinePoint? other)
    {
        if (other == null)
            return 1;
        return MathF.Abs(Value - other.Value) <= Nearness ? other.Type.CompareTo(Type) : Value.CompareTo(other.Value);
    }
}
