namespace Playhouse.Games.Boats;

/// <summary>Emits more, faster and larger particles for a while.</summary>
public sealed class ParticleSystemEmission : Component
{
    internal float _toEmission = 50;
    internal float _toSpeed = 0.5f;
    internal float _toSize = 1;

    private ParticleEmitter _particle = null!;
    private float _initEmission;
    private RandomRange _initSpeed;
    private RandomRange _initSize;

    protected override void OnWake()
    {
        _particle = Get<ParticleEmitter>()!;
        _initEmission = _particle.Rate;
        _initSpeed = _particle.Speed;
        _initSize = _particle.Size;
    }

    /// <param name="isStrong">False goes back to how they were made.</param>
    public void Set(bool isStrong)
    {
        _particle.Rate = isStrong ? _toEmission : _initEmission;
        _particle.Speed = isStrong ? _toSpeed : _initSpeed;
        _particle.Size = isStrong ? _toSize : _initSize;
    }

    /// <summary>Ends in time even if the object falls asleep; called again meanwhile, it lasts longer.</summary>
    public void SetFor(float duration)
    {
        Set(true);
        CancelDelays(EndBoost);
        Delay(EndBoost, duration);
    }

    private void EndBoost() => Set(false);
}
