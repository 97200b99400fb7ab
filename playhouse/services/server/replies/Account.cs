namespace Playhouse.Services;

/// <summary>An account as the server keeps it. The app stores nothing of it.</summary>
public sealed class Account : BaseModel
{
    public string? OAuthId { get; set; }
    public string? OAuthProvider { get; set; }
    public string? OAuthData { get; set; }
    public string? Email { get; set; }
    public object? Verified { get; set; }
    public string? EncryptedPassword { get; set; }
    public string? LastLoginDate { get; set; }
    public string? Hash { get; set; }
    public string? HashExpiredAt { get; set; }
}
