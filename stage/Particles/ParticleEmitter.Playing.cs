namespace Stage;

// Begins and ends, together with all emitters on active objects below.
public partial class ParticleEmitter
{
    private bool _isEmitting;
    private bool _isPaused;
    private bool _hasPlayed;

    /// <summary>Until its last particle is gone, and that of child effects; also while it is paused.</summary>
    public bool IsPlaying => IsAlive(SceneObject);

    /// <summary>Begins, or goes on after a pause. While it makes particles it does nothing.</summary>
    public void Play() => Tell(SceneObject, static e => e.Begin());

    /// <summary>Makes no more; the living finish.</summary>
    public void Stop() => Tell(SceneObject, static e => e._isEmitting = e._isPaused = false);

    /// <summary>Everything stands still until it plays on.</summary>
    public void Pause() => Tell(SceneObject, static e => e._isPaused = true);

    /// <summary>Takes all living particles away; it goes on making new ones.</summary>
    public void Clear() => Tell(SceneObject, static e => e._pool.Clear());

    /// <summary>From the very beginning, without what still lives.</summary>
    public void Restart() => Tell(SceneObject, static e =>
    {
        e.End();
        e.Begin();
    });

    /// <summary>Lets so many seconds of the effect pass at once; it begins if it has not.</summary>
    public void Simulate(float seconds)
    {
        Play();
        for (; seconds > 0; seconds -= HostClock.SteadyFrame)
            Tell(SceneObject, static e => e.Advance(HostClock.SteadyFrame));
    }

    protected internal override void OnEnable()
    {
        if (PlaysAtOnce)
            Begin();
    }

    // Its hook order makes it the last of the frame's movers: particles come from where things are seen.
    protected internal override void OnLateFrame()
    {
        if (!_isPaused)
            Advance(Clock.FrameTime * SimulationSpeed);
        if (!DeactivatesWhenDone || !_hasPlayed || IsPlaying)
            return;
        _hasPlayed = false;
        SceneObject.Active = false;
    }

    protected internal override void OnDisable() => End();

    private static void Tell(SceneObject at, Action<ParticleEmitter> what)
    {
        if (at.Get<ParticleEmitter>() is { } emitter)
            what(emitter);
        foreach (var child in at.Transform.ChildList)
            if (child.SceneObject.Active)
                Tell(child.SceneObject, what);
    }

    private static bool IsAlive(SceneObject at)
    {
        if (at.Get<ParticleEmitter>() is { } emitter && (emitter._isEmitting || emitter.Count > 0))
            return true;
        foreach (var child in at.Transform.ChildList)
            if (child.SceneObject.Active && IsAlive(child.SceneObject))
                return true;
        return false;
    }

    private void Begin()
    {
        _isPaused = false;
        if (_isEmitting)
            return;
        _isEmitting = _hasPlayed = true;
        BeginEmission();
    }

    private void End()
    {
        _isEmitting = _isPaused = _hasPlayed = false;
        _pool.Clear();
    }
}
