namespace Playhouse.Services;

/// <summary>What Google tells about who signs in.</summary>
public sealed class GoogleUserData : BaseRequest
{
    public string? Name { get; set; }
    public string? Email { get; set; }
    public string? AuthCode { get; set; }
    public string? IdToken { get; set; }
    public string? UserId { get; set; }
}
