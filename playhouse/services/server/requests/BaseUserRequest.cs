using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>A request that tells who asks. Its own members come after those of the record.</summary>
public abstract class BaseUserRequest : BaseRequest
{
    [JsonPropertyOrder(1)]
    public string StoreKey { get; } = KelvoServerPrefs.Configuration.StoreKey;

    [JsonPropertyOrder(2)]
    public string Idfa { get; } = DeviceProperties.IDFA;

    [JsonPropertyOrder(3)]
    public string VendorId { get; } = DeviceProperties.IDFV;

    /// <summary>A random id of this installation. The server calls it so on every system.</summary>
    [JsonPropertyOrder(4)]
    public string AndroidId { get; } = DeviceProperties.DeviceId;
}
