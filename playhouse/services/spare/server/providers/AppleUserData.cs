namespace Playhouse.Services;

/// <summary>What Apple tells about who signs in.</summary>
public sealed class AppleUserData : BaseRequest
{
    public string? Id { get; set; }
    public string? Email { get; set; }
    public string? Name { get; set; }
    public string? State { get; set; }
    public string[]? AuthorizedScopes { get; set; }
    public string? IdentityToken { get; set; }
    public string? AuthorizationCode { get; set; }
}
