namespace Stage;

/// <summary>The alpha of a <see cref="Gradient"/> at one place.</summary>
public readonly record struct AlphaKey(float Time, float Alpha) : IGradientKey
{
    public static implicit operator AlphaKey((float Time, float Alpha) pair) => new(pair.Time, pair.Alpha);
}
