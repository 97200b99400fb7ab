/*
 * Takes its defaults from AppSettings whenever one is made, and an object initializer can replace
 * each of them. Both stores start from the same page. Whether levels are downloaded depends only
 * on a level server being set, while the three level addresses are filled in either way.
 */
namespace Playhouse.Games.Shapes;

/// <summary>Where the shapes game finds levels and pages on the web. An empty address is never asked.</summary>
public sealed class Config : Configuration
{
    public string CompanyUrl { get; init; } = AppSettings.CompanyPage;
    public string PrivacyPolicyUrl { get; init; } = AppSettings.PrivacyPolicy;
    public string TermOfUseUrl { get; init; } = AppSettings.TermsOfUse;
    public string SupportMail { get; init; } = AppSettings.ContactMail;
    public string AndroidStoreUrl { get; init; } = AppSettings.StorePage;
    public string IosStoreUrl { get; init; } = AppSettings.StorePage;
    public bool DownloadLevels { get; init; } = AppSettings.LevelServer != "";
    public string ColorGameUrl { get; init; } = AppSettings.LevelFile("colors");
    public string SizeGameUrl { get; init; } = AppSettings.LevelFile("sizes");
    public string NameGameUrl { get; init; } = AppSettings.LevelFile("names");
}
