namespace Stage;

/// <summary>One color, or a random one: between two, of a gradient, or between two gradients.</summary>
public readonly record struct RandomColor(Color From, Color To)
{
    /// <summary>When there is one, it counts instead of the two colors.</summary>
    public Gradient? FromGradient { get; init; }

    public Gradient? ToGradient { get; init; }

    /// <summary>It was made of one color; a range whose ends are alike is still a range.</summary>
    public bool IsSingle { get; private init; }

    public static implicit operator RandomColor(Color color) => new(color, color) { IsSingle = true };
    public static implicit operator RandomColor((Color From, Color To) ends) => new(ends.From, ends.To);
    public static implicit operator RandomColor(Gradient gradient) => (gradient, gradient);
    public static implicit operator RandomColor((Gradient From, Gradient To) ends) =>
        new(Color.White, Color.White) { FromGradient = ends.From, ToGradient = ends.To };

    internal Color Pick()
    {
        if (FromGradient == null)
            return From == To ? From : Color.Lerp(From, To, Chance.Share());
        var place = Chance.Share();
        var color = FromGradient.At(place);
        return ToGradient == null || ToGradient == FromGradient ? color : Color.Lerp(color, ToGradient.At(place), Chance.Share());
    }
}
