namespace Playhouse.Services;

/// <summary>Lets buttons ask for a sign-in with Apple.</summary>
public sealed class AppleSignDispatcher : Component
{
    public void SignInApple() => Signals.Get<AppleSingUpSignal>().Dispatch();
}
