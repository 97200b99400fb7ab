using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// Where a parent signs in or makes an account, and later changes its address or signs out. It asks the server one thing at a time.
/// </summary>
public sealed class AccountScreen : BaseScreen
{
    /// <summary>Letters of an address that can be read in its line.</summary>
    private const int LongestAddress = 40;

    internal KelvoSignDispatcher _sign = null!;
    internal InputField _email = null!;
    internal InputField _password = null!;
    internal InputField _newEmail = null!;

    /// <summary>Seen while nobody is signed in.</summary>
    internal SceneObject _guest = null!;

    /// <summary>Seen while somebody is signed in.</summary>
    internal SceneObject _owner = null!;
    internal Label _ownerEmail = null!;

    internal AccountButton[] _buttons = [];
    internal LocalizedLabel _message = null!;
    internal Color _goodNews;
    internal Color _badNews;

    /// <summary>Where the last letter about a new address went.</summary>
    private string _wantedEmail = "";

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<AccountActionSignal<User>>(), OnSignedIn);
        ListenUntilDisabled(Signals.Get<AccountActionSignal<LogoutResponse>>(), OnSignedOut);
        ListenUntilDisabled(Signals.Get<AccountActionSignal<ChangeAccountResponse>>(), OnLetterSent);
    }

    protected override void OnShow()
    {
        _email.Text = KelvoServerPrefs.UserEmail ?? "";
        ShowMessage("");
        ShowAccount();
        WaitFor(null);
    }

    protected override void OnDismissed() => _password.Text = "";

    /// <summary>What is plainly wrong is said at once, and the server isn't asked.</summary>
    public void Ask(AccountButton button)
    {
        if (FindMistake(button._action) is var (field, mistake))
        {
            ShowMessage(mistake);
            field.Focus();
            return;
        }
        ShowMessage("");
        WaitFor(button);
        Send(button._action);
    }

    /// <param name="values">For the places in the term's text.</param>
    public void ShowMessage(string term, bool isGood = false, params object?[] values)
    {
        _message.Get<Label>()!.Color = isGood ? _goodNews : _badNews;
        _message.SceneObject.Active = term != "";
        (_message.Values, _message.Term) = (values, term);
    }

    private (InputField Field, string Mistake)? FindMistake(AccountActionType action)
    {
        if (action == AccountActionType.SignOut)
            return null;
        var email = action == AccountActionType.UpdateEmail ? _newEmail : _email;
        email.Text = email.Text.Trim();
        if (!MayBeEmail(email.Text))
            return (email, "account-no-email");
        var needsPassword = action is AccountActionType.SignIn or AccountActionType.SignUp;
        return needsPassword && _password.Text == "" ? (_password, "account-no-password") : null;
    }

    private static bool MayBeEmail(string text) => text.IndexOf('@') > 0 && !text.EndsWith('@') && !text.Contains(' ');

    private void Send(AccountActionType action)
    {
        switch (action)
        {
            case AccountActionType.SignIn: _sign.Login(); break;
            case AccountActionType.SignUp: _sign.SignUp(); break;
            case AccountActionType.SignOut: _sign.Logout(); break;
            case AccountActionType.ForgotPassword: _sign.Forget(); break;
            case AccountActionType.UpdateEmail:
                _wantedEmail = _newEmail.Text;
                _sign.UpdateEmail(_wantedEmail);
                break;
        }
    }

    private void OnSignedIn(AccountActionType action, GenericResponse<User> reply) =>
        Answer(action, reply.Error, isDone: reply.Error == null);

    private void OnSignedOut(AccountActionType action, GenericResponse<LogoutResponse> reply) =>
        Answer(action, reply.Error, isDone: reply is { Error: null, Data.Logout: true });

    private void OnLetterSent(AccountActionType action, GenericResponse<ChangeAccountResponse> reply)
    {
        var isSent = reply is { Error: null, Data.Send: true };
        Answer(action, reply.Error, isSent);
        if (action != AccountActionType.ForgotPassword || !isSent || !IsOpen)
            return;
        // The letter's notice lies over them.
        foreach (var field in (InputField[])[_email, _password, _newEmail])
            field.Unfocus();
        UIController.Instance?.restorePasswordMessageID.Show();
    }

    private void Answer(AccountActionType action, ServerErrorResponse? error, bool isDone)
    {
        WaitFor(null);
        ShowAccount();
        if (isDone)
            _password.Text = _newEmail.Text = "";
        ShowMessage(isDone ? AccountMessages.TermOf(action) : AccountMessages.TermOf(error), isDone, Shorten(_wantedEmail));
    }

    private void WaitFor(AccountButton? asked)
    {
        foreach (var button in _buttons)
            button.Wait(asked);
    }

    private void ShowAccount()
    {
        _guest.Active = !KelvoServerPrefs.IsSignedIn;
        _owner.Active = KelvoServerPrefs.IsSignedIn;
        _ownerEmail.Text = Shorten(KelvoServerPrefs.UserEmail ?? "");
    }

    /// <summary>Leaves out the middle: one is known by its beginning and its end.</summary>
    private static string Shorten(string email) =>
        email.Length <= LongestAddress ? email : $"{email[..(LongestAddress / 2)]}…{email[^(LongestAddress / 2 - 1)..]}";
}
