namespace Playhouse.Services;

/// <summary>A book or something else that can be fetched.</summary>
public sealed class Project : BaseModel
{
    public string? Meta { get; set; }
    public string? Name { get; set; }
    public bool Active { get; set; }

    /// <summary>Whether it is a book.</summary>
    public bool Legacy { get; set; }
    public string? LegacyId { get; set; }

    /// <summary>One for each language.</summary>
    public LegacyAsset[]? Assets { get; set; }

    /// <summary>One for each language.</summary>
    public LegacyAsset[]? Covers { get; set; }
}
