namespace Playhouse.Games.Shapes;

/// <summary>Plays one clip after the other for its <see cref="AudioManager"/>, which takes it back at the end of each.</summary>
public sealed class AudioPlayer : CascadingComponent
{
    private SoundSource? _audio;
    private Transform? _followed;
    private float _volume = 1;
    private State _state;
    private float _fadeVolumeScale = 1;
    private float _fadeTime;
    private float _fadeDuration;

    private enum State
    {
        Normal,
        FadeIn,
        FadeOut,
    }

    /// <summary>A sound has started. These events forget their handlers when the player goes back to its manager.</summary>
    public EventHandlers<AudioPlayer> StartEvent { get; } = new();

    /// <summary>A sound has ended or was stopped.</summary>
    public EventHandlers<AudioPlayer> StopEvent { get; } = new();

    public EventHandlers<AudioPlayer> DestroyEvent { get; } = new();

    public AudioManager? Manager { get; private set; }

    /// <summary>Whatever the one who plays wants to remember.</summary>
    public object? Tag { get; set; }

    /// <summary>Its own volume from 0 to 1, on top of the manager's.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Calc.Clamp01(value);
            ApplyVolume();
        }
    }

    public SoundClip? AudioClip => _audio?.Clip;

    /// <summary>The length of its clip in seconds; 0 without one.</summary>
    public float Duration => AudioClip?.Seconds ?? 0;

    /// <summary>True from the start of a sound to its end, pauses included.</summary>
    public bool IsActive { get; private set; }

    public bool IsPlaying => _audio is { IsPlaying: true };

    public bool IsPaused { get; private set; }

    private string Description => $"Player '{SceneObject.Name}[{Transform.Index}]' isPlaying={IsPlaying}";

    protected override void OnExpose()
    {
        base.OnExpose();
        (IsActive, IsPaused) = (false, false);
        (_volume, _fadeVolumeScale) = (1, 1);
        _state = State.Normal;
        Tag = null;
        _audio = Get<SoundSource>() ?? SceneObject.Add<SoundSource>();
        _audio.PlayOnEnable = false;
        Transform.Position = Vector3.Zero;
    }

    protected override void OnDispose()
    {
        _audio?.Clip = null;
        _audio = null;
        _followed = null;
        StartEvent.Clear();
        StopEvent.Clear();
        DestroyEvent.Clear();
        base.OnDispose();
    }

    protected override void OnDestroy()
    {
        DestroyEvent.Raise(this);
        base.OnDestroy();
    }

    protected override void OnFrame()
    {
        if (_audio == null)
            return;
        if (IsActive && !IsPlaying && !IsPaused)
        {
            IsActive = false;
            StopEvent.Raise(this);
        }
        if (!IsActive || IsPaused)
            return;
        if (_followed.Alive() is { } followed)
            Transform.Position = followed.Position;
        if (_state != State.Normal)
            Fade();
    }

    public void Initialize(AudioManager manager) => Manager = manager;

    /// <summary>False while it plays another one.</summary>
    public bool Set(SoundClip? clip)
    {
        if (_audio == null || IsPlaying)
            return false;
        _audio.Clip = clip;
        return true;
    }

    /// <param name="loop">Until it is stopped.</param>
    /// <param name="volume">0 to 1.</param>
    /// <param name="source">Where in the world it sounds; without one, where its manager stands.</param>
    /// <param name="followSource">Moves along with that place.</param>
    /// <returns>False while it has a sound already.</returns>
    public bool Play(bool loop, float volume, Transform? source, bool followSource)
    {
        if (!Prepare(loop, volume, source, followSource))
            return false;
        _audio!.Play();
        return BeActive();
    }

    /// <summary>Plays its clip once, after this many seconds.</summary>
    /// <inheritdoc cref="Play"/>
    public bool PlayDelayed(float delay, float volume, Transform? source, bool followSource)
    {
        if (!Prepare(loop: false, volume, source, followSource))
            return false;
        _audio!.PlayAfter(delay);
        return BeActive();
    }

    /// <summary>Plays its clip, which rises from silence.</summary>
    /// <inheritdoc cref="Play"/>
    public bool FadeIn(float fadeDuration, bool loop, float volume, Transform? source, bool followSource)
    {
        if (!Prepare(loop, volume, source, followSource))
            return false;
        BeginFade(State.FadeIn, fadeDuration);
        _audio!.Play();
        return BeActive();
    }

    /// <summary>Fades the sound out, and stops it when it has become silent.</summary>
    public bool FadeOut(float fadeDuration)
    {
        Log.Info($"FadeOut {Description}");
        if (_audio == null)
            return false;
        BeginFade(State.FadeOut, fadeDuration);
        return true;
    }

    public bool Stop()
    {
        Log.Info($"Stop {Description}");
        if (_audio == null)
            return false;
        _audio.Stop();
        IsActive = false;
        StopEvent.Raise(this);
        return true;
    }

    /// <summary>Holds the sound. False when it is paused already.</summary>
    public bool Pause()
    {
        if (_audio == null || IsPaused)
            return false;
        _audio.Pause();
        IsPaused = true;
        return true;
    }

    /// <summary>Goes on after a pause. False when it isn't paused.</summary>
    public bool Continue()
    {
        if (_audio == null || !IsPaused)
            return false;
        _audio.Resume();
        IsPaused = false;
        return true;
    }

    internal void ApplyVolume() => _audio?.Volume = _fadeVolumeScale * _volume * (Manager?.Volume ?? 1);

    private bool Prepare(bool loop, float volume, Transform? source, bool followSource)
    {
        if (_audio == null || IsActive)
            return false;
        _audio.Loops = loop;
        _state = State.Normal;
        (_volume, _fadeVolumeScale) = (volume, 1);
        ApplyVolume();
        if (source == null)
            Transform.LocalPosition = Vector3.Zero;
        else
            Transform.Position = source.Position;
        _followed = followSource ? source : null;
        return true;
    }

    private bool BeActive()
    {
        IsActive = true;
        if (Manager is { IsPause: true })
            Pause();
        StartEvent.Raise(this);
        return true;
    }

    private void BeginFade(State state, float duration)
    {
        _state = state;
        (_fadeTime, _fadeDuration) = (0, duration);
        _fadeVolumeScale = state == State.FadeIn ? 0 : 1;
        ApplyVolume();
    }

    private void Fade()
    {
        _fadeTime += Clock.FrameTime;
        var done = _fadeDuration > 0 ? Calc.Clamp01(_fadeTime / _fadeDuration) : 1;
        _fadeVolumeScale = _state == State.FadeIn ? done : 1 - done;
        ApplyVolume();
        if (done < 1)
            return;
        var isSilent = _state == State.FadeOut;
        _state = State.Normal;
        if (isSilent)
            Stop();
    }
}
