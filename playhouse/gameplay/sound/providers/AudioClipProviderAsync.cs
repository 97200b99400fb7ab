namespace Playhouse.Gameplay;

/// <summary>
/// Loads the clips of named sounds. All who ask with the same identifier object share one load, until the last of them has handed
/// its clip back.
/// </summary>
[HookOrder(-90)]
public class AudioClipProviderAsync : Component, IAudioClipProviderAsync
{
    private readonly Dictionary<ISoundIdentifier, ClipLoad> _asyncOperations = new(50);
    private ISoundDataProvider _soundDataProvider = null!;
    private string? _countryCode;

    protected override void OnWake() => Inject();

    /// <summary>Chooses the language for all later loads. It counts for groups that have a playlist of this language.</summary>
    public void SetLocalization(string countryCode) => _countryCode = countryCode;

    public virtual async Task<SoundClip?> Get(ISoundIdentifier soundIdentifier)
    {
        if (!_asyncOperations.TryGetValue(soundIdentifier, out var load))
            _asyncOperations[soundIdentifier] = load = new ClipLoad(Load(GetClipAssetReference(soundIdentifier)));
        load.Users++;

        SoundClip? clip = null;
        try
        {
            return clip = await load.Clip;
        }
        finally
        {
            // The next request tries again.
            if (clip == null && _asyncOperations.GetValueOrDefault(soundIdentifier) == load)
                _asyncOperations.Remove(soundIdentifier);
        }
    }

    public virtual void Dispose(SoundClip clip)
    {
        foreach (var (identifier, load) in _asyncOperations)
        {
            if (!load.Gave(clip))
                continue;
            if (--load.Users == 0)
                _asyncOperations.Remove(identifier);
            return;
        }
        Log.Warn("[AudioClipProviderAsync] Fail Dispose - not loaded clip");
    }

    protected virtual void Inject() =>
        _soundDataProvider = DependencesBuilderProxy.Instance.ResolveDependence<ISoundDataProvider>()!;

    /// <summary>Packs are in memory with their scene, so that a clip is there at once.</summary>
    protected virtual Task<SoundClip?> Load(string assetReference) => Task.FromResult(Content.FindSound(assetReference));

    private string GetClipAssetReference(ISoundIdentifier identifier) =>
        (_countryCode == null ? _soundDataProvider.Get(identifier) : _soundDataProvider.Get(identifier, _countryCode)).GetAssetReference();
}
