namespace Playhouse.Services;

/// <summary>Lets buttons do with an account what the fields of its page say.</summary>
public sealed class KelvoSignDispatcher : Component
{
    /// <summary>Shows the typed e-mail address.</summary>
    internal Label _email = null!;
    internal InputField _password = null!;

    public void Login() => Login(_email.Text, _password.Text);

    public void Login(string email, string password) => Signals.Get<KelvoLoginSignal>().Dispatch(email, password);

    public void SignUp() => SignUp(_email.Text, _password.Text);

    public void SignUp(string email, string password) => Signals.Get<KelvoSignUpSignal>().Dispatch(email, password);

    public void Logout() => Signals.Get<KelvoLogoutSignal>().Dispatch();

    public void Forget() => Signals.Get<KelvoForgetSignal>().Dispatch(_email.Text);

    public void UpdateEmail() => UpdateEmail(_email.Text);

    public void UpdateEmail(string email) => Signals.Get<KelvoUpdateEmailSignal>().Dispatch(email);
}
