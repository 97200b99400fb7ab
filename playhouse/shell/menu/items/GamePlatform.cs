namespace Playhouse.Shell;

/// <summary>An island whose game is a scene: it opens when the camera has dived in.</summary>
public class GamePlatform : BaseMenuGamePlatform
{
    /// <summary>Its pack comes with the program.</summary>
    internal bool isLocal;
    internal string? sceneToLoad;
    internal float transitionScreenHideDelay;
    internal bool _canShowLoadingScreen = true;
    internal bool _canHideLoadingScreen = true;
    internal readonly SceneEvent SceneLoadInvoked = new();

    private ContentLoad? _headStart;

    protected override void OnAwaken()
    {
        if (isLocal)
            MarkAsDownloaded();
    }

    protected override void OnDestroyed() => _headStart?.Release();

    protected override void OnItemDownloaded()
    {
        // The pack is read during the dive, so that the loading screen has little left to wait for.
        if (contentPlatform.CanTap && Content.Has(game.Key))
            _headStart ??= Content.LoadPacks(game.Key);
        contentPlatform.OnClick(OnSceneLoadInvoked, goNextScene: true);
    }

    protected override void OnItemNotDownloaded() => contentPlatform.OnClick(null, goNextScene: false);

    protected override void OnSceneLoadInvoked()
    {
        GlobalSceneManager.Instance.LoadScene(
            sceneToLoad.GetRuntimeKey(), delayToHideLoadingScreen: transitionScreenHideDelay,
            canShowLoadingScreen: _canShowLoadingScreen, canHideLoadingScreen: _canHideLoadingScreen);
        SceneLoadInvoked.Raise();
    }
}
