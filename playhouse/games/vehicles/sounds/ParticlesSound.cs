namespace Playhouse.Games.Vehicles;

/// <summary>Sounds once in each run of its particles, or again and again as they become more.</summary>
public sealed class ParticlesSound : Component
{
    internal SoundClip[] audioClip = [];
    internal float volume = 1;

    /// <summary>Seconds into the run.</summary>
    internal float startSoundTime = 0.1f;

    /// <summary>Instead of by time, it sounds as soon as there are so many.</summary>
    internal int particlesNeedForPlaySound;

    /// <summary>After that, it sounds again whenever there are so many more particles.</summary>
    internal int particlesCountForNextStep;

    private ParticleEmitter? _particles;
    private SoundSource _source = null!;
    private bool _isLooped;
    private bool _isPlayedSound;
    private float _runTime;
    private int _threshold;

    protected override void OnWake()
    {
        _particles = Get<ParticleEmitter>();
        if (_particles == null)
        {
            Log.Error("NO PARTICLE SYSTEM ON OBJECT!");
            return;
        }
        // Each run is started by hand, to know where it begins.
        (_isLooped, _particles.Loops) = (_particles.Loops, false);
        _source = SceneObject.Add(new SoundSource { Volume = volume });
        _threshold = particlesNeedForPlaySound;
    }

    protected override void OnFrame()
    {
        if (_particles == null)
            return;
        if (_particles.IsPlaying)
            _runTime += Clock.FrameTime;
        if (particlesNeedForPlaySound < 1)
            SoundByTime();
        else
            SoundByCount(_particles.Particles.Length);
        if (_isLooped && !_particles.IsPlaying)
            Repeat();
    }

    private void SoundByTime()
    {
        if (_runTime >= startSoundTime && !_isPlayedSound)
            Sound();
    }

    private void SoundByCount(int count)
    {
        if (_isPlayedSound && particlesCountForNextStep > 0 && count > _threshold)
        {
            _threshold += particlesCountForNextStep;
            _isPlayedSound = false;
        }
        if (!_isPlayedSound && count >= particlesNeedForPlaySound)
            Sound();
    }

    private void Sound()
    {
        if (audioClip.Length > 0)
            _source.PlayOnce(Chance.Pick(audioClip));
        _isPlayedSound = true;
    }

    private void Repeat()
    {
        _particles!.Play();
        _isPlayedSound = false;
        _runTime = 0;
        _threshold = particlesNeedForPlaySound;
    }
}
