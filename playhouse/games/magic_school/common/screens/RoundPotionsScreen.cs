namespace Playhouse.Games.MagicSchool;

/// <summary>Which potion is to be made of crystals?</summary>
public sealed class RoundPotionsScreen : ChoiceScreen
{
    protected override void OnShow()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        Signals.Get<IfGameStartedSignal>().Dispatch(false);
        base.OnShow();
    }
}
