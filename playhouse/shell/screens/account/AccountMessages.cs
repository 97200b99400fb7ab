using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A sentence for everything that can come of an account's buttons.</summary>
internal static class AccountMessages
{
    /// <summary>The <see cref="ServerErrorResponse.Code"/> of a request that didn't reach the server.</summary>
    private const int Unreachable = 404;

    /// <summary>The term of the sentence; "" where a letter says more.</summary>
    public static string TermOf(AccountActionType action) => action switch
    {
        AccountActionType.SignIn => "account-signed-in",
        AccountActionType.SignUp => "account-created",
        AccountActionType.SignOut => "account-signed-out",
        AccountActionType.UpdateEmail => "account-letter",
        _ => "",
    };

    /// <param name="error">Null when the server said no without a reason.</param>
    public static string TermOf(ServerErrorResponse? error) => error?.Code switch
    {
        (int)CustomHttpStatusCode.AccountNotFound => "account-unknown",
        (int)CustomHttpStatusCode.IncorrectPassword => "account-wrong-password",
        (int)CustomHttpStatusCode.AccountAlreadyExist => "account-taken",
        Unreachable => "account-offline",
        _ => "account-failed",
    };
}
