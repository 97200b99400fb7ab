namespace Playhouse.Services;

/// <summary>Promotes the publisher's other apps.</summary>
public sealed class AdController : BaseAdController<AdvertisingProperty>
{
    /// <summary>The document that came last, for whichever key.</summary>
    internal AdvertisingProperty? _document;

    protected override void IsActiveJsonData(string key, AdvertisingProperty data) => _document = data;

    protected override void IsNotActiveJsonData(string key, AdvertisingProperty data) => _document = data;

    protected override bool CanInitAdContainer(string key, AdContainer container) =>
        !InstalledAppChecker.CheckInstallApp(container.UrlScheme) || GetCanDownloadInstalledAppsByKey(key);
}
