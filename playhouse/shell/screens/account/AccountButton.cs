using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Asks the server for something about the account, and says so until the answer is there.</summary>
public sealed class AccountButton : Component
{
    internal AccountActionType _action;
    internal LocalizedLabel _text = null!;

    /// <summary>Of the text while nothing is asked.</summary>
    internal string _term = "";

    public void SetWaiting(bool isWaiting) => _text.Term = isWaiting ? "account-wait" : _term;
}
