namespace Playhouse.Services;

/// <summary>Lets buttons ask for a sign-in with Facebook.</summary>
public sealed class FacebookSignDispatcher : Component
{
    public void SignIn() => Signals.Get<FacebookSignSignal>().Dispatch();

    public void SignOut() => Signals.Get<FacebookSignOutSignal>().Dispatch();
}
