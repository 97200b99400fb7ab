namespace Playhouse.Gameplay;

/// <summary>Whole numbers from <see cref="Min"/> to <see cref="Max"/>, both included.</summary>
public record struct RangeI(int Min, int Max) : ICopyable<RangeI>
{
    public RangeI(int min, uint range) : this(min, unchecked(min + (int)range)) { }

    public RangeI(RangeI other) : this(other.Min, other.Max) { }

    public static RangeI Zero => default;

    public void Set(int min, int max)
    {
        Min = min;
        Max = max;
    }

    /// <summary>Swaps the ends when they are the wrong way round, in which nothing is contained.</summary>
    public void Normolize()
    {
        if (Min > Max)
            Set(Max, Min);
    }

    public readonly bool Contains(int value) => Min <= value && value <= Max;

    /// <summary>A random number of the range.</summary>
    public readonly int GetValue() => Chance.Range(Min, Max + 1);

    public RangeI Copy(RangeI value) => this = value;

    public override readonly int GetHashCode() => unchecked(31 * Min + Max);

    public override readonly string ToString() => $"{Min}-{Max}";
}
