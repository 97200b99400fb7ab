namespace Playhouse.Services;

/// <summary>A place of promotion that a controller serves.</summary>
/// <param name="jsonPropertyKey">The place.</param>
/// <param name="localPathName">A document among the resources, for trying things out.</param>
/// <param name="canDownloadInstalledApps">It also promotes what is on this device already.</param>
public readonly record struct AdJsonProperty(
    AdvertisingInternalID jsonPropertyKey, string localPathName = "", bool canDownloadInstalledApps = false)
{
    public string JsonPropertyKey => jsonPropertyKey.keyName;
    public string JsonPropertyUrlJsonIos => jsonPropertyKey.urlJsonIos;
    public string JsonPropertyUrlJsonAndroid => jsonPropertyKey.urlJsonAndroid;
    public string LocalPathName => localPathName;
    public bool CanDownloadInstalledApps => canDownloadInstalledApps;
}
