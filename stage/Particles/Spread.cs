namespace Stage;

/// <summary>A number, or a random one between two: <c>2</c> or <c>(1, 3)</c>.</summary>
public readonly record struct Spread(float From, float To)
{
    public static implicit operator Spread(float value) => new(value, value);
    public static implicit operator Spread((float From, float To) ends) => new(ends.From, ends.To);

    internal float Pick() => From == To ? From : Chance.Range(From, To);
}
