namespace Playhouse.Services;

/// <summary>Gives the account another password.</summary>
public sealed class UpdatePassword(string password) : BaseRequest
{
    public string Password => password;
}
