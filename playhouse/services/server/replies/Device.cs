namespace Playhouse.Services;

/// <summary>The device of a <see cref="User"/>.</summary>
public sealed class Device : BaseModel
{
    public object? Meta { get; set; }
    public object? LastUsedAt { get; set; }
    public string? Idfa { get; set; }
    public object? VendorId { get; set; }
}
