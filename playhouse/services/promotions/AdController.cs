/*
 * Decides which apps BaseAdController may show: those with an https page that aren't on this
 * device yet, or also installed ones where the key allows them. The last document is kept whether
 * it is active or not.
 */
namespace Playhouse.Services;

/// <summary>Promotes the publisher's other apps.</summary>
public sealed class AdController : BaseAdController<AdvertisingProperty>
{
    /// <summary>The document that came last, for whichever key.</summary>
    internal AdvertisingProperty? _document;

    protected override void IsActiveJsonData(string key, AdvertisingProperty data) => _document = data;

    protected override void IsNotActiveJsonData(string key, AdvertisingProperty data) => _document = data;

    /// <summary>
    /// The page is tested first, so an app without a secure one is logged and left out even where
    /// installed apps are allowed.
    /// </summary>
    protected override bool CanInitAdContainer(string key, AdContainer container) =>
        HasSecurePage(container)
        && (!InstalledAppChecker.CheckInstallApp(container.UrlScheme) || GetCanDownloadInstalledAppsByKey(key));

    private static bool HasSecurePage(AdContainer container)
    {
        if (TrustedLocations.IsSecure(container.URLGoogleStore ?? ""))
            return true;
        Log.Warn($"[Advertising] {container.AppName} is left out: its page \"{container.URLGoogleStore}\" is no https address");
        return false;
    }
}
