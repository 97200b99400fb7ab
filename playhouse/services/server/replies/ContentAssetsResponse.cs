using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>Where content packs lie, by platform.</summary>
public sealed class ContentAssetsResponse
{
    [JsonPropertyName("AppleAddressable")]
    public ContentLocationModel? Apple { get; set; }

    [JsonPropertyName("GoogleAddressable")]
    public ContentLocationModel? Google { get; set; }

    /// <summary>Null when the server names no place for this platform.</summary>
    public string? GetPlatformContentLink() => Google?.Location;
}
