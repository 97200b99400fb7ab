namespace Playhouse.Services;

/// <summary>As <see cref="Forget"/>, for the accounts of any store.</summary>
public sealed class Restore(string storeKey, string email) : BaseRequest
{
    public string StoreKey => storeKey;
    public string Email => email;
}
