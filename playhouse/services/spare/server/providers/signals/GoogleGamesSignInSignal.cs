namespace Playhouse.Services;

/// <summary>Asks to sign in with Google's games service.</summary>
public sealed class GoogleGamesSignInSignal : ASignal;
