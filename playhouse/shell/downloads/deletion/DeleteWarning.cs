namespace Playhouse.Shell;

/// <summary>Names what is about to be deleted, and asks once more.</summary>
public sealed class DeleteWarning : BaseScreen
{
    internal Label _namesText = null!;

    protected override void OnShow() =>
        _namesText.Text = string.Join(", ", TrashButtonViewController.Chosen.Select(entry => entry._nameText?.Text));

    // Whatever closes it: the back key too.
    protected override void OnDismissed() => SendCancelSignal();

    public void ConfirmDelete() => Signals.Get<DeleteConfirmSignal>().Dispatch();

    public void SendCancelSignal() => Signals.Get<DeleteCancelSignal>().Dispatch();
}
