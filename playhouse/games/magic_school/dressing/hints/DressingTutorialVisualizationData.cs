namespace Playhouse.Games.Dressing;

/// <summary>How the hand takes its time, in seconds.</summary>
public sealed record DressingTutorialVisualizationData
{
    /// <summary>The pause before each time that it comes.</summary>
    public float StartDelay { get; init; } = 0.5f;

    public float FadeDuration { get; init; } = 0.3f;

    /// <summary>It rests before it moves.</summary>
    public float ShowInterval { get; init; } = 0.5f;

    public float MoveDuration { get; init; } = 0.5f;

    public Ease MoveEase { get; init; } = Ease.OutSine;

    /// <summary>It rests after it has moved.</summary>
    public float HideInterval { get; init; } = 1.5f;
}
