using System.Text.Json;

namespace Playhouse.Services;

/// <summary>What the server is posted: the public members of a record, as JSON.</summary>
public abstract class BaseRequest
{
    private static readonly JsonSerializerOptions _json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public string ToJson() => JsonSerializer.Serialize(this, GetType(), _json);
}
