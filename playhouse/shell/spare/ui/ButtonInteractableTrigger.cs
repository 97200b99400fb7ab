namespace Playhouse.Shell;

/// <summary>Locks buttons for a moment, so that a double tap counts once.</summary>
public sealed class ButtonInteractableTrigger : Component
{
    private const float LockSeconds = 0.6f;

    internal UiControl[] _buttons = [];

    private Tween? _setInteractableTween;

    protected override void OnPause(bool paused)
    {
        if (!paused)
            EnableInteractable();
    }

    /// <summary>They open again by themselves, also while the game's time stands still.</summary>
    public void DisableButtonInteractable()
    {
        SetInteractableButton(false);
        _setInteractableTween?.Kill();
        _setInteractableTween = Tweens.Call(LockSeconds, EnableInteractable).InRealTime().BoundTo(this);
    }

    public void EnableInteractable() => SetInteractableButton(true);

    public void SetInteractableButton(bool isInteractable)
    {
        foreach (var button in _buttons)
            button.Alive()?.Interactable = isInteractable;
    }

    public void HideActiveScreen() => Signals.Get<HideActiveScreenSignal>().Dispatch();
}
