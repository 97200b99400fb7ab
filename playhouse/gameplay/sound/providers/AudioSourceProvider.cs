namespace Playhouse.Gameplay;

/// <summary>Makes the sources of a scene's players, and takes them away when it is switched off.</summary>
[HookOrder(-90)]
public class AudioSourceProvider : Component, IAudioSourceProvider, IDisposable
{
    internal IFactory<SoundSource, SceneObject> _factory = null!;

    private readonly Dictionary<string, List<SoundSource>> _audioSources = [];
    private ISoundDataProvider _soundDataProvider = null!;

    protected override void OnWake() => Inject();

    protected override void OnDisable() => Dispose();

    public virtual SoundSource Get(string track)
    {
        // First, so that an unknown track leaves no source behind.
        var group = _soundDataProvider.GetAudioMixerGroup(track);
        var source = _factory.Create(new SceneObject("Source"));
        source.Group = group;
        GetAudioSources(track).Add(source);
        return source;
    }

    public virtual SoundSource GetCached(string track) => GetAudioSources(track).Find(static source => !source.IsPlaying) ?? Get(track);

    public virtual void Dispose()
    {
        foreach (var source in _audioSources.Values.SelectMany(static sources => sources))
            source.Alive()?.SceneObject.Destroy();
        _audioSources.Clear();
    }

    protected virtual void Inject() =>
        _soundDataProvider = DependencesBuilderProxy.Instance.ResolveDependence<ISoundDataProvider>()!;

    private List<SoundSource> GetAudioSources(string track)
    {
        if (!_audioSources.TryGetValue(track, out var sources))
            _audioSources[track] = sources = [];
        // They lie below their players, and go with them.
        sources.RemoveAll(static source => source.IsGone);
        return sources;
    }
}
