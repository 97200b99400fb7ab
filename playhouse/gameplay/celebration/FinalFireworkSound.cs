namespace Playhouse.Gameplay;

/// <summary>Each firework below it sounds as it bursts: the first source belongs to the first emitter, and so on.</summary>
internal sealed class FinalFireworkSound : Component
{
    internal SoundClip[] _explosionSounds = [];

    private List<SoundSource> _sources = [];
    private List<ParticleEmitter> _fireworks = [];

    protected override void OnWake()
    {
        _sources = SceneObject.GetAllBelow<SoundSource>();
        _fireworks = SceneObject.GetAllBelow<ParticleEmitter>();
    }

    protected override void OnEnable()
    {
        foreach (var (source, firework) in _sources.Zip(_fireworks))
            Tweens.Call(firework.StartDelay, () => Bang(source)).InRealTime().BoundTo(this);
    }

    private void Bang(SoundSource source)
    {
        source.Clip = Chance.Pick(_explosionSounds);
        source.Volume = Chance.Range(0.6f, 1);
        source.Play();
    }
}
