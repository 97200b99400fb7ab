namespace Playhouse.Services;

/// <summary>Asks to sign in with Google.</summary>
public sealed class GoogleSignInSignal : ASignal;
