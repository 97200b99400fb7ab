namespace StandIn;

/// <summary>The codes of the server's interface.</summary>
internal enum AccountError
{
    AccountNotFound = 1201,
    IncorrectPassword = 1202,
    AccountAlreadyExist = 1203,
}
