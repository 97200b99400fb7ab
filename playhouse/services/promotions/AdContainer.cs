using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>An app that is promoted.</summary>
public sealed class AdContainer
{
    public bool IsActive { get; set; }

    /// <summary>Short: it is part of the names of its files, and events tell it.</summary>
    public string? AppName { get; set; }
    public string? AppleId { get; set; }
    public string? ProviderToken { get; set; }
    public string? CampaignToken { get; set; }

    /// <summary>The id by which the system knows the app.</summary>
    public string? UrlScheme { get; set; }

    [JsonPropertyName("urlappstore")]
    public string? URLAppsStore { get; set; }

    /// <summary>The page on which this system's users get it.</summary>
    [JsonPropertyName("urlandroid")]
    public string? URLGoogleStore { get; set; }
    public ImagesProperty?[]? Images { get; set; }
}
