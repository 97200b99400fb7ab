namespace Playhouse.Services;

public sealed class LogoutResponse
{
    /// <summary>The account was signed out.</summary>
    public bool Logout { get; set; }
}
