namespace Playhouse.Services;

/// <summary>A file of a <see cref="Project"/>.</summary>
public sealed class LegacyAsset : BaseModel
{
    public object? Meta { get; set; }
    public string? Size { get; set; }
    public string? Type { get; set; }
    public string? Name { get; set; }
    public string? Bucket { get; set; }
    public string? Key { get; set; }
    public string? ETag { get; set; }

    /// <summary>The address that it is fetched from.</summary>
    public string? Location { get; set; }

    /// <summary>Empty and "en" stand in for languages that have none.</summary>
    public string? Locale { get; set; }
    public string? Platform { get; set; }
    public string? StorageProvider { get; set; }
}
