namespace Playhouse.Services;

/// <summary>A place with content packs.</summary>
public sealed class ContentLocationModel : BaseModel
{
    public string? Meta { get; set; }
    public string? Size { get; set; }
    public string? Type { get; set; }
    public string? Name { get; set; }
    public string? Bucket { get; set; }
    public string? Key { get; set; }
    public string? ETag { get; set; }

    /// <summary>The address of its folder.</summary>
    public string? Location { get; set; }
    public string? Locale { get; set; }
    public string? Platform { get; set; }
    public object? StorageProvider { get; set; }
}
