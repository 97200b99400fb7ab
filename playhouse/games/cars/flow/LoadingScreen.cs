using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The cars' side of the app's loading screen: while that is up, or a photo is taken, the scene's buttons are off.</summary>
public sealed class LoadingScreen : SoleComponent<LoadingScreen>
{
    internal SceneObject[] hideContent = [];

    private bool _wasUp;

    protected override void OnWake() => Publish();

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnLoadingDone, Show);

    // Most scenes are unveiled by the shell, which tells nobody.
    protected override void OnFrame()
    {
        if (_wasUp != GlobalSceneManager.IsChangingScenes)
            SetActiveAllCanvases(_wasUp);
        _wasUp = GlobalSceneManager.IsChangingScenes;
    }

    /// <summary>Shows the loading screen until <see cref="Hide"/>, or until it goes by itself if the scene was asked for so.</summary>
    public void Show() => Toggle(true);

    public void Hide() => Toggle(false);

    public void SetActiveAllCanvases(bool value)
    {
        foreach (var content in hideContent)
            content.Alive()?.Active = value;
    }

    private void Toggle(bool isUp)
    {
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(isUp);
        SetActiveAllCanvases(!isUp);
        _wasUp = isUp;
    }
}
