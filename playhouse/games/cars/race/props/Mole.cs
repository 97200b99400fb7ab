/*
 * Plays the "Mole" animation and sound when a wheel of the car enters. While the animator is on,
 * only the MoleInHole state lets it begin again; disabling switches the animator off, so the next
 * entry passes.
 */
namespace Playhouse.Games.Cars;

/// <summary>A mole that jumps out of his hill as the car comes.</summary>
public sealed class Mole : Component, ITriggerEnter
{
    private const string MoleInHole = "MoleInHole";

    private Animator _animator = null!;

    protected override void OnWake() => _animator = Get<Animator>()!;

    protected override void OnDisable() => _animator.Enabled = false;

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() == null || (_animator.Enabled && !_animator.IsIn(MoleInHole)))
            return;
        _animator.Enabled = true;
        _animator.Play("Mole");
        Get<SoundSource>()?.Play();
    }
}
