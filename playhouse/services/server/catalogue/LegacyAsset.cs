namespace Playhouse.Services;

/// <summary>A file of a <see cref="Project"/>.</summary>
public sealed class LegacyAsset : StoredFile
{
    public object? Meta { get; set; }
    public string? StorageProvider { get; set; }
}
