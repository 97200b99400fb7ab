namespace Playhouse.Services;

/// <summary>Makes an account.</summary>
public sealed class SignUp(string email, string password) : BaseUserRequest
{
    public string Email => email;
    public string Password => password;
}
