namespace Playhouse.Shell;

/// <summary>Lets events tell that the star was the reason.</summary>
public sealed class FromStarRateScreenQ7 : FromStarRateScreen
{
    protected override void OnShow()
    {
        RatePopupAnalytics.TypeShow = "tap_star";
        base.OnShow();
    }
}
