namespace Playhouse.Games.MagicSchool;

/// <summary>The screen on which the child picks a potion to make of crystals.</summary>
public sealed class RoundPotionsScreen : ChoiceScreen
{
    /// <summary>Takes the board away after a pick, and brings it back after a round. Without it the board moves like all others.</summary>
    internal CrystalsPopupAnimation? _popup;

    public override void OnInstantiatedScreen()
    {
        // Beside the screen: it has to hear the end of the round while the screen is switched off.
        if (_popup != null)
            Transform.Parent!.SceneObject.Add("Crystals popup", _popup);
    }

    protected override void OnShow()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Signals.Get<IfGameStartedSignal>().Dispatch(false);
        base.OnShow();
    }

    protected override void OnShowVisualization()
    {
        if (_popup is { IsLeaving: true })
            _popup.Settle();
        if (_popup is { IsReturning: true })
            _fadeScreen.Alpha = 1;
        else
            base.OnShowVisualization();
    }

    protected override void OnHideVisualization()
    {
        if (_popup is { IsLeaving: true })
            _fade.FadeTo(0, CrystalsPopupAnimation.LeaveSeconds).Ease(Ease.InQuad);
        else
            base.OnHideVisualization();
    }
}
