namespace Playhouse.Services;

/// <summary>What the server offers this app: books, and the collections that they stand in.</summary>
public sealed class StoreData : BaseModel
{
    public string? Name { get; set; }
    public string? Description { get; set; }
    public string? Key { get; set; }
    public object? Meta { get; set; }
    public string? ApplePackageName { get; set; }
    public string? GooglePackageName { get; set; }
    public Project[]? Projects { get; set; }
    public StoreCollection[]? StoreCollections { get; set; }

    /// <summary>Without any there are no content packs on the server.</summary>
    public StoreVersion[]? StoreVersions { get; set; }
}
