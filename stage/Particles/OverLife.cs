namespace Stage;

/// <summary>
/// A number that holds while a particle lives: the same for all, another between two for each, or one that follows a curve
/// from its birth at 0 to its end at 1.
/// </summary>
public readonly record struct OverLife(float From, float To)
{
    /// <summary>When there is one, it counts instead of the two numbers.</summary>
    public Curve? Curve { get; init; }

    /// <summary>Multiplies whatever it says.</summary>
    public float Factor { get; init; } = 1;

    public static implicit operator OverLife(float value) => new(value, value);
    public static implicit operator OverLife((float From, float To) ends) => new(ends.From, ends.To);
    public static implicit operator OverLife(Curve curve) => new(0, 0) { Curve = curve };
}
