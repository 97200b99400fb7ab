using System.Text.Json.Serialization;

namespace Playhouse.Services;

/// <summary>The groups that the service has: a test that runs is one itself, and so is each of its variants.</summary>
public sealed class ABTestResult
{
    /// <summary>The groups that this device was put into.</summary>
    [JsonPropertyName("device_groups")]
    public List<string?>? DeviceGroups { get; set; }

    [JsonPropertyName("available_groups")]
    public List<string?>? AvailableGroups { get; set; }
}
