namespace Playhouse.Gameplay;

/// <summary>Offers a scene's audio services. It wakes before the services, and they before the players.</summary>
[HookOrder(-100)]
public sealed class DependencyContainer : Component
{
    internal AudioSourceProvider _sourceProvider = null!;
    internal AudioClipProviderAsync _clipProvider = null!;
    internal SoundDataProvider _soundDataProvider = null!;

    /// <summary>The paths of the scenes whose end the services outlive, when their object does.</summary>
    internal string[] _scenes = [];

    protected override void OnWake()
    {
        var services = DependencesBuilderProxy.Instance;
        services.BindDependenceRealization<IAudioSourceProvider>(_sourceProvider, _scenes);
        services.BindDependenceRealization<IAudioClipProviderAsync>(_clipProvider, _scenes);
        services.BindDependenceRealization<ISoundDataProvider>(_soundDataProvider, _scenes);
    }
}
