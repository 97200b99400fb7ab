namespace Stage;

/// <summary>Room on the four sides of a rectangle, inside it. Negative room lies outside.</summary>
public readonly record struct Margins(float Left, float Right, float Top, float Bottom)
{
    public Margins(float all) : this(all, all, all, all) { }

    /// <summary>Both sides of one axis together.</summary>
    public float On(Axis axis) => axis == Axis.X ? Left + Right : Top + Bottom;

    /// <summary>The side from which a layout counts: left or top.</summary>
    public float Leading(Axis axis) => axis == Axis.X ? Left : Top;
}
