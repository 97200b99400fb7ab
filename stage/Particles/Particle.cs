namespace Stage;

/// <summary>One living particle. Whoever changes it in place changes what is seen.</summary>
public struct Particle
{
    /// <summary>In the world, or in the emitter's own space when its particles move along with it.</summary>
    public Vector3 Position;

    /// <summary>Units a second. What the emitter's own velocity over life adds comes on top.</summary>
    public Vector3 Velocity;

    /// <summary>The color it was born with, like <see cref="Size"/>: what changes over its life is multiplied with it.</summary>
    public Color Color;

    public float Size;
    public float Angle;

    /// <summary>Seconds from its birth to its end.</summary>
    public float Life;

    /// <summary>It ends when this reaches <see cref="Life"/>.</summary>
    public float Age;

    /// <summary>Counts up with each one that the emitter makes, so that new ones can be told.</summary>
    public int Number { get; internal init; }

    /// <summary>A random number from 0 to 1, which decides its place in every range over life and which picture it shows.</summary>
    internal float Seed { get; init; }

    /// <summary>How much of its life has passed.</summary>
    internal readonly float Share => Age < Life ? MathF.Max(0, Age / Life) : 1;
}
