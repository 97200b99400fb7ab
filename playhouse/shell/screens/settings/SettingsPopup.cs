namespace Playhouse.Shell;

/// <summary>The grown-ups' screen of the menu.</summary>
public sealed class SettingsPopup : ContactScreen
{
    internal string _privacyUrl = AppSettings.PrivacyPolicy;
    internal string _termsUrl = AppSettings.TermsOfUse;

    public void GoToStore() => Rate();

    public void PrivacyPolicyClicked() => OpenPage(_privacyUrl, ScreenIds.PrivacyPolicy, offline: _connectionAlertScreen);

    public void TermsClicked() => OpenPage(_termsUrl, ScreenIds.Terms, offline: _connectionAlertScreen);
}
