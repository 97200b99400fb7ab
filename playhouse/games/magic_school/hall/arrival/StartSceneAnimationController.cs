namespace Playhouse.Games.MagicSchool;

/// <summary>Lets the raccoon arrive on the first visit. Of all that can be touched, only the corner answers meanwhile.</summary>
// It notes the first visit as soon as the hall has come: whoever looks that up then must come before it.
[HookOrder(10)]
public sealed class StartSceneAnimationController : Component
{
    internal StartSceneSignalsDispatcher _signals = null!;

    /// <summary>Is seen where the raccoon arrives, once the hall has been panned there.</summary>
    internal SceneObject _effectObject = null!;

    /// <summary>
    /// While it is active, it lies over all that can be touched in the hall. It goes with the hall: should the child leave in the middle,
    /// nothing stays switched off.
    /// </summary>
    internal SceneObject _touchBlocker = null!;

    /// <summary>In seconds. Then it counts as arrived, whatever has become of it.</summary>
    internal float _longestArrival = 15;

    protected override void OnStart()
    {
        _effectObject.Active = _touchBlocker.Active = false;
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationStartSignal>(), EnableStartScene);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationMenuScrolledSignal>(), EnableEffect);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationEndSignal>(), DisableStartScene);
        ListenUntilDestroyed(MSScenesManager.instance!.LoadSceneCompleted, BeginOnFirstVisit);
    }

    /// <summary>It is never shown again, even if the app ends meanwhile.</summary>
    public void EnableStartScene()
    {
        GameDataPrefs.HasShownStartScene = true;
        ToggleTouches(false);
        Delay(_signals.OnStartSceneAnimationEnd, _longestArrival);
    }

    public void DisableStartScene()
    {
        CancelDelays(_signals.OnStartSceneAnimationEnd);
        ToggleTouches(true);
    }

    public void EnableEffect() => _effectObject.Active = true;

    public void ToggleTouches(bool state) => _touchBlocker.Active = !state;

    private void BeginOnFirstVisit()
    {
        if (!GameDataPrefs.HasShownStartScene)
            _signals.OnStartSceneAnimationStart();
    }
}
