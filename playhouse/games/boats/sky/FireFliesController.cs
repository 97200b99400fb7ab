namespace Playhouse.Games.Boats;

/// <summary>Switches a swarm of fireflies on and off.</summary>
public sealed class FireFliesController : Component
{
    /// <summary>Seconds in which they fade before the swarm is switched off.</summary>
    internal float _fadeSeconds;

    private Coroutine? _leaving;

    private ParticleEmitter Swarm => field ??= Get<ParticleEmitter>()!;

    public void EnableFireFlies()
    {
        _leaving?.Stop();
        SceneObject.Active = true;
        Swarm.Play();
    }

    public void DisableFireFlies()
    {
        Swarm.Stop();
        _leaving?.Stop();
        if (SceneObject.ActiveInTree)
            _leaving = StartCoroutine(Leave());
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(_fadeSeconds);
        SceneObject.Active = false;
    }
}
