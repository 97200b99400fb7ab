namespace Playhouse.Shell;

/// <summary>The short form of the settings: a letter, the privacy page, a rating.</summary>
public sealed class ForParentsScreen : ContactScreen
{
    internal string PrivacyUrl = AppSettings.PrivacyPolicy;

    public void OpenPrivacyPolicy() => OpenPage(PrivacyUrl, ScreenIds.PrivacyPolicy, offline: _connectionAlertScreen);
}
