namespace Playhouse.Games.MagicSchool;

/// <summary>How a ring of clothes lies and turns.</summary>
public sealed record DressingScrollData
{
    /// <summary>How many of its clothes, the first ones, may make the hero sad.</summary>
    public int SadObjectsNumber { get; init; } = 3;

    /// <summary>Units from one cloth to the next.</summary>
    public float PositionOffsetX { get; init; } = 2.6f;

    /// <summary>Seconds for one place.</summary>
    public float ScrollDuration { get; init; } = 0.3f;

    /// <summary>A turn's course, from 0 to 1 in time and value.</summary>
    public Curve ScrollCurve { get; init; } = new(new CurveKey(0, 0, Out: 2), (1, 1));
}
