namespace Playhouse.Services;

/// <summary>Tells whether somebody is signed in with Apple.</summary>
public sealed class AppleUserIsSignedSignal : ASignal<bool>;
