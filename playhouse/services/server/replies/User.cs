namespace Playhouse.Services;

/// <summary>The account or device that the server knows this app by.</summary>
public sealed class User : BaseModel
{
    public object? State { get; set; }
    public object? Meta { get; set; }
    public object? Account { get; set; }
    public Store? Store { get; set; }
    public Device? Device { get; set; }
}
