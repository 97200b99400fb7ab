namespace Playhouse.Games.Boats;

/// <summary>Hides the foam of a bathtub while an island is open.</summary>
public sealed class BathBoat : Component
{
    internal ParticleEmitter _particle = null!;

    protected override void OnStart()
    {
        Island.onOpenAction += OffParticle;
        Island.onCloseAction += OnParticle;
    }

    protected override void OnDestroy()
    {
        Island.onOpenAction -= OffParticle;
        Island.onCloseAction -= OnParticle;
    }

    public void OffParticle() => _particle.SceneObject.Active = false;

    public void OnParticle() => _particle.SceneObject.Active = true;
}
