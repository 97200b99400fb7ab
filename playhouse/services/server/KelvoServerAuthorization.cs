using System.Globalization;

namespace Playhouse.Services;

/// <summary>
/// Signs parents in and out and changes their accounts, as signals ask for it. <see cref="AccountActionSignal{T}"/> tells the outcome.
/// </summary>
public sealed class KelvoServerAuthorization : Component
{
    private KelvoServerRequestCall _server = null!;
    private KelvoServerUserData _userData = null!;

    protected override void OnWake()
    {
        _server = Get<KelvoServerRequestCall>()!;
        _userData = Get<KelvoServerUserData>()!;
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<KelvoLoginSignal>(), LoginKelvo);
        ListenUntilDisabled(Signals.Get<KelvoSignUpSignal>(), SignUpKelvo);
        ListenUntilDisabled(Signals.Get<KelvoSocialSignSignal>(), SocialSign);
        ListenUntilDisabled(Signals.Get<KelvoLogoutSignal>(), LogoutKelvo);
        ListenUntilDisabled(Signals.Get<KelvoForgetSignal>(), ForgetPassword);
        ListenUntilDisabled(Signals.Get<KelvoUpdateEmailSignal>(), UpdateEmail);
    }

    public void LoginKelvo(string email, string password) =>
        SignIn<User>(AccountActionType.SignIn, Constants.Login, new KelvoLogin(email, password), email).Forget();

    public void SignUpKelvo(string email, string password) =>
        SignIn<User>(AccountActionType.SignUp, Constants.SignUp, new SignUp(email, password), email).Forget();

    public void SocialSign(string provider, string email, object? rawData) =>
        SignIn<Social>(AccountActionType.SignIn, Constants.Social, new SocialSign(provider, rawData), email).Forget();

    public void LogoutKelvo() => SignOut().Forget();

    public void ForgetPassword(string email) => Change(AccountActionType.ForgotPassword, Constants.Restore, new Forget(email)).Forget();

    public void UpdateEmail(string email) => Change(AccountActionType.UpdateEmail, Constants.ChangeEmail, new UpdateEmail(email)).Forget();

    private async Task SignIn<T>(AccountActionType action, string path, BaseRequest request, string email) where T : BaseModel
    {
        var reply = await _server.PostRequest<T>(path, request);
        if (reply is { Error: null, Data: null or { ID: 0 } })
            reply.Error = ServerErrorResponse.Unavailable("The answer names no account");
        if (!reply.HaveError())
            Welcome(email, reply.Data!.ID).Forget();
        Signals.Get<AccountActionSignal<T>>().Dispatch(action, reply);
    }

    private async Task Welcome(string email, long userId)
    {
        KelvoServerPrefs.IsSignedIn = true;
        KelvoServerPrefs.UserEmail = email;
        KelvoServerPrefs.UserID = userId.ToString(CultureInfo.InvariantCulture);
        await _userData.UpdateAllData();
    }

    private async Task SignOut()
    {
        var reply = await _server.GetRequest<LogoutResponse>(Constants.Logout);
        if (!reply.HaveError() && reply.Data is { Logout: true })
        {
            KelvoServerPrefs.IsSignedIn = false;
            Signals.Get<KelvoIdentSignal>().Dispatch();
        }
        Signals.Get<AccountActionSignal<LogoutResponse>>().Dispatch(AccountActionType.SignOut, reply);
    }

    private async Task Change(AccountActionType action, string path, BaseRequest request)
    {
        var reply = await _server.PostRequest<ChangeAccountResponse>(path, request);
        Signals.Get<AccountActionSignal<ChangeAccountResponse>>().Dispatch(action, reply);
    }
}
