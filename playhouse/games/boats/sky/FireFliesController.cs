namespace Playhouse.Games.Boats;

/// <summary>A swarm of fireflies.</summary>
public sealed class FireFliesController : Component
{
    /// <summary>Seconds in which the day makes them pale.</summary>
    internal float _paling;

    private Routine? _leaving;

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
            _leaving = StartRoutine(Leave());
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(_paling);
        SceneObject.Active = false;
    }
}
