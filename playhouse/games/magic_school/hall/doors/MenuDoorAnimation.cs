namespace Playhouse.Games.MagicSchool;

/// <summary>Lets a spark run around a door every now and then.</summary>
public sealed class MenuDoorAnimation : Component
{
    internal ParticleEmitter _particles = null!;
    internal TrailRenderer _trail = null!;
    internal Animator _animator = null!;

    /// <summary>Seconds before the first spark.</summary>
    internal float _initialDelay;

    /// <summary>Seconds that a spark runs.</summary>
    internal float _animationDuration = 4;

    /// <summary>Seconds from one to the next.</summary>
    internal float _waitDuration = 16;

    private Tween? _sequence;

    protected override void OnWake() => Disable();

    protected override void OnStart() => _sequence = Tweens.Call(_initialDelay, StartAnimation).InRealTime().BoundTo(this);

    private void StartAnimation()
    {
        _sequence?.Kill();
        _sequence = new Sequence()
            .Call(Enable)
            .Interval(_animationDuration)
            .Call(Disable)
            .Interval(_waitDuration)
            .Endless().BoundTo(this);
    }

    private void Enable()
    {
        _animator.Enabled = true;
        _animator.Reset();
        _trail.Clear();
        _trail.Emits = true;
        _particles.Play();
    }

    private void Disable()
    {
        _animator.Enabled = false;
        _trail.Emits = false;
        _particles.Stop();
    }
}
