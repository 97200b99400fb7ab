namespace Playhouse.Services;

/// <summary>What the server answers to a sign-in by another provider.</summary>
public sealed class Social : BaseModel
{
    public object? State { get; set; }
    public object? Meta { get; set; }
    public Account? Account { get; set; }
}
