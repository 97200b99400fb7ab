namespace Playhouse.Services;

/// <summary>A folder with content packs.</summary>
public sealed class ContentLocationModel : StoredFile
{
    public string? Meta { get; set; }
    public object? StorageProvider { get; set; }
}
