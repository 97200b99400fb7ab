namespace Playhouse.Games.AnimalMixing;

/// <summary>The blanket goes with the finger that pulls it, slides back when that lets go too soon, and stays up in the end.</summary>
internal sealed class SlidingBlanket : Component
{
    internal SleepAnimal _bed = null!;

    /// <summary>Its parameter "Pull" shows the blanket, from down at 0 to up at 1.</summary>
    internal Animator _animator = null!;

    private const float Lag = 0.13f;

    private static readonly NameId _pull = "Pull";

    private float _speed;

    protected override void OnFrame() =>
        _animator.Set(_pull, Calc.Damp(_animator.GetFloat(_pull), _bed.Pull, ref _speed, Lag, Clock.FrameTime));
}
