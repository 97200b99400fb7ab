namespace Stage;

/// <summary>Plays one clip, and others once over it. An object may have any number of sources.</summary>
public sealed class SoundSource : Component
{
    private readonly List<Voice> _onceVoices = [];
    private SoundClip? _clip;
    private Voice? _voice;
    private double _position;
    private float _nearness = 1;

    // Of a start for later that was paused, in seconds.
    private double _delayLeft;

    // Told to play by another component that woke first: the time on the mixer's clock.
    private double? _startOnEnable;

    /// <summary>Another clip stops the one that plays.</summary>
    public SoundClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value)
                return;
            StopClip();
            _clip = value;
        }
    }

    /// <summary>0 to 1, also for the clips that play once.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Calc.Clamp01(value);
            PassOn();
        }
    } = 1;

    /// <summary>Speed of playing: 2 sounds an octave higher and lasts half as long.</summary>
    public float Pitch
    {
        get;
        set
        {
            field = value;
            PassOn();
        }
    } = 1;

    /// <summary>Plays on without being heard.</summary>
    public bool Mute
    {
        get;
        set
        {
            field = value;
            PassOn();
        }
    }

    /// <summary>
    /// How far from its place in the world it is heard: volume falls evenly on the way from there to the main camera, whose
    /// depth doesn't count. Infinite, as at first, it is heard the same everywhere.
    /// </summary>
    public float Reach
    {
        get;
        set
        {
            field = value;
            FollowPlace();
        }
    } = float.PositiveInfinity;

    public bool Loops
    {
        get;
        set
        {
            field = value;
            if (_voice != null)
                _voice.Loops = value;
        }
    }

    /// <summary>The branch of the mix that it is heard through; without one, the mix's master.</summary>
    public MixGroup? Group
    {
        get;
        set
        {
            field = value;
            PassOn();
        }
    }

    /// <summary>Begins whenever the source or its object is switched on.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>True from the call that starts a clip, even for later or once, until all have ended, or were stopped or paused.</summary>
    public bool IsPlaying => IsPlayingClip || (!IsPaused && _onceVoices.Exists(static v => !v.Ended));

    /// <summary>As <see cref="IsPlaying"/>, for its own clip alone.</summary>
    public bool IsPlayingClip => _startOnEnable != null || _voice is { Ended: false };

    public bool IsPaused { get; private set; }

    /// <summary>Where in its clip it plays, in seconds, exact to the sample. Set before it plays, it is where the clip begins.</summary>
    [NotCopied]
    public double Position
    {
        get => _voice == null ? _position : _voice.Ended ? 0 : _voice.Position / _clip!.Rate;
        set
        {
            ForgetEnded();
            _position = value > 0 ? value : 0;
            if (_voice != null)
                Begin(_voice.Start);
        }
    }

    private Mixer Mixer => SceneObject.Host.Mixer;
    private bool MaySound => Enabled && SceneObject.ActiveInTree;

    internal override void Enter()
    {
        Mixer.Sources.Add(this);
        FollowPlace();
        if ((_startOnEnable ?? (PlayOnEnable ? 0 : null)) is { } time)
            PlayAt(time);
    }

    internal override void Leave()
    {
        Mixer.Sources.Remove(this);
        Stop();
    }

    /// <summary>It or the camera may have moved.</summary>
    internal void FollowPlace()
    {
        var nearness = IsAttached ? SpatialSound.ShareAt(Transform.Position, Reach) : 1;
        if (nearness == _nearness)
            return;
        _nearness = nearness;
        PassOn();
    }

    /// <summary>Plays the clip from its start; or from where it was paused, or <see cref="Position"/> was set.</summary>
    public void Play() => PlayAt(0);

    public void PlayAfter(float seconds) => PlayAt(Mixer.Clock + seconds);

    /// <summary>Begins when the mixer's clock shows this time, exact to the sample, or at once when that is past.</summary>
    public void PlayAt(double clockTime)
    {
        ForgetEnded();
        if (_voice != null)
            StopClip();
        IsPaused = false;
        _startOnEnable = null;
        if (_clip == null || !MaySound)
            return;
        if (IsRunning)
            Begin(Mixer.ToSamples(clockTime));
        else
            _startOnEnable = clockTime;
    }

    /// <summary>Holds the clip; those that play once go on.</summary>
    public void Pause()
    {
        ForgetEnded();
        if (_startOnEnable is { } time)
        {
            _delayLeft = time - Mixer.Clock;
            _startOnEnable = null;
            IsPaused = true;
        }
        if (_voice == null)
            return;
        _position = Position;
        _delayLeft = _voice.Start / (double)Mixer.Rate - Mixer.Clock;
        _voice.Release();
        _voice = null;
        IsPaused = true;
    }

    public void Resume()
    {
        if (!IsPaused)
            return;
        IsPaused = false;
        Begin(Mixer.ToSamples(Mixer.Clock + _delayLeft));
    }

    /// <summary>Ends the clip and those that play once.</summary>
    public void Stop()
    {
        StopClip();
        foreach (var voice in _onceVoices)
            voice.Release();
        _onceVoices.Clear();
    }

    /// <summary>Plays another clip over the source's own.</summary>
    public void PlayOnce(SoundClip? clip, float volume = 1)
    {
        if (clip == null || !MaySound)
            return;
        FollowPlace();
        _onceVoices.RemoveAll(static v => v.Ended);
        var voice = new Voice(clip.SampleData) { OwnVolume = volume };
        _onceVoices.Add(voice);
        PassOn(voice);
        Mixer.Start(clip, voice);
    }

    private void Begin(long start)
    {
        FollowPlace();
        _voice?.Release();
        var sample = Math.Min(Math.Round(_position * _clip!.Rate), _clip.Samples);
        _voice = new Voice(_clip.SampleData, sample, start) { Loops = Loops };
        PassOn(_voice);
        Mixer.Start(_clip, _voice);
    }

    private void StopClip()
    {
        _voice?.Release();
        _voice = null;
        _startOnEnable = null;
        _position = 0;
        IsPaused = false;
    }

    private void ForgetEnded()
    {
        if (_voice is not { Ended: true })
            return;
        _voice = null;
        _position = 0;
    }

    private void PassOn()
    {
        if (_voice != null)
            PassOn(_voice);
        foreach (var voice in _onceVoices)
            PassOn(voice);
    }

    private void PassOn(Voice voice)
    {
        voice.Volume = Mute ? 0 : Volume * voice.OwnVolume * _nearness;
        voice.Pitch = Pitch;
        voice.Group = Group;
    }
}
