namespace Playhouse.Games.Garage;

/// <summary>
/// Sources for sounds that have a place. One that has fallen silent is taken again, so there are only as many as sound at once.
/// </summary>
public sealed class AudioPooling : Component
{
    internal int _initCountOfAudioSources = 10;

    private static readonly PerRun<AudioPooling?> _instance = new();

    private readonly List<SoundSource> _audioSources = [];

    /// <summary>The scene's own, or one that is made now.</summary>
    public static AudioPooling Instance => _instance.Value.Alive()
        ?? (_instance.Value = Scenes.Find<AudioPooling>() ?? Scenes.Active.Root.Add("AudioPooling").Add(new AudioPooling()));

    protected override void OnWake()
    {
        for (var i = 0; i < _initCountOfAudioSources; i++)
            CreateAudioSource();
    }

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<FadeAllSoundsSignal>(), FadeAllAudioSources);

    public SoundSource CreateAudioSource()
    {
        var source = SceneObject.Add("Source").Add(new SoundSource());
        _audioSources.Add(source);
        return source;
    }

    public SoundSource GetAudioSourceFromPool()
    {
        foreach (var source in _audioSources)
            if (!source.IsPlaying)
                return source;
        return CreateAudioSource();
    }

    /// <summary>A silent source at this place, for the caller to play.</summary>
    /// <param name="maxDistance">How far away it is still heard, in units.</param>
    public SoundSource SetAudioSourceProperties(Vector3 position, float maxDistance, float volume)
    {
        var source = GetAudioSourceFromPool();
        source.Transform.Position = position;
        (source.Reach, source.Volume) = (maxDistance, volume);
        return source;
    }

    public void FadeAllAudioSources(bool mute, float duration)
    {
        foreach (var source in _audioSources)
            source.VolumeTo(mute ? 0 : 1, duration);
    }
}
