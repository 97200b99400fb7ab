namespace Stage;

// Begins and ends, and all emitters on active objects below with it.
public partial class ParticleEmitter
{
    private bool _isEmitting;
    private bool _isPaused;
    private bool _hasPlayed;

    /// <summary>Begins whenever the object is activated.</summary>
    public bool PlayOnEnable { get; set; } = true;

    /// <summary>Begins again after its duration, without end.</summary>
    public bool Loops { get; set; } = true;

    /// <summary>How fast its time runs.</summary>
    public float SimulationSpeed { get; set; } = 1;

    /// <summary>Deactivates its object when the last particle is gone, those of child effects too.</summary>
    public bool DeactivatesWhenDone { get; set; }

    /// <summary>Until the last particle is gone, those of child effects too; also while it is paused.</summary>
    public bool IsPlaying => IsPlayingItself || IsAnyPlaying(Transform);

    /// <summary>Begins, or goes on after a pause. While it makes particles it does nothing.</summary>
    public void Play() => Tell(static e => e.Begin());

    /// <summary>Makes no more; the living finish.</summary>
    public void Stop() => Tell(static e => e._isEmitting = e._isPaused = false);

    /// <summary>Everything stands still until it plays on.</summary>
    public void Pause() => Tell(static e => e._isPaused = true);

    /// <summary>Takes all living particles away; it goes on making new ones.</summary>
    public void Clear() => Tell(static e => e._pool.Clear());

    /// <summary>From the very beginning, without what still lives.</summary>
    public void Restart() => Tell(static e =>
    {
        e.End();
        e.Begin();
    });

    /// <summary>Lets so many seconds of the effect pass at once; it begins if it has not.</summary>
    public void Simulate(float seconds)
    {
        Play();
        for (; seconds > 0; seconds -= HostClock.SteadyFrame)
            Tell(static e => e.Advance(HostClock.SteadyFrame));
    }

    protected internal override void OnEnable()
    {
        if (PlayOnEnable)
            Begin();
    }

    // Its hook order makes it the last of all that move in a frame: particles come from where things are seen.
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

    private bool IsPlayingItself => _isEmitting || Count > 0;

    private void Tell(Action<ParticleEmitter> what)
    {
        what(this);
        TellBelow(Transform, what);
    }

    private static void TellBelow(Transform top, Action<ParticleEmitter> what)
    {
        foreach (var child in top.ChildList)
        {
            if (!child.SceneObject.Active)
                continue;
            foreach (var component in child.SceneObject.ComponentList)
                if (component is ParticleEmitter { Enabled: true } emitter)
                    what(emitter);
            TellBelow(child, what);
        }
    }

    private static bool IsAnyPlaying(Transform top)
    {
        foreach (var child in top.ChildList)
        {
            if (!child.SceneObject.Active)
                continue;
            foreach (var component in child.SceneObject.ComponentList)
                if (component is ParticleEmitter { IsPlayingItself: true })
                    return true;
            if (IsAnyPlaying(child))
                return true;
        }
        return false;
    }

    private void Begin()
    {
        var goesOn = _isEmitting || (_isPaused && Count > 0);
        _isPaused = false;
        if (goesOn)
            return;
        _isEmitting = _hasPlayed = true;
        _headStart = PrewarmTime;
        BeginEmission();
    }

    private void End()
    {
        _isEmitting = _isPaused = _hasPlayed = false;
        _pool.Clear();
    }
}
