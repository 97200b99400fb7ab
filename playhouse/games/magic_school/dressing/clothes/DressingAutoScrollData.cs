namespace Playhouse.Games.Dressing;

/// <summary>The spin with which a ring opens.</summary>
public sealed record DressingAutoScrollData
{
    public float AutoScrollDuration { get; init; } = 0.75f;

    /// <summary>True turns to the right.</summary>
    public bool AutoScrollDirection { get; init; } = true;

    /// <summary>Places by which the ring turns.</summary>
    public int AutoScrollNumber { get; init; } = 4;
}
