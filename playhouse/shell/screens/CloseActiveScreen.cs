namespace Playhouse.Shell;

/// <summary>
/// Lets buttons close the screen on top, once each time that theirs is shown. What the scene has bound to them happens first;
/// what other components have added is forgotten.
/// </summary>
public class CloseActiveScreen : Component
{
    internal Button?[] _buttons = [];

    protected override void OnWake()
    {
        foreach (var button in _buttons.OfType<Button>())
        {
            button.Clicked.KeepBound();
            button.Clicked.Add(LockButtons);
            button.Clicked.Add(Close);
        }
    }

    protected override void OnEnable() => SetButtonsInteractable(true);

    public virtual void LockButtons() => SetButtonsInteractable(false);

    public virtual void SetButtonsInteractable(bool isInteractable)
    {
        foreach (var button in _buttons)
            button?.Interactable = isInteractable;
    }

    public virtual void Close() => Signals.Get<HideActiveScreenSignal>().Dispatch();
}
