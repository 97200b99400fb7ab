namespace Playhouse.Services;

/// <summary>
/// Where a sign-in with Facebook comes in. There is none on a desktop: one that is added raises <see cref="KelvoSocialSignSignal"/>
/// with what it learned, and keeps no token.
/// </summary>
public sealed class FacebookSignUp : Component
{
    internal const string UserDataKey = "facebook_user_data_json";

    /// <summary>Null while nobody is known.</summary>
    public FacebookUserData? FacebookUserData =>
        TolerantJson.Read<FacebookUserData>(Prefs.Get(UserDataKey, ""), TolerantJson.Settings(logs: false));

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<FacebookSignSignal>(), LoginFacebook);
        ListenUntilDisabled(Signals.Get<FacebookSignOutSignal>(), LogoutFacebook);
        ListenUntilDisabled(Signals.Get<KelvoLogoutSignal>(), LogoutFacebook);
        ListenUntilDisabled(Signals.Get<FacebookInitializedSignal>(), InitCallback);
    }

    private void InitCallback() { }

    private void LoginFacebook() { }

    private void LogoutFacebook() { }
}
