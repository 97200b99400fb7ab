namespace Playhouse.Services;

/// <summary>An entry of the <see cref="AdvertisingKeysConfiguration"/>.</summary>
public readonly record struct AdvertisingInternalID(int selectedId, string keyName, string urlJsonIos = "", string urlJsonAndroid = "")
{
    /// <summary>The name of no place.</summary>
    public const string None = "None";
}
