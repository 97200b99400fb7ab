namespace Playhouse.Shell;

/// <summary>Asks for consent to the terms and the privacy policy, as one of a controller's screens.</summary>
public sealed class PrivacyPolicyAlertScreen : LinkScreen
{
    internal string _termsUrl = AppSettings.TermsOfUse;
    internal string _privacyUrl = AppSettings.PrivacyPolicy;
    internal ScreenInternalID _termsScreen = ScreenIds.Terms;
    internal ScreenInternalID _privacyScreen = ScreenIds.PrivacyPolicy;

    public void OpenPrivacyOfPolicy() => OpenPage(_privacyUrl, _privacyScreen, offline: _privacyScreen);

    public void OpenTermOfUse() => OpenPage(_termsUrl, _termsScreen, offline: _termsScreen);

    /// <summary>Closing it is left to its button.</summary>
    public void AcceptPrivacy() => PrivacyPolicyAlertPrefs.IsPolicyAccepted = true;
}
