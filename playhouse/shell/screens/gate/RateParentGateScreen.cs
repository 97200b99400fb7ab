namespace Playhouse.Shell;

/// <summary>A gate that leads to the page on which the app is rated.</summary>
public class RateParentGateScreen : ParentGateScreen
{
    public void GoToStore()
    {
        if (RateUs.Configuration?.StoreUrl is { Length: > 0 } page)
            Links.Open(page);
    }

    protected override void OnQuizComplete(bool isPassed)
    {
        base.OnQuizComplete(isPassed);
        if (isPassed)
            AppRated();
    }

    protected virtual void AppRated() => GoToStore();
}
