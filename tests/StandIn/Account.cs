namespace StandIn;

internal sealed class Account(long id, string email, string password)
{
    public long Id => id;
    public string Email { get; set; } = email;
    public string Password => password;
}
