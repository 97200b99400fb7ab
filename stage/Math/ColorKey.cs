namespace Stage;

/// <summary>The color of a <see cref="Gradient"/> at one place.</summary>
public readonly record struct ColorKey(float Time, Color Color) : IGradientKey
{
    public static implicit operator ColorKey((float Time, Color Color) pair) => new(pair.Time, pair.Color);
}
