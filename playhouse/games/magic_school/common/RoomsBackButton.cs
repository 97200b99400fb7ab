using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The back key, which is Escape on a desktop, and the corner button, in a game whose rooms lead back to a main one. First they close
/// the screen on top.
/// </summary>
[HookOrder(-2)]
public abstract class RoomsBackButton : Component
{
    internal ScreenController _screenController = null!;
    internal Button _homeButton = null!;
    internal string _homeScene = GlobalSceneManager.Menu;
    internal bool _enable = true;

    /// <summary>The key has no button whose click would be heard.</summary>
    internal SceneEvent _keyPressed = new();

    /// <summary>The child is in a room that leads to another one, not home.</summary>
    internal abstract bool LeadsToRoom { get; }

    private protected abstract bool IsLoading { get; }

    /// <summary>Of the whole scene: whatever was left, something else lies under the finger then.</summary>
    private TapGuard? Guard => SceneObject.GetAbove<TapGuard>();

    protected override void OnEnable() => ListenUntilDisabled(Signals.Get<ShowProcessingSignal>(), Ignore);

    protected override void OnFrame()
    {
        // While a room or a scene changes, nobody else is to hear of the key either.
        if (!Touches.TakeBack() || !Pointers.Enabled || GlobalSceneManager.IsChangingScenes || Guard?.AllowsBackKey == false)
            return;
        _keyPressed.Raise();
        GoBack();
    }

    public void GoBack()
    {
        if (!_enable || IsLoading)
            return;
        var screens = _screenController.GetActiveScreensCount();
        if (screens > 0)
            Signals.Get<HideActiveScreenSignal>().Dispatch();
        if (LeadsToRoom)
        {
            LeaveRoom(screens);
            Guard?.Restart();
        }
        else if (screens == 0 && _homeButton.Get<TapGuard>()!.AllowsBackKey)
            GlobalSceneManager.Instance.LoadScene(_homeScene, delayToHideLoadingScreen: LoadingFade.Rest);
    }

    /// <param name="screens">So many were open, of which one closes.</param>
    private protected abstract void LeaveRoom(int screens);

    private void Ignore(bool isProcessing) => _enable = !isProcessing;
}
