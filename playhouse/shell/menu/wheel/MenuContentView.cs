using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>One island of the wheel: it comes to the front when it is asked to, and calls the camera in.</summary>
public sealed class MenuContentView : Component, IContentView
{
    private const float TurnDuration = 0.5f;

    /// <summary>Seconds for which the badge of a new island is shown off before the dive.</summary>
    private const float TweenDelayDuration = 0.5f;

    internal GamesType gamesType;
    internal NewContentGamePlatform? newContentGamePlatform;

    private int _currentId;
    private bool _isSendEvent;
    private ScrollToObject? TapTheContentHandle;

    /// <summary>False while the wheel moves, and once this island's game is on its way.</summary>
    public bool CanTap { get; private set; } = true;

    /// <summary>Brings it to the front.</summary>
    /// <param name="onComplete">Runs when the camera has dived in.</param>
    /// <param name="goNextScene">The camera dives in, and nothing answers a finger until the next scene.</param>
    public void OnClick(Action? onComplete, bool goNextScene)
    {
        if (!CanTap)
            return;
        ScrollToClickedPlatform(null);
        if (!goNextScene)
            return;

        ReportEntry();
        UserPreferences.Instance.IsPreviousSceneMenu = true;
        UserPreferences.Q7MenuScrollCurrentId = _currentId;
        SceneObject.GetAbove<ScrollInput>()?.Enabled = false;
        Pointers.Enabled = CanTap = false;
        var delay = newContentGamePlatform is { IsNew: true } ? TweenDelayDuration : 0;
        Tweens.Call(delay, () => Signals.Get<MenuCameraZoomInSignal>().Dispatch(onComplete)).InRealTime();
    }

    public void ScrollToClickedPlatform(Action? onComplete, float duration = TurnDuration)
    {
        TapTheContentHandle?.Invoke(_currentId, duration, Ease.Linear, onComplete);
        newContentGamePlatform?.Animate();
    }

    public void SetIdOfObject(int id) => _currentId = id;

    public void SubscribeToTap(ScrollToObject method) => TapTheContentHandle = method;

    public void OnStartScroll() => CanTap = false;

    public void OnEndScroll() => CanTap = true;

    public void OnCenterPosition()
    {
        CanTap = true;
        if (!_isSendEvent)
            AppTrackQ7.Current?.SendEventOutdoorScroll(gamesType);
        _isSendEvent = true;
        newContentGamePlatform?.Animate();
    }

    public Transform GetTransform() => Transform;

    private void ReportEntry()
    {
        if (AppTrackQ7.Current is not { } track)
            return;
        track.CurrentGameSceneName = track.CurrentGameType = gamesType.ToString();
        track.SendEventOutdoorTapOnGame();
    }
}
