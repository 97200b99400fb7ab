namespace Stage;

/// <summary>A direction whose sides may each change while a particle lives: <c>(0, -5)</c> or <c>((-1, 1), 2)</c>.</summary>
public sealed class MotionOverLife
{
    public OverLife X { get; set; } = 0;
    public OverLife Y { get; set; } = 0;
    public OverLife Z { get; set; } = 0;

    public static implicit operator MotionOverLife((OverLife X, OverLife Y) sides) => new() { X = sides.X, Y = sides.Y };
}
