namespace Playhouse.Games.ColoringByTask;

/// <summary>How a scroll view moves by itself.</summary>
internal sealed class ScrollData : Asset
{
    /// <summary>Target position, from 0 at the left end to 1 at the right.</summary>
    public float TargetNormalizedPosition { get; init; }

    /// <summary>Duration of each loop in seconds.</summary>
    public float Duration { get; init; }

    /// <summary>Delay in seconds.</summary>
    public float Delay { get; init; }

    public Ease EaseType { get; init; } = Ease.Linear;

    public Loop LoopType { get; init; } = Loop.Restart;

    /// <summary>Number of loops. With a negative number it never ends.</summary>
    public int LoopCount { get; init; } = 1;

    /// <summary>Whether the target is added to the position where it starts.</summary>
    public bool IsRelative { get; init; }
}
