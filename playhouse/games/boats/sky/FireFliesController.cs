namespace Playhouse.Games.Boats;

/// <summary>A swarm of fireflies.</summary>
public sealed class FireFliesController : Component
{
    private ParticleEmitter Swarm => field ??= Get<ParticleEmitter>()!;

    public void EnableFireFlies()
    {
        SceneObject.Active = true;
        Swarm.Play();
    }

    public void DisableFireFlies()
    {
        Swarm.Stop();
        SceneObject.Active = false;
    }
}
