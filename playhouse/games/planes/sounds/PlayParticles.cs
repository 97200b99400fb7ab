namespace Playhouse.Games.Planes;

/// <summary>Lets several effects of a thing begin at once.</summary>
public sealed class PlayParticles : Component
{
    internal ParticleEmitter?[]? _particles;

    private bool _canPlay;

    protected override void OnWake() => _canPlay = _particles != null && !_particles.Contains(null);

    public void PlayAllParticles()
    {
        if (!_canPlay)
            return;
        foreach (var particles in _particles!)
            particles!.Play();
    }
}
