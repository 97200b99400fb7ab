namespace Playhouse.Games.MagicSchool;

/// <summary>Which potion is to be brewed?</summary>
public sealed class PotionsScreen : ChoiceScreen
{
    protected override void OnShow()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        base.OnShow();
    }
}
