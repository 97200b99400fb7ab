namespace Playhouse.Services;

/// <summary>Gives the account another e-mail address.</summary>
public sealed class UpdateEmail(string email) : BaseRequest
{
    public string Email => email;
}
