namespace Playhouse.Games.Boats;

/// <summary>A star that sleeps high in the air, until the jumper hits it, or whatever else flies.</summary>
public sealed class JumpStar : Component, ITriggerEnter
{
    internal Animator _animator = null!;
    internal SoundSource _bell = null!;

    internal readonly SceneEvent _onHit = new();

    private static readonly NameId _isAwake = "IsAwake";
    private static readonly NameId _rings = "Rings";

    public bool IsAwake { get; private set; }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<TrampolineHeroDrag>() != null || other.Get<ObjectDrag>() != null)
            _onHit.Raise();
    }

    /// <summary>It wakes, if it slept, and turns with pleasure.</summary>
    /// <param name="semitones">How far above its lowest note it rings.</param>
    public void Ring(int semitones)
    {
        IsAwake = true;
        _animator.Set(_isAwake, true);
        _animator.Set(_rings);
        _bell.Pitch = Semitones.ToPitch(semitones);
        _bell.Play();
    }

    public void FallAsleep()
    {
        IsAwake = false;
        _animator.Set(_isAwake, false);
    }
}
