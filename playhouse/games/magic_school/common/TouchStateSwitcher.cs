using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps fingers from what lies behind a screen, by a collider that covers it.</summary>
public sealed class TouchStateSwitcher : Component
{
    internal Collider _touchBlocker = null!;
    internal float _delayToEnable;
    internal float _delayToDisable;

    private Tween? _switching;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ActiveScreenCountIncrementedSignal>(), Enable);
        ListenUntilDisabled(Signals.Get<ActiveScreenCountDecrementedSignal>(), DisableIfNoScreen);
        ListenUntilDisabled(Signals.Get<HideAllScreensSignal>(), Disable);
    }

    protected override void OnStart() => Disable();

    protected override void OnDestroy() => _switching?.Kill();

    private void Enable() => Switch(true, _delayToEnable);

    private void Disable() => Switch(false, _delayToDisable);

    private void DisableIfNoScreen()
    {
        if (UIController.Instance is not { HasActiveScreens: true })
            Disable();
    }

    private void Switch(bool state, float delay)
    {
        // Or a longer delay to enable would outlast a disable: the hall would stay covered though no screen is open.
        _switching?.Kill();
        _switching = Tweens.Call(delay, () => _touchBlocker.Enabled = state).InRealTime();
    }
}
