namespace Playhouse.Shell;

/// <summary>Tells or asks something, with a button for yes and one for no.</summary>
public class WindowAlert : Popup
{
    internal Label? lblOk;
    internal Label? lblCancel;
    internal Label? lblTitle;
    internal Label? lblWindowTitle;
    internal Action? actionOk;
    internal Action? actionCancel;

    /// <summary>Texts and answers change only if it may open now.</summary>
    public virtual void Show(string? okText, string? cancelText, string? titleText, string? titleWindowText,
        Action? actionOk, Action? actionCancel, Action<bool>? onComplete)
    {
        if (!TryShow(onComplete))
            return;
        lblWindowTitle?.Text = titleWindowText ?? "";
        SetUp(okText, cancelText, titleText, actionOk, actionCancel);
    }

    /// <inheritdoc cref="Show(string?, string?, string?, string?, Action?, Action?, Action{bool}?)"/>
    public virtual void Show(string? okText, string? cancelText, string? titleText,
        Action? actionOk, Action? actionCancel, Action<bool>? onComplete)
    {
        if (TryShow(onComplete))
            SetUp(okText, cancelText, titleText, actionOk, actionCancel);
    }

    /// <summary>Shows the alert with the texts that it has. Where it may not open now, that counts as a no.</summary>
    public virtual void Show(Action? actionOk, Action? actionCancel, Action? onClose)
    {
        if (!TryShow(null))
        {
            actionCancel?.Invoke();
            return;
        }
        this.onClose = onClose;
        (this.actionOk, this.actionCancel) = (actionOk, actionCancel);
    }

    public virtual void BtnOkClick() => Answer(actionOk);

    public virtual void BtnCancelClick() => Answer(actionCancel);

    public override void OnBackButtonPressed() => BtnCancelClick();

    protected override void OnDisable()
    {
        actionOk = actionCancel = null;
        base.OnDisable();
    }

    private void SetUp(string? okText, string? cancelText, string? titleText, Action? actionOk, Action? actionCancel)
    {
        lblOk?.Text = okText ?? "";
        lblCancel?.Text = cancelText ?? "";
        lblTitle?.Text = titleText ?? "";
        (this.actionOk, this.actionCancel) = (actionOk, actionCancel);
    }

    private void Answer(Action? answer)
    {
        actionOk = actionCancel = null;
        answer?.Invoke();
        Hide();
    }
}
