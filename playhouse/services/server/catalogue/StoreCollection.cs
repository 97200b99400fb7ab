namespace Playhouse.Services;

/// <summary>Projects that stand together, in this order.</summary>
public sealed class StoreCollection : BaseModel
{
    public string? Name { get; set; }
    public bool Active { get; set; }
    public Project[]? Projects { get; set; }
}
