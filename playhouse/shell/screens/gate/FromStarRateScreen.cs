namespace Playhouse.Shell;

/// <summary>The rate gate behind the menu's star. Once it is passed, the star goes for good.</summary>
public class FromStarRateScreen : RateParentGateScreen
{
    protected override void AppRated()
    {
        GoToStore();
        Signals.Get<DiscardStarSignal>().Dispatch();
    }
}
