namespace Playhouse.Services;

/// <summary>Asks to sign in with Google if that takes no question.</summary>
public sealed class GoogleSignInSilentlySignal : ASignal;
