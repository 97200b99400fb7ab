using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The back key, which is Escape on a desktop, and the corner button: they close the screen on top, lead from a room to the hall,
/// and from there home.
/// </summary>
[HookOrder(-2)]
public sealed class BackButtonPressProcessor : Component
{
    internal ScreenController _screenController = null!;
    internal string _homeScene = GlobalSceneManager.Menu;
    internal bool _enable = true;

    protected override void OnEnable() => Signals.Get<ShowProcessingSignal>().AddListener(Ignore);

    protected override void OnDisable() => Signals.Get<ShowProcessingSignal>().RemoveListener(Ignore);

    protected override void OnFrame()
    {
        // While a room or a scene changes, nobody else is to hear of the key either.
        if (Touches.TakeBack() && Pointers.Enabled && !GlobalSceneManager.IsChangingScenes)
            GoBack();
    }

    public void GoBack()
    {
        if (!_enable || MSScenesManager.instance is not { IsLoading: false } rooms)
            return;
        var screens = _screenController.GetActiveScreensCount();
        if (screens > 0)
            Signals.Get<HideActiveScreenSignal>().Dispatch();
        if (rooms.CurrentSceneName == SceneName.Menu)
        {
            if (screens == 0)
                GlobalSceneManager.Instance.LoadScene(_homeScene, delayToHideLoadingScreen: LoadingCurtain.Rest);
        }
        else if (rooms.CurrentSceneName != SceneName.Splash && screens <= 1)
        {
            rooms.LoadScene(SceneName.Menu);
        }
    }

    private void Ignore(bool isProcessing) => _enable = !isProcessing;
}
