/*
 * Answers the back action and the buttons of the settings. Both legal pages go through the
 * inherited OpenPage, with addresses taken from AppSettings and _connectionAlertScreen handed
 * along as the offline screen.
 */
namespace Playhouse.Shell;

/// <summary>The grown-ups' screen of the menu.</summary>
public sealed class SettingsPopup : ContactScreen
{
    internal string _privacyUrl = AppSettings.PrivacyPolicy;
    internal string _termsUrl = AppSettings.TermsOfUse;

    /// <summary>Shown while games are chosen to be deleted.</summary>
    internal Button _deleteCancelButton = null!;

    internal override void OnBack()
    {
        // While the cancel button runs, back only presses it and doesn't reach the base class, so
        // one press never does both.
        if (_deleteCancelButton.IsRunning)
            _deleteCancelButton.Click();
        else
            base.OnBack();
    }

    public void GoToStore() => Rate();

    public void PrivacyPolicyClicked() => OpenPage(_privacyUrl, ScreenIds.PrivacyPolicy, offline: _connectionAlertScreen);

    public void TermsClicked() => OpenPage(_termsUrl, ScreenIds.Terms, offline: _connectionAlertScreen);
}
