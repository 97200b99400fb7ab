namespace Playhouse.Shell;

/// <summary>Asks in three stages, each of them once, whenever a scene says that the moment is good.</summary>
public sealed class RateUsQ7 : RateUs
{
    private static readonly PerRun<bool> _isRateFromSettings = new();

    private RateConfigurationQ7? _rateConfigurationQ7;

    /// <summary>This run has looked for its ticket.</summary>
    private bool _mayDiscardSessionCheckout;

    /// <summary>The settings ask: that goes before the stages, and needs no game.</summary>
    public static bool IsRateFromSettings { get => _isRateFromSettings.Value; set => _isRateFromSettings.Value = value; }

    protected override IRateConfiguration? LoadRateConfiguration() =>
        _rateConfigurationQ7 = Configurations.Get<RateConfigurationQ7>(nameof(RateConfigurationQ7));

    protected override void OnEnabled() => ListenUntilDisabled(Signals.Get<RateShowSceneSignals>(), TryShowRate);

    protected override bool CanShowRatePopUp()
    {
        if (IsRateInSessionShown)
            return false;
        if (!_mayDiscardSessionCheckout)
        {
            _mayDiscardSessionCheckout = true;
            CheckRateShowQueue();
        }
        if (!IsConditionReached())
            return false;
        RatePrefs.ShowQueue--;
        return true;
    }

    private bool IsConditionReached()
    {
        if (_rateConfigurationQ7 is not { } rules || RatePrefs.ShowQueue < 1 || !CanReachStore || GateLock.IsShut
            || TakeStage(rules) is not { } reason)
            return false;
        RatePopupAnalytics.TypeShow = reason;
        return true;
    }

    /// <summary>Marks the first stage that is due as shown, and answers what events call it; null when none is.</summary>
    private string? TakeStage(RateConfigurationQ7 rules)
    {
        if (IsRateFromSettings && !RatePrefsQ7.IsInSettingsRateShown && Session >= rules.InSettingNativeRateShowSession)
        {
            RatePrefsQ7.IsInSettingsRateShown = true;
            return "in_settings";
        }
        if (gameEntersInSession < rules.MinGameEnterForSession)
            return null;

        if (!RatePrefs.IsRateShownFirstTime && RatePrefs.GameEnterCount >= rules.ForPopupMinGameEnterAmount
            && Session >= rules.ForPopupMinSession[0])
        {
            RatePrefs.IsRateShownFirstTime = true;
            return "first_time";
        }
        if (!RatePrefs.IsRateShownSecondTime && Session >= rules.ForPopupMinSession[1])
        {
            RatePrefs.IsRateShownSecondTime = true;
            return "in_the_game";
        }
        if (!RatePrefs.IsRateShownThirdTime && Session >= rules.ForPopupMinSession[2])
        {
            RatePrefs.IsRateShownThirdTime = true;
            return "in_the_game";
        }
        return null;
    }
}
