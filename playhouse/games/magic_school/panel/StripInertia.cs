namespace Playhouse.Games.MagicSchool;

/// <summary>How far the strip slides on when a finger lets go of it: the quicker the finger has just been, the farther.</summary>
internal sealed class StripInertia
{
    /// <summary>A finger that has rested longer has put the strip where it wants it.</summary>
    private const float MemorySeconds = 0.05f;

    /// <summary>In pixels a second.</summary>
    private const float SlowSpeed = 300;

    /// <summary>Makes the strip slide by a unit.</summary>
    private const float SpeedOfUnit = 200;
    private const float FarthestThrow = 65;

    private float _pixel;
    private float _speed;

    /// <summary>In units, to the right positive. A jerk that no finger makes counts as one.</summary>
    public float Way => MathF.Abs(_speed) switch
    {
        < SlowSpeed => 0,
        > FarthestThrow * SpeedOfUnit => MathF.Sign(_speed),
        _ => _speed / SpeedOfUnit,
    };

    public void Begin(float pixel) => (_pixel, _speed) = (pixel, 0);

    public void Follow(float pixel, float seconds)
    {
        _speed = Calc.Lerp(_speed, (pixel - _pixel) / seconds, seconds / MemorySeconds);
        _pixel = pixel;
    }
}
