namespace Playhouse.Shell;

/// <summary>An island that opens a plainer scene on devices with little memory.</summary>
public sealed class QualityBasedGamePlatform : GamePlatform
{
    private const int LittleMemoryMiB = 512;

    internal string? _lowQualitySceneToLoad;

    /// <summary>Raised in place of <see cref="GamePlatform.SceneLoadInvoked"/>.</summary>
    internal readonly SceneEvent _chosenSceneInvoked = new();

    protected override void OnSceneLoadInvoked()
    {
        var scene = ThisDevice.MemoryMiB <= LittleMemoryMiB ? _lowQualitySceneToLoad : sceneToLoad;
        GlobalSceneManager.Instance.LoadScene(scene.GetRuntimeKey(), delayToHideLoadingScreen: transitionScreenHideDelay);
        _chosenSceneInvoked.Raise();
    }
}
