namespace Playhouse.Games.ColoringByTask;

/// <summary>How the spacing of a row or column changes.</summary>
internal sealed class LayoutSpaceData : Asset
{
    /// <summary>Spacing between neighbors, in pixels.</summary>
    public float Scale { get; init; }

    /// <summary>Duration in seconds.</summary>
    public float Duration { get; init; }

    public Ease EaseType { get; init; } = Ease.Linear;

    /// <summary>Whether the <see cref="Scale"/> is added to the spacing.</summary>
    public bool IsRelative { get; init; }
}
