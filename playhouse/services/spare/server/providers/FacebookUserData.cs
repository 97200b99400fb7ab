namespace Playhouse.Services;

/// <summary>What Facebook tells about who signs in.</summary>
public sealed class FacebookUserData : BaseRequest
{
    public string? Name { get; set; }
    public string? Email { get; set; }
    public string? UserId { get; set; }
    public DateTime ExpirationTime { get; set; }
    public string? GraphDomain { get; set; }
    public string? TokenString { get; set; }
}
