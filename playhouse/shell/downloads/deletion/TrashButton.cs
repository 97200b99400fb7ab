namespace Playhouse.Shell;

/// <summary>The trash can: a first tap asks what is to be deleted, the next one deletes what was chosen.</summary>
public sealed class TrashButton : Component
{
    internal string _activeAnimationName = "open";
    internal string _disableAnimationName = "shut";
    internal Animator _buttonAnimator = null!;

    /// <summary>Takes the place of the way back as long as games are chosen.</summary>
    internal SceneObject _deleteCancelButton = null!;
    internal SceneObject _backButton = null!;

    /// <summary>Says what a tap does now.</summary>
    internal LocalizedLabel _hint = null!;
    internal string _restingTerm = "";
    internal string _activeTerm = "";
    internal ScreenInternalID _deleteScreenInternalID = ScreenIds.DeleteWarning;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<DeleteCancelSignal>(), OnCallDisableButton);
        ListenUntilDisabled(Signals.Get<DeleteConfirmSignal>(), OnCallDisableButton);
        _buttonAnimator.Reset();
    }

    protected override void OnDisable() => ShowWayBack(true);

    public void OnTap()
    {
        if (_deleteCancelButton.Active)
            OnCallDeleteScreen();
        else
            OnCallActivateButton();
    }

    public void OnCallActivateButton()
    {
        _buttonAnimator.Play(_activeAnimationName);
        ShowWayBack(false);
        Signals.Get<ActiveDeleteTrashButtonSignal>().Dispatch();
    }

    public void OnCallDisableButton()
    {
        _buttonAnimator.Play(_disableAnimationName);
        ShowWayBack(true);
    }

    public void OnCallDeleteScreen()
    {
        if (!TrashButtonViewController.IsEmptySchedule())
            _deleteScreenInternalID.Show();
    }

    private void ShowWayBack(bool isShown)
    {
        (_backButton.Active, _deleteCancelButton.Active) = (isShown, !isShown);
        _hint.Term = isShown ? _restingTerm : _activeTerm;
    }
}
