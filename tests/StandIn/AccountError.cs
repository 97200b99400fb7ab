namespace StandIn;

/// <summary>What the server's interface calls them.</summary>
internal enum AccountError
{
    AccountNotFound = 1201,
    IncorrectPassword = 1202,
    AccountAlreadyExist = 1203,
}
