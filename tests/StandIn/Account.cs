namespace StandIn;

internal sealed class Account(long id, string email, string password)
{
    public long Id => id;
    public string Email { get; set; } = email;

    /// <summary>Counts once its owner has opened the link in the letter.</summary>
    public string? NewEmail { get; set; }
    public string Password => password;
}
