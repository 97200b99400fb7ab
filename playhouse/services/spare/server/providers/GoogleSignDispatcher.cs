namespace Playhouse.Services;

/// <summary>Lets buttons ask for a sign-in with Google.</summary>
public sealed class GoogleSignDispatcher : Component
{
    public void SignIn() => Signals.Get<GoogleSignInSignal>().Dispatch();

    public void SignOut() => Signals.Get<GoogleSignOutSignal>().Dispatch();

    public void SignInSilent() => Signals.Get<GoogleSignInSilentlySignal>().Dispatch();

    public void SignPlayGames() => Signals.Get<GoogleGamesSignInSignal>().Dispatch();

    public void Disconnect() => Signals.Get<GoogleDisconnectSignal>().Dispatch();
}
