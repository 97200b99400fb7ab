using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Asks the server for something about the account, and says so until the answer is there.</summary>
public sealed class AccountButton : Component
{
    internal AccountActionType _action;
    internal Button _button = null!;
    internal LocalizedLabel _text = null!;

    /// <summary>The term of the text while nothing is asked.</summary>
    internal string _term = "";

    /// <param name="asked">The button that waits for an answer; all others wait with it.</param>
    public void Wait(AccountButton? asked)
    {
        _button.Interactable = asked == null;
        _text.Term = asked == this ? "account-wait" : _term;
    }
}
