namespace Playhouse.Games.Vehicles;

/// <summary>Starts the engine as a vehicle sets out, and lets it, the brakes and the wind be heard as it is driven.</summary>
public abstract class EngineSounds : Component
{
    internal SoundClip? engineAcceleration;
    internal SoundClip? engineNormal;
    internal SoundClip? acceleration;
    internal SoundClip? startEngine;
    internal SoundClip? fallSound;
    internal SoundClip? specSound;
    internal SoundClip? breaks;
    internal SoundClip? wind;

    internal float timeToVolUpAcceleration = 2;

    /// <summary>Seconds between two special sounds.</summary>
    internal float specSoundRepeatRate = 15;

    internal float engineAccelrationVol = 1;
    internal float startEngineVol = 1;
    internal float accelrationVol = 1;
    internal float specSoundVol = 1;
    internal float engineVol = 1;
    internal float fallSoundPitch = 1;
    internal float breakVol = 1;

    /// <summary>Gives vehicles that share their clips an engine each.</summary>
    internal float enginePitch = 1;

    /// <summary>The engine runs. Before, the vehicle doesn't obey.</summary>
    internal bool _startedEngine;

    /// <summary>Plays when the vehicle lands hard.</summary>
    internal SoundSource _audioFall = null!;

    private const float FirstSpecSound = 5;
    private const float WindVolume = 0.8f;

    private readonly List<SoundSource> _sources = [];
    private SoundSource _audioAccelerate = null!;
    private SoundSource _audioEngineNormal = null!;
    private SoundSource _audioEngineAcceleration = null!;
    private SoundSource _audioWind = null!;
    private SoundSource? _specSound;

    private Body _body = null!;
    private Coroutine? _engine;

    // Set at first, so that a pedal which is held as the engine starts isn't heard.
    private bool _playedAccelerate = true;
    private bool _playedBreaks = true;

    private protected SoundSource Brakes { get; private set; } = null!;

    private protected abstract bool IsAccelerating { get; }

    private protected abstract bool IsBraking { get; }

    /// <summary>How hard it is driven, 0 to 1.</summary>
    private protected abstract float Push { get; }

    /// <summary>The least speed at which the brakes are heard.</summary>
    private protected abstract float BrakingSpeed { get; }

    /// <summary>The height from which on the wind is heard.</summary>
    private protected abstract float WindyHeight { get; }

    /// <summary>Seconds until the engine starts, until it runs, and until it obeys.</summary>
    private protected abstract (float Start, float Run, float Obey) Times { get; }

    /// <summary>How quickly the engine's roar follows the driver, as a share of what is usual.</summary>
    private protected virtual float Response => 1;

    protected sealed override void OnWake()
    {
        _body = Get<Body>()!;
        var sounds = SceneObject.Add("Sounds");
        sounds.Transform.Position = Vector3.Zero;
        _audioAccelerate = Add(new SoundSource { Clip = acceleration, Volume = accelrationVol, Pitch = enginePitch });
        _audioEngineNormal = Add(new SoundSource { Clip = engineNormal, Volume = engineVol, Pitch = enginePitch, Loops = true });
        _audioEngineAcceleration = Add(new SoundSource { Clip = engineAcceleration, Volume = 0, Pitch = enginePitch, Loops = true });
        _audioWind = Add(new SoundSource { Clip = wind, Volume = 0, Loops = true });
        _audioFall = Add(new SoundSource { Clip = fallSound, Pitch = fallSoundPitch });
        // It may be heard to its end when all others fall silent.
        Brakes = sounds.Add(new SoundSource { Clip = breaks, Volume = breakVol });
        if (specSound != null)
            _specSound = Add(new SoundSource { Clip = specSound, Volume = specSoundVol });

        SoundSource Add(SoundSource source)
        {
            _sources.Add(source);
            return sounds.Add(source);
        }
    }

    /// <summary>Starts the engine, unless it runs.</summary>
    public void EnableAudio()
    {
        if (_engine is { IsRunning: true } || !SceneObject.ActiveInTree)
            return;
        foreach (var source in _sources)
            source.Enabled = true;
        Brakes.Enabled = true;
        _audioWind.Play();
        CancelDelays(PlaySpecSound);
        if (_specSound != null)
            Delay(PlaySpecSound, FirstSpecSound, specSoundRepeatRate);
        _engine = StartCoroutine(EnableEngine());
    }

    public void DisableAudio()
    {
        StopRoutine();
        CancelDelays(PlaySpecSound);
        _audioWind.Volume = 0;
        _audioEngineAcceleration.Volume = 0;
        foreach (var source in _sources)
            source.Enabled = false;
    }

    public void PlaySpecSound() => _specSound?.PlayOnce(specSound);

    public void PlaySoundOnDrop() => _audioFall.Play();

    public IEnumerator<Wait> EnableEngine()
    {
        yield return Wait.Seconds(Times.Start);
        _audioAccelerate.Volume = startEngineVol;
        _audioAccelerate.PlayOnce(startEngine);
        yield return Wait.Seconds(Times.Run);
        _audioEngineNormal.Play();
        _audioEngineAcceleration.Play();
        _audioAccelerate.Volume = accelrationVol;
        yield return Wait.Seconds(Times.Obey);
        _startedEngine = true;
        while (true)
        {
            yield return Wait.EndOfFrame;
            PlayPedals();
            Approach(_audioEngineAcceleration, IsAccelerating ? engineAccelrationVol * Push : 0, timeToVolUpAcceleration * Response);
            Approach(_audioWind, Transform.Position.Y > WindyHeight ? WindVolume : 0, rate: 1);
        }
    }

    private protected void StopRoutine()
    {
        _startedEngine = false;
        _engine?.Stop();
    }

    /// <summary>Each pedal sounds once while it is held.</summary>
    private void PlayPedals()
    {
        if (IsAccelerating && !_playedAccelerate && !_audioAccelerate.IsPlaying)
        {
            _audioAccelerate.PlayOnce(acceleration);
            Brakes.Stop();
            (_playedAccelerate, _playedBreaks) = (true, false);
        }
        if (IsBraking && !_playedBreaks && !Brakes.IsPlaying)
        {
            if (MathF.Abs(_body.Velocity.X) > BrakingSpeed)
                Brakes.PlayOnce(breaks);
            _audioAccelerate.Stop();
            (_playedAccelerate, _playedBreaks) = (false, true);
        }
        if (IsAccelerating || IsBraking)
            return;
        Brakes.Stop();
        _audioAccelerate.Stop();
        _playedAccelerate = _playedBreaks = false;
    }

    private static void Approach(SoundSource source, float volume, float rate) =>
        source.Volume = Calc.Lerp(source.Volume, volume, Clock.FrameTime * rate);
}
