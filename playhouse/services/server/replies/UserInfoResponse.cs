using System.Text.Json;
using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>What the server tells of the user. It is kept, but for its secrets, and nothing of it is read.</summary>
public sealed class UserInfoResponse
{
    [JsonExtensionData]
    public Dictionary<string, JsonElement>? Members { get; set; }
}
