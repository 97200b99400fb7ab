namespace Playhouse.Games.Cars;

/// <summary>Starts the engine when a race begins, and lets it, the brakes and the wind be heard as the car is driven.</summary>
public sealed class CarSounds : Component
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

    /// <summary>Gives cars that share their clips an engine each.</summary>
    internal float enginePitch = 1;

    /// <summary>The engine runs. Before, the car doesn't obey.</summary>
    internal bool _startedEngine;

    /// <summary>Plays when the car lands hard.</summary>
    internal SoundSource _audioFall = null!;

    /// <summary>The height from which on the wind is heard.</summary>
    private const float WindyHeight = 50;

    private const float WindVolume = 0.8f;

    /// <summary>The least speed at which the brakes are heard.</summary>
    private const float BrakingSpeed = 15;

    private readonly List<SoundSource> _sources = [];
    private SoundSource _audioAccelerate = null!;
    private SoundSource _audioEngineNormal = null!;
    private SoundSource _audioEngineAcceleration = null!;
    private SoundSource _audioWind = null!;
    private SoundSource _audioBreaks = null!;
    private SoundSource? _specSound;

    private CarWheel _drive = null!;
    private Body _body = null!;
    private Routine? _engine;

    // Set at first, so that a pedal which is held as the engine starts isn't heard.
    private bool _playedAccelerate = true;
    private bool _playedBreaks = true;

    protected override void OnWake()
    {
        _drive = Get<CarWheel>()!;
        _body = Get<Body>()!;

        var sounds = SceneObject.Add("Sounds");
        sounds.Transform.Position = Vector3.Zero;
        _audioAccelerate = Add(new SoundSource { Clip = acceleration, Volume = accelrationVol, Pitch = enginePitch });
        _audioEngineNormal = Add(new SoundSource { Clip = engineNormal, Volume = engineVol, Pitch = enginePitch, Loops = true });
        _audioEngineAcceleration = Add(new SoundSource { Clip = engineAcceleration, Volume = 0, Pitch = enginePitch, Loops = true });
        _audioWind = Add(new SoundSource { Clip = wind, Volume = 0, Loops = true });
        _audioFall = Add(new SoundSource { Clip = fallSound, Pitch = fallSoundPitch });
        _audioBreaks = Add(new SoundSource { Clip = breaks, Volume = breakVol });
        if (specSound != null)
            _specSound = Add(new SoundSource { Clip = specSound, Volume = specSoundVol });

        SoundSource Add(SoundSource source)
        {
            _sources.Add(source);
            return sounds.Add(source);
        }
    }

    protected override void OnEnable()
    {
        ScenesManager.OnTrackLoaded += EnableAudio;
        ScenesManager.OnGarageLoad += DisableAudio;
    }

    protected override void OnDisable()
    {
        ScenesManager.OnTrackLoaded -= EnableAudio;
        ScenesManager.OnGarageLoad -= DisableAudio;
    }

    /// <summary>Starts the engine, unless it runs.</summary>
    public void EnableAudio()
    {
        if (_engine is { IsRunning: true })
            return;
        foreach (var source in _sources)
            source.Enabled = true;
        _audioWind.Play();
        CancelDelays(PlaySpecSound);
        if (_specSound != null)
            Delay(PlaySpecSound, 5, specSoundRepeatRate);
        _engine = StartRoutine(RunEngine());
    }

    public void DisableAudio()
    {
        _startedEngine = false;
        _engine?.Stop();
        CancelDelays(PlaySpecSound);
        _audioWind.Volume = 0;
        _audioEngineAcceleration.Volume = 0;
        foreach (var source in _sources)
            source.Enabled = false;
    }

    public void PlaySpecSound() => _specSound?.PlayOnce(specSound);

    public void PlaySoundOnDrop() => _audioFall.Play();

    private IEnumerator<Wait> RunEngine()
    {
        yield return Wait.Seconds(1);
        _audioAccelerate.Volume = startEngineVol;
        _audioAccelerate.PlayOnce(startEngine);
        yield return Wait.Seconds(1);
        _audioEngineNormal.Play();
        _audioEngineAcceleration.Play();
        _audioAccelerate.Volume = accelrationVol;
        yield return Wait.Seconds(2);
        _startedEngine = true;
        while (true)
        {
            yield return Wait.EndOfFrame;
            PlayPedals();
            BlendLoops();
        }
    }

    /// <summary>Each pedal sounds once while it is held.</summary>
    private void PlayPedals()
    {
        if (_drive.accelerate && !_playedAccelerate && !_audioAccelerate.IsPlaying)
        {
            _audioAccelerate.PlayOnce(acceleration);
            _audioBreaks.Stop();
            (_playedAccelerate, _playedBreaks) = (true, false);
        }
        if (_drive.breaks && !_playedBreaks && !_audioBreaks.IsPlaying)
        {
            if (MathF.Abs(_body.Velocity.X) > BrakingSpeed)
                _audioBreaks.PlayOnce(breaks);
            _audioAccelerate.Stop();
            (_playedAccelerate, _playedBreaks) = (false, true);
        }
        if (_drive.accelerate || _drive.breaks)
            return;
        _audioBreaks.Stop();
        _audioAccelerate.Stop();
        _playedAccelerate = _playedBreaks = false;
    }

    private void BlendLoops()
    {
        // On skis it roars only on the ground, and fades slowly.
        var isDriven = _drive.accelerate && (!_drive.isSkiing || _drive.CheckWheelOnRoad());
        var rate = Clock.FrameTime * timeToVolUpAcceleration * (_drive.isSkiing && !isDriven ? 0.5f : 1);
        Approach(_audioEngineAcceleration, isDriven ? engineAccelrationVol * _drive.currentTouchPosition : 0, rate);
        Approach(_audioWind, Transform.Position.Y > WindyHeight ? WindVolume : 0, Clock.FrameTime);
    }

    private static void Approach(SoundSource source, float volume, float rate) => source.Volume = Calc.Lerp(source.Volume, volume, rate);
}
