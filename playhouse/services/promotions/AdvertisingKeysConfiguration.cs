/*
 * Turns a position in ADKeyProperties into the id of a place of promotion with its addresses.
 * MoreApps is position 0, so the order of the entries matters.
 */
namespace Playhouse.Services;

/// <summary>All places of promotion. The app has one, behind its settings.</summary>
public sealed class AdvertisingKeysConfiguration : Configuration
{
    internal AdvertisingKeyProperty[] ADKeyProperties =
        [new() { ADKeyNames = "more_apps", UrlJsonIos = AppSettings.Promotions, UrlJsonAndroid = AppSettings.Promotions }];

    public static AdvertisingInternalID MoreApps => Find(0);

    private static AdvertisingInternalID Find(int index)
    {
        // Without a configuration the place is called None and has empty addresses.
        if (Configurations.Get<AdvertisingKeysConfiguration>(nameof(AdvertisingKeysConfiguration)) is not { } configuration)
            return new(index, AdvertisingInternalID.None);
        var key = configuration.ADKeyProperties[index];
        return new(index, key.ADKeyNames, key.UrlJsonIos, key.UrlJsonAndroid);
    }
}
