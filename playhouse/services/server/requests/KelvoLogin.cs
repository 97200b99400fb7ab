namespace Playhouse.Services;

/// <summary>Signs in to an account.</summary>
public sealed class KelvoLogin(string email, string password) : BaseUserRequest
{
    public string Email => email;
    public string Password => password;
}
