namespace Playhouse.Games.Boats;

/// <summary>Hides the foam of a bathtub while an island is open.</summary>
public sealed class BathBoat : OpenSeaObject
{
    internal ParticleEmitter _particle = null!;

    protected override void Leave() => OffParticle();

    protected override void Return() => OnParticle();

    public void OffParticle() => _particle.SceneObject.Active = false;

    public void OnParticle() => _particle.SceneObject.Active = true;
}
