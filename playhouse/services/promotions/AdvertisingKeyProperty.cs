namespace Playhouse.Services;

/// <summary>A place of promotion, and where its documents lie.</summary>
public sealed class AdvertisingKeyProperty
{
    public string ADKeyNames { get; init; } = AdvertisingInternalID.None;
    public string UrlJsonIos { get; init; } = "Empty";
    public string UrlJsonAndroid { get; init; } = "Empty";
}
