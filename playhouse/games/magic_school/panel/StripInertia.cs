namespace Playhouse.Games.MagicSchool;

/// <summary>How far the strip slides on when a finger lets go of it. What counts is the finger's way since it was last slow.</summary>
internal sealed class StripInertia
{
    /// <summary>In pixels a second.</summary>
    private const float SlowSpeed = 1000;

    /// <summary>What makes the strip slide by a unit.</summary>
    private const float SpeedOfUnit = 200;
    private const float FarthestThrow = 65;

    private float _dragStartXPos;
    private float _dragDeltaTime;

    public void Begin(float pixel) => _dragStartXPos = pixel;

    public void Follow(float pixel, float seconds)
    {
        _dragDeltaTime += seconds;
        if (SpeedTo(pixel) < SlowSpeed)
            (_dragStartXPos, _dragDeltaTime) = (pixel, 0.000001f);
    }

    /// <returns>In units, without a direction. A jerk that no finger makes counts as one.</returns>
    public float End(float pixel) => (SpeedTo(pixel) / SpeedOfUnit) switch
    {
        float.NaN => 0,
        > FarthestThrow => 1,
        var way => way,
    };

    private float SpeedTo(float pixel) => MathF.Abs(pixel - _dragStartXPos) / _dragDeltaTime;
}
