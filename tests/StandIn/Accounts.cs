/*
 * Answers questions about accounts from a list in memory that only grows. Answer picks the
 * operation by path, and refusals come back through Fail as ordinary data, not as exceptions.
 * Being signed in is nothing more than the Caller's reference to an Account, which SignIn sets,
 * Logout clears and ChangeEmail requires. A change of address takes two steps: ChangeEmail stores
 * the wish, and a later Confirm carries it out.
 */
using System.Text.Json;

namespace StandIn;

/// <summary>Parents' accounts, in memory. One is there from the start.</summary>
internal sealed class Accounts
{
    public const string KnownEmail = "parent@example.org";
    public const string KnownPassword = "sunflower";

    private readonly List<Account> _all = [new Account(id: 501, KnownEmail, KnownPassword)];

    public object Answer(string path, JsonElement question, Caller caller) => path switch
    {
        "account/login" => Login(caller, Text(question, "email"), Text(question, "password")),
        "account/signup" => SignUp(caller, Text(question, "email"), Text(question, "password")),
        "account/social" => SignInBy(Text(question, "provider"), caller),
        "account/restore" => Find(Text(question, "email")) == null ? Fail(AccountError.AccountNotFound) : Good(new { Send = true }),
        "account/changeEmail" => ChangeEmail(caller, Text(question, "email")),
        _ => Logout(caller),
    };

    private object Login(Caller caller, string email, string password)
    {
        if (Find(email) is not { } account)
            return Fail(AccountError.AccountNotFound);
        return account.Password == password ? SignIn(caller, account) : Fail(AccountError.IncorrectPassword);
    }

    private object SignUp(Caller caller, string email, string password) =>
        Find(email) == null ? SignIn(caller, Make(email, password)) : Fail(AccountError.AccountAlreadyExist);

    /// <summary>
    /// A provider's name stands for one fixed address, so the first call makes the account and
    /// later ones find the same.
    /// </summary>
    private object SignInBy(string provider, Caller caller)
    {
        var email = $"{provider}@example.org";
        return SignIn(caller, Find(email) ?? Make(email, password: ""));
    }

    private object ChangeEmail(Caller caller, string email)
    {
        if (caller.Account == null)
            return Fail(AccountError.AccountNotFound);
        if (Find(email) != null)
            return Fail(AccountError.AccountAlreadyExist);
        // The old address keeps working for Login, since Find compares Email alone, until Confirm
        // moves the new one over.
        caller.Account.NewEmail = email;
        return Good(new { Send = true });
    }

    public void Confirm(string email)
    {
        // Single throws unless exactly one account waits for this address.
        var account = _all.Single(account => account.NewEmail == email);
        (account.Email, account.NewEmail) = (email, null);
    }

    private static object SignIn(Caller caller, Account account)
    {
        caller.Account = account;
        return Good(new { ID = account.Id, Account = new { account.Email } });
    }

    private static object Logout(Caller caller)
    {
        // Must be read before the next line clears it.
        var wasIn = caller.Account != null;
        caller.Account = null;
        return Good(new { Logout = wasIn });
    }

    private Account? Find(string email) => _all.Find(account => string.Equals(account.Email, email, StringComparison.OrdinalIgnoreCase));

    private Account Make(string email, string password)
    {
        // Ids follow the last account, so the first one made gets 502. This needs a list that is
        // never empty and stays in order.
        var account = new Account(_all[^1].Id + 1, email, password);
        _all.Add(account);
        return account;
    }

    /// <summary>
    /// A missing property throws; a JSON null becomes an empty string.
    /// </summary>
    private static string Text(JsonElement question, string name) => question.GetProperty(name).GetString() ?? "";

    private static object Good(object data) => new { Data = data };

    /// <summary>The server's own codes come within a good answer.</summary>
    private static object Fail(AccountError error) =>
        new { Error = new { Code = (int)error, Description = $"{error}", StatusCode = "OK" } };
}
