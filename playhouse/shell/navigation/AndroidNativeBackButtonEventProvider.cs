namespace Playhouse.Shell;

/// <summary>Lets the back key, which is Escape on a desktop, press a button and raise an event. Not while a scene is loading.</summary>
public sealed class AndroidNativeBackButtonEventProvider : Component
{
    /// <summary>Seconds after a press in which no other counts.</summary>
    internal float ClickFilterInterval;
    internal Button? _buttonToTrigger;
    internal readonly SceneEvent _backButtonClicked = new();

    private float _lastClickTime = float.NegativeInfinity;

    protected override void OnFrame()
    {
        if (!Touches.BackWentDown || GlobalSceneManager.IsChangingScenes || Clock.UnscaledTime - _lastClickTime < ClickFilterInterval)
            return;
        _buttonToTrigger?.Click();
        _backButtonClicked.Raise();
        _lastClickTime = Clock.UnscaledTime;
    }
}
