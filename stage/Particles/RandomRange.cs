namespace Stage;

/// <summary>A number, or a random one between two: <c>2</c> or <c>(1, 3)</c>.</summary>
public readonly record struct RandomRange(float From, float To)
{
    public static implicit operator RandomRange(float value) => new(value, value);
    public static implicit operator RandomRange((float From, float To) ends) => new(ends.From, ends.To);

    internal float Pick() => From == To ? From : Chance.Range(From, To);
}
