namespace Playhouse.Gameplay;

/// <summary>How long a fade takes, and between which alphas.</summary>
public class FadeData : Asset
{
    /// <summary>Seconds.</summary>
    internal float _duration;
    internal float _minValue;
    internal float _maxValue;

    public float Duration => _duration;
    public float MinValue => _minValue;
    public float MaxValue => _maxValue;
}
