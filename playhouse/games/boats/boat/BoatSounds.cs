using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Starts the engine when the boat sails out, and lets it, the brakes and the wind be heard as the boat is driven.</summary>
public sealed class BoatSounds : Component
{
    internal SoundClip? startEngine;
    internal SoundClip? engineNormal;
    internal SoundClip? engineAcceleration;
    internal SoundClip? acceleration;
    internal SoundClip? breaks;
    internal SoundClip? specSound;
    internal SoundClip? wind;
    internal SoundClip? fallSound;

    internal float startEngineVol = 1;
    internal float accelrationVol = 1;
    internal float breakVol = 1;
    internal float engineVol = 1;
    internal float engineAccelrationVol = 1;
    internal float specSoundVol = 1;
    internal float fallSoundPitch = 1;

    /// <summary>Seconds between two special sounds.</summary>
    internal float specSoundRepeatRate = 15;
    internal float timeToVolUpAcceleration = 2;

    private const float FirstSpecSound = 5;
    private const float WindyHeight = 10;
    private const float WindVolume = 0.8f;

    /// <summary>The least speed at which the brakes are heard.</summary>
    private const float BrakingSpeed = 4;

    private readonly List<SoundSource> _sources = [];
    private SoundSource _audioAccelerate = null!;
    private SoundSource _audioEngineNormal = null!;
    private SoundSource _audioEngineAcceleration = null!;
    private SoundSource _audioWind = null!;
    private SoundSource _audioFall = null!;
    private SoundSource _audioBreaks = null!;
    private SoundSource? _specSound;
    private Routine? _engineRoutine;

    // Set at first, so that a push which is on as the engine starts isn't heard.
    private bool playedAccelerate = true;
    private bool playedBreaks = true;

    /// <summary>The engine runs. Before, a boat with a motor doesn't obey.</summary>
    public bool startedEngine { get; private set; }

    protected override void OnWake()
    {
        var sounds = SceneObject.Add("Sounds");
        _audioAccelerate = Add(new SoundSource { Clip = acceleration, Volume = accelrationVol });
        _audioEngineNormal = Add(new SoundSource { Clip = engineNormal, Volume = engineVol, Loops = true });
        _audioEngineAcceleration = Add(new SoundSource { Clip = engineAcceleration, Volume = 0, Loops = true });
        _audioWind = Add(new SoundSource { Clip = wind, Volume = 0, Loops = true });
        _audioFall = Add(new SoundSource { Clip = fallSound, Pitch = fallSoundPitch });
        if (specSound != null)
            _specSound = Add(new SoundSource { Clip = specSound, Volume = specSoundVol });
        _audioBreaks = sounds.Add(new SoundSource { Clip = breaks, Volume = breakVol });

        SoundSource Add(SoundSource source)
        {
            _sources.Add(source);
            return sounds.Add(source);
        }
    }

    protected override void OnEnable()
    {
        SceneTransition.OnBoatsLoaded += EnableAudio;
        SceneTransition.OnMiniGameLoadStart += DisableAudio;
        Finish.onFinish += OnFinish;
    }

    protected override void OnDisable()
    {
        DisableAudio();
        SceneTransition.OnBoatsLoaded -= EnableAudio;
        SceneTransition.OnMiniGameLoadStart -= DisableAudio;
        Finish.onFinish -= OnFinish;
    }

    /// <summary>Starts the engine, unless it runs.</summary>
    public void EnableAudio()
    {
        if (_engineRoutine is { IsRunning: true } || !SceneObject.ActiveInTree)
            return;
        foreach (var source in _sources)
            source.Enabled = true;
        _audioBreaks.Enabled = true;
        _audioWind.Play();
        CancelDelays(PlaySpecSound);
        if (_specSound != null)
            Delay(PlaySpecSound, FirstSpecSound, specSoundRepeatRate);
        _engineRoutine = StartRoutine(EnableEngine());
    }

    public void DisableAudio()
    {
        startedEngine = false;
        _engineRoutine?.Stop();
        CancelDelays(PlaySpecSound);
        _audioWind.Volume = _audioEngineAcceleration.Volume = 0;
        foreach (var source in _sources)
            source.Enabled = false;
    }

    /// <summary>The boat has crossed the finish line.</summary>
    public void OnFinish()
    {
        _audioBreaks.PlayOnce(breaks);
        if (_audioBreaks.IsPlaying)
            Delay(StopEngine, breaks!.Seconds);
    }

    public void StopEngine()
    {
        _audioBreaks.Enabled = false;
        _engineRoutine?.Stop();
    }

    public void PlaySpecSound() => _specSound?.PlayOnce(specSound);

    public void PlaySoundOnDrop() => _audioFall.Play();

    public IEnumerator<Wait> EnableEngine()
    {
        _audioAccelerate.Volume = startEngineVol;
        _audioAccelerate.PlayOnce(startEngine);
        yield return Wait.Seconds(1);
        _audioEngineNormal.Play();
        _audioEngineAcceleration.Play();
        _audioAccelerate.Volume = accelrationVol;
        yield return Wait.Seconds(1);
        startedEngine = true;
        while (true)
        {
            yield return Wait.EndOfFrame;
            if (BoatFloat.instance is not { } sea)
                continue;
            PlayPushes(sea);
            Approach(_audioEngineAcceleration, sea.accelerate ? engineAccelrationVol * sea.currentTouchPosition : 0, timeToVolUpAcceleration);
            Approach(_audioWind, Transform.Position.Y > WindyHeight ? WindVolume : 0, rate: 1);
        }
    }

    /// <summary>Each push sounds once.</summary>
    private void PlayPushes(BoatFloat sea)
    {
        if (sea.accelerate && !playedAccelerate && !_audioAccelerate.IsPlaying)
        {
            _audioAccelerate.PlayOnce(acceleration);
            _audioBreaks.Stop();
            (playedAccelerate, playedBreaks) = (true, false);
        }
        if (sea.breaks && !playedBreaks && !_audioBreaks.IsPlaying)
        {
            if (MathF.Abs(Get<Body>()!.Velocity.X) > BrakingSpeed)
                _audioBreaks.PlayOnce(breaks);
            _audioAccelerate.Stop();
            (playedAccelerate, playedBreaks) = (false, true);
        }
        if (sea.accelerate || sea.breaks)
            return;
        _audioBreaks.Stop();
        _audioAccelerate.Stop();
        playedAccelerate = playedBreaks = false;
    }

    private static void Approach(SoundSource source, float volume, float rate) =>
        source.Volume = Calc.Lerp(source.Volume, volume, Clock.FrameTime * rate);
}
