namespace Playhouse.Games.Cooking;

/// <summary>How a guest's pupils follow something.</summary>
public sealed class WatchingEyesData
{
    internal float _speed = 10;
    internal float _semiMajorAxisDistance = 0.275f;
    internal float _eccentricity;
    internal float _duration = 0.5f;

    /// <summary>The share of its way that a pupil goes in a second.</summary>
    public float Speed => _speed;

    /// <summary>How far a pupil goes to the sides, at scale 1.</summary>
    public float SemiMajorAxisDistance => _semiMajorAxisDistance;

    /// <summary>0 lets the pupils go in a circle, 1 only sideways.</summary>
    public float Eccentricity => _eccentricity;

    /// <summary>Seconds in which the eyes turn away from where the animator has them, and back.</summary>
    public float Duration => _duration;
}
