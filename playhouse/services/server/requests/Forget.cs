namespace Playhouse.Services;

/// <summary>Asks for a letter that helps to a new password.</summary>
public sealed class Forget(string email) : BaseRequest
{
    public string StoreKey { get; } = KelvoServerPrefs.Configuration.StoreKey;
    public string Email => email;
}
