namespace Playhouse.Games.MagicSchool;

/// <summary>The screen on which the child picks a potion to brew.</summary>
public sealed class PotionsScreen : ChoiceScreen
{
    protected override void OnShow()
    {
        Signals.Get<ResetTheGameSignal>().Dispatch();
        base.OnShow();
    }
}
