namespace Playhouse.Services;

/// <summary>All places of promotion: the app has one, behind the settings.</summary>
public sealed class AdvertisingKeysConfiguration : Configuration
{
    internal AdvertisingKeyProperty[] ADKeyProperties =
        [new() { ADKeyNames = "more_apps", UrlJsonIos = AppSettings.Promotions, UrlJsonAndroid = AppSettings.Promotions }];

    /// <param name="index">Of its entry.</param>
    public AdvertisingInternalID Key(int index)
    {
        var key = ADKeyProperties[index];
        return new(index, key.ADKeyNames, key.UrlJsonIos, key.UrlJsonAndroid);
    }
}
