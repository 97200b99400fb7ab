using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A screen from which grown-ups write to the publisher and rate the app.</summary>
public abstract class ContactScreen : LinkScreen
{
    internal ScreenInternalID _connectionAlertScreen = ScreenIds.ConnectionAlert;

    private ISender? _doruz;
    private MailConfiguration? _mailConfiguration;

    /// <summary>Empty when there is nowhere to rate.</summary>
    internal static string StoreUrl => RateUs.Configuration?.StoreUrl ?? "";

    protected override void OnAwakened()
    {
        _doruz = AnalyticCompositor.Instance?.FindComplex(AnalyticsType.Doruz);
        _mailConfiguration = Configurations.Get<MailConfiguration>(nameof(MailConfiguration));
        if (_mailConfiguration == null)
            Log.Error("MailConfiguration not found");
    }

    protected override void OnShow() => _doruz?.SendEvent(ConstantsAnalytics.SettingsOpen);

    public void OnTapSettingButton() => _doruz?.SendEvent(ConstantsAnalyticsQ7.TapOnSettingsButton);

    /// <summary>The screen closes once a mail program has taken the letter.</summary>
    public void ContactUs()
    {
        _doruz?.SendEvent(ConstantsAnalytics.ForParentsWriteLetter);
        Open(_mailConfiguration?.GetMailRequest() ?? "", offline: _connectionAlertScreen,
            opened: Signals.Get<HideActiveScreenSignal>().Dispatch);
    }

    public void Rate() => Open(StoreUrl, offline: _connectionAlertScreen);
}
