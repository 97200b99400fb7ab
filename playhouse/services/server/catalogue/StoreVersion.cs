namespace Playhouse.Services;

/// <summary>A version of the app that the server knows.</summary>
public sealed class StoreVersion : BaseModel
{
    public string? Version { get; set; }
    public string? Meta { get; set; }
    public string? IOS { get; set; }
    public string? Android { get; set; }
    public bool IsDeprecated { get; set; }
    public bool Supported { get; set; }
}
