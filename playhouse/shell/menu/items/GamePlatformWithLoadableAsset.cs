namespace Playhouse.Shell;

/// <summary>A card that opens a scene and hands it what to play. That scene hides the loading screen by itself.</summary>
public class GamePlatformWithLoadableAsset : BaseSecondaryMenuGamePlatform
{
    internal string? _sceneToLoad;
    internal Template? _assetToLoad;
    internal float delay = 1;

    protected override void OnItemDownloaded()
    {
        SendSubGameTapEvent();
        OnSceneLoadInvoked();
    }

    protected override void OnSceneLoadInvoked() =>
        GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(
            _sceneToLoad.GetRuntimeKey(), _assetToLoad, delay, canHideLoadingScreen: false);

    protected virtual void SendSubGameTapEvent() =>
        Signals.Get<SendSubGameTapEventSignal>().Dispatch($"{game.MiniGamesType}", $"{SceneObject.Name}_Game");
}
