namespace Playhouse.Services;

/// <summary>The codes by which the server tells what is wrong with an account or a version.</summary>
public enum CustomHttpStatusCode
{
    AccountNotFound = 1201,
    IncorrectPassword = 1202,
    AccountAlreadyExist = 1203,
    DownloadUpdate = 1210,
}
