namespace Playhouse.Shell;

/// <summary>Counts the games that a child enters, and decides when grown-ups are asked for a rating: once a run at the most.</summary>
public abstract class RateUs : SceneSingleton<RateUs>
{
    private static readonly PerRun<IRateConfiguration?> _configuration = new();

    /// <summary>Null until one has woken.</summary>
    public static IRateConfiguration? Configuration => _configuration.Value;

    public bool IsRateInSessionShown { get; private set; }

    protected int gameEntersInSession { get; private set; }

    protected static int Session => Core.UserPreferences.Session;

    /// <summary>Whether there is a page to rate on, and a network that may lead to it.</summary>
    protected static bool CanReachStore =>
        Configuration is { StoreUrl.Length: > 0 } && InternetChecker.Instance?.IsInternetAvailable() == true;

    protected override void OnAwakened() => _configuration.Value = LoadRateConfiguration();

    protected sealed override void OnEnable() => OnEnabled();

    protected sealed override void OnDisable() => OnDisabled();

    public void EnterGame()
    {
        gameEntersInSession++;
        RatePrefs.GameEnterCount++;
    }

    /// <summary>Shows the rate gate if it is due.</summary>
    public virtual void TryShowRate()
    {
        if (!CanShowRatePopUp())
            return;
        IsRateInSessionShown = true;
        Signals.Get<ShowRateSignal>().Dispatch();
    }

    public bool CanShowRateStarButton() =>
        Configuration is { } rules && !RatePrefs.IsStarDiscarded && Session >= rules.ForStarMinSession
        && (RatePrefs.GameEnterCount >= rules.ForStarMinGameEnterAmount || RatePrefs.IsStarShown)
        && CanReachStore;

    protected virtual IRateConfiguration? LoadRateConfiguration() => Configurations.Get<RateConfiguration>(nameof(RateConfiguration));

    protected virtual void OnEnabled() { }

    protected virtual void OnDisabled() { }

    /// <summary>A yes uses the popup up.</summary>
    protected abstract bool CanShowRatePopUp();

    /// <summary>Earns this session's ticket, which keeps until it is used.</summary>
    protected virtual void CheckRateShowQueue()
    {
        foreach (var session in Configuration?.ForPopupMinSession ?? [])
            if (session == Session)
                RatePrefs.ShowQueue++;
    }
}
