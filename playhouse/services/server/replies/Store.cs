namespace Playhouse.Services;

/// <summary>The store that a <see cref="User"/> belongs to.</summary>
public sealed class Store : BaseModel
{
    public string? Name { get; set; }
    public string? Key { get; set; }
    public object? Meta { get; set; }
    public string? ApplePackageName { get; set; }
    public string? GooglePackageName { get; set; }
}
