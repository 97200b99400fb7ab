namespace Playhouse.Games.Cars;

/// <summary>A bridge that creaks and drops dust while the car is on it.</summary>
public sealed class BridgeParticlesController : Component, ITriggerEnter, ITriggerStay, ITriggerExit
{
    internal ParticleEmitter[] _particles = [];
    internal SoundClip? _audioClip;

    /// <summary>What its volume gains in a physics step while the car is on it.</summary>
    internal float _soundIncreaseDeltaTime = 0.01f;

    /// <summary>What its volume loses in a tenth of a second when the car has gone.</summary>
    internal float _soundDecreaseDeltaTime = 0.05f;
    internal float _soundMax = 0.8f;

    private SoundSource _source = null!;
    private Coroutine? _coroutine;

    protected override void OnWake()
    {
        _source = SceneObject.Add(new SoundSource { Clip = _audioClip, Loops = true, Volume = 0 });
        SetEmission(false);
    }

    protected override void OnDisable() => StopCoroutines();

    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() == null)
            return;
        _coroutine?.Stop();
        if (!_source.IsPlaying)
            _source.Play();
        SetEmission(true);
    }

    public void OnTriggerStay(Collider other)
    {
        if (other.Get<CarWheel>() != null && _source.Volume <= _soundMax)
            _source.Volume += _soundIncreaseDeltaTime;
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.Get<CarWheel>() == null)
            return;
        SetEmission(false);
        if (SceneObject.ActiveInTree)
            _coroutine = StartCoroutine(FadeOut());
    }

    private void SetEmission(bool isOn)
    {
        foreach (var emitter in _particles)
            emitter.Emits = isOn;
    }

    private IEnumerator<Wait> FadeOut()
    {
        var pause = Wait.Seconds(0.1f);
        while (_source.Volume > 0)
        {
            _source.Volume -= _soundDecreaseDeltaTime;
            yield return pause;
        }
        _source.Stop();
    }
}
