using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>A request that tells who asks. Its own members come after those of the record.</summary>
public abstract class BaseUserRequest : BaseRequest
{
    [JsonPropertyName("storeKey"), JsonPropertyOrder(1)]
    public string StoreKey => KelvoServerPrefs.Configuration.StoreKey;

    [JsonPropertyName("idfa"), JsonPropertyOrder(2)]
    public string Idfa => DeviceProperties.IDFA;

    [JsonPropertyName("vendorId"), JsonPropertyOrder(3)]
    public string VendorId => DeviceProperties.IDFV;

    [JsonPropertyName("androidId"), JsonPropertyOrder(4)]
    public string AndroidId => DeviceProperties.DeviceId;
}
