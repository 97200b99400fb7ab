namespace Playhouse.Gameplay;

/// <summary>Loads clips ahead of their use. They stay as long as their provider.</summary>
public class SoundPreloader : Component
{
    private IAudioClipProviderAsync _audioClipProvider = null!;

    protected override void OnWake() => Inject();

    public void Preload(ISoundItem item) => Preload(item.GetIdentifier());

    public void Preload(ISoundIdentifier soundIdentifier) => _audioClipProvider.Get(soundIdentifier).Forget();

    protected virtual void Inject() =>
        _audioClipProvider = DependencesBuilderProxy.Instance.ResolveDependence<IAudioClipProviderAsync>()!;
}
