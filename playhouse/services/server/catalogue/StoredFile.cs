namespace Playhouse.Services;

/// <summary>A file or folder that the publisher has put somewhere on the web.</summary>
public abstract class StoredFile : BaseModel
{
    public string? Size { get; set; }
    public string? Type { get; set; }
    public string? Name { get; set; }
    public string? Bucket { get; set; }
    public string? Key { get; set; }
    public string? ETag { get; set; }

    /// <summary>The address that it is fetched from.</summary>
    public string? Location { get; set; }

    /// <summary>The language that it is for. Empty and "en" stand in for languages that have none.</summary>
    public string? Locale { get; set; }
    public string? Platform { get; set; }
}
